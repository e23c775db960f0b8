import {useEffect, useState} from 'react';
import type {AutopayFormMetaData, SheetProps} from '#/actions/sheets';
import {getAggregatorState} from '#/services/linkWidget/storage';
import {AutopayForm} from './AutopayForm';

/** The AutoPay settings. They go on where the member left them to add a bank account. */
export function AutopayEditModal({cancelAction, ...data}: SheetProps<'autopayEdit'>) {
  const returned = useReturnedForm();
  const hasReturned = !data.previousFormValues && returned !== null;
  return (
    <AutopayForm
      cancelAction={cancelAction}
      formMetaData={{...returned, ...data}}
      key={hasReturned ? 'returned' : 'opened'}
    />
  );
}

/** The form as it was before a bank's own sign-in, which loads the page anew. */
function useReturnedForm(): AutopayFormMetaData | null {
  const [returned, setReturned] = useState<AutopayFormMetaData | null>(null);
  useEffect(() => {
    let isShown = true;
    getAggregatorState().then(record => {
      if (isShown && record?.autopay) setReturned(withDate(record.autopay));
    });
    return () => {
      isShown = false;
    };
  }, []);
  return returned;
}

/** Stored records keep dates as texts. */
function withDate({previousFormValues, ...metaData}: AutopayFormMetaData): AutopayFormMetaData {
  if (!previousFormValues) return metaData;
  const {paymentDate} = previousFormValues;
  return {
    ...metaData,
    previousFormValues: {...previousFormValues, paymentDate: paymentDate && new Date(paymentDate)},
  };
}
