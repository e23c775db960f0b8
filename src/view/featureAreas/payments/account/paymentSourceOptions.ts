import {partition} from 'es-toolkit/array';
import {createSelector} from 'reselect';
import {getPaymentSourceLabel} from '#/selectors/getPaymentSourceLabel';
import {paymentSourcesSelector} from '#/selectors/paymentSources';
import type {GroupOption} from '#/view/components/fields/SelectOneOfGroup/SelectOneOfGroup';
import {isInvalidPaymentSource} from '../initialValues';

const sourcesByValiditySelector = createSelector([paymentSourcesSelector], sources =>
  partition(Object.values(sources), isInvalidPaymentSource),
);

export const invalidPaymentSourcesSelector = createSelector([sourcesByValiditySelector], ([invalid]) =>
  invalid.map(source => ({...source, label: getPaymentSourceLabel(source)})),
);

/** The accounts that payments can be made from, as options of a form. */
export const paymentSourceOptionsSelector = createSelector([sourcesByValiditySelector], ([, valid]) =>
  valid.map(
    (source): GroupOption => ({
      id: `${source.id}-payment-source`,
      label: getPaymentSourceLabel(source),
      labelTagText: source.depositoryType,
      value: source.id,
    }),
  ),
);
