import {format} from 'date-fns/format';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {DATE_FORMAT_YEAR_MONTH} from '#/constants/dateFormats';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import type {Transaction} from '#/reducers/root/transactions';
import {insightsDetailsSelector, insightsDetailsStatusSelector} from '#/selectors/insights';
import {formatDollarsDisplay} from '#/services/format';
import {zodizLink} from '#/services/partnerLinks';
import {WindowedRows} from '#/view/components/layout/WindowedRows';
import {MultipleLoadingItems} from '#/view/components/loading/MultipleLoadingItems';
import {RequestErrorText} from '#/view/components/notices/RequestErrorText';
import {TovraPartnerTransactionBanner} from '#/view/components/notices/TovraPartnerTransactionBanner';
import {BarChart} from '#/view/components/pictures/BarChart';
import {Thumbnail} from '#/view/components/pictures/Thumbnail';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalHeaderWithClose,
  ModalRow,
  ModalSheet,
} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {useLargeTexts} from '#/view/hooks/useLargeTexts';
import {useToday} from '#/view/hooks/useToday';
import {DateSelector} from '../months/DateSelector';
import {NoPurchasesRow} from '../widgets/InsightsRow';
import type {InsightsDetailsRecord} from '../widgets/InsightsRowItem';
import {InsightsTransactionRowItem} from './InsightsTransactionRowItem';
import {transformDataForBarChart} from './transformDataForBarChart';

interface InsightsDetailsProps {
  cancelAction: () => void;
  data: InsightsDetailsRecord;
  openTransactionDetailModal: (transaction: Transaction) => void;
}

/** One merchant or category, month by month. Its months come in one answer, so stepping through them asks nothing. */
export function InsightsDetails({cancelAction, data, openTransactionDetailModal}: InsightsDetailsProps) {
  const {categoryName, icon, imageUrl, isAutoInsuranceRelated, merchantName} = data;
  const hasLargeTexts = useLargeTexts();
  const [month, setMonth] = useState(() => new Date(data.year, data.month - 1));
  const changeMonth = ({date}: {date: Date}) => setMonth(date);
  const insightsDetails = useAppSelector(insightsDetailsSelector);
  const status = useAppSelector(insightsDetailsStatusSelector);
  const bars = transformDataForBarChart(insightsDetails, month, useToday());
  const hasPartners = Boolean(useFeatureFlag('SHOW_TOVRA_PARTNERS'));
  const title = getInsightsDetailsModalTitle(data);
  const {monthlyTotal = 0, transactions = []} = insightsDetails[format(month, DATE_FORMAT_YEAR_MONTH)] ?? {};
  return (
    <ModalSheet>
      <ModalHeaderWithClose
        cancelAction={cancelAction}
        left={
          hasLargeTexts ? undefined : (
            <Thumbnail iconName={icon} imageUrl={imageUrl} title={merchantName || categoryName} />
          )
        }
        leftAlign
        title={title}
        trackingLocation={TRACKING_LOCATION}
      />
      <ModalBody>
        <DateSelector dateSelected={month} inModal onDateChange={changeMonth} />
        {bars.length > 0 && (
          <View style={styles.chart}>
            <BarChart
              accessibilityLabel={copy.insights.spendByMonth}
              data={bars}
              dateSelected={month}
              setDate={changeMonth}
            />
          </View>
        )}
        {hasPartners && isAutoInsuranceRelated && (
          <View style={styles.banner}>
            <TovraPartnerTransactionBanner {...banner} />
          </View>
        )}
        {status === FETCH_STATUS.SUCCESS && (
          <>
            <ModalRow thin>
              <Text size="large" weight="thick">
                {copy.total}
              </Text>
              <Text size="large" weight="thick">
                {formatDollarsDisplay(monthlyTotal)}
              </Text>
            </ModalRow>
            {transactions.length === 0 && <NoPurchasesRow inModal />}
            <WindowedRows
              items={transactions}
              key={month.getTime()}
              renderRow={(item, isLast) => (
                <InsightsTransactionRowItem
                  isMerchant={merchantName !== ''}
                  item={item}
                  openTransactionDetailModal={openTransactionDetailModal}
                  showBorder={!isLast}
                />
              )}
              rowHeight={82}
            />
          </>
        )}
        {status === FETCH_STATUS.FETCHING && <MultipleLoadingItems />}
        {status === FETCH_STATUS.FAIL && <RequestErrorText>{copy.genericError}</RequestErrorText>}
      </ModalBody>
      <ModalButtonSection cancelProps={closeButton(cancelAction, TRACKING_LOCATION)} />
    </ModalSheet>
  );
}

const TRACKING_LOCATION = 'insights-modal-details-close';

function getInsightsDetailsModalTitle({categoryName, merchantName}: InsightsDetailsRecord): string {
  const {categoryModalTitle, merchantModalTitle, totalSpent} = copy.insightsDetails;
  if (merchantName) return merchantModalTitle(merchantName);
  return categoryName ? categoryModalTitle(categoryName) : totalSpent;
}

const banner = {
  promoType: 'modalBanner',
  screen: 'insights',
  trackingEvent: analyticsEvents.ZODIZ.INSIGHTS_MODAL_BANNER_CLICKED,
  trackingEventMessage: {
    location: 'insights-subscription-modal-banner',
    trigger: 'zodiz-check-for-savings-with-just-a-few-taps',
  },
  zodizLink: zodizLink('insights_subscriptions_partner_modal', 'overpaying'),
};

const styles = StyleSheet.create({banner: {marginVertical: 12}, chart: {marginBottom: 24}});
