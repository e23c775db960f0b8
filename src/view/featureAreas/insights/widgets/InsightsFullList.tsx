import type {InsightsWidgetType} from '#/constants/insights';
import {WindowedRows} from '#/view/components/layout/WindowedRows';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalHeaderWithClose,
  ModalSheet,
} from '#/view/components/sheetParts/ModalLayout';
import {type InsightsDetailsRecord, InsightsRowItem} from './InsightsRowItem';
import type {InsightsItem} from './items';

interface InsightsFullListProps {
  cancelAction: () => void;
  data: readonly InsightsItem[];
  openDetailsModal: (record: InsightsDetailsRecord) => void;
  title: string;
  type: InsightsWidgetType;
}

/** All that a card of the page lists the first three of. */
export function InsightsFullList({cancelAction, data, openDetailsModal, title, type}: InsightsFullListProps) {
  // A merchant may be listed twice.
  const rows = data.map((item, index) => ({id: String(index), item}));
  return (
    <ModalSheet>
      <ModalHeaderWithClose
        cancelAction={cancelAction}
        leftAlign
        title={title}
        trackingLocation={TRACKING_LOCATION}
      />
      <ModalBody>
        <WindowedRows
          items={rows}
          renderRow={({item}) => (
            <InsightsRowItem inModal item={item} openDetailsModal={openDetailsModal} type={type} />
          )}
          rowHeight={82}
        />
      </ModalBody>
      <ModalButtonSection cancelProps={closeButton(cancelAction, TRACKING_LOCATION)} />
    </ModalSheet>
  );
}

const TRACKING_LOCATION = 'insights-details-full-list-close';
