import type {ProductInteractionName, ProductInteractionType} from '#/constants/productInteractions';
import {mockRequest} from '#/mocks/mockSwitch';
import type {FeatureFlagsState} from '#/reducers/root/featureFlags';
import type {MinSupportedVersionState} from '#/reducers/root/minSupportedVersion';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import {callBackEnd} from './callBackEnd';
import httpRequest from './httpStatusChannel';
import {hasFields, isRecord} from './readableAnswers';

export const getFeatureFlags = () =>
  callBackEnd<{featureFlags: FeatureFlagsState}>(
    {
      apiResource: apiResources.featureFlags,
      isReadable: hasFields({featureFlags: isRecord}),
      method: HttpMethod.Get,
    },
    () => mockRequest('featureFlags'),
  );

/** Rows of a table. A first cell "ACTIVE" puts the fourth cell's text on the screen. Never answered by us. */
export const getServiceStatus = () =>
  httpRequest<{values?: string[][]}>({apiResource: apiResources.getServiceStatus, method: HttpMethod.Get});

export const getMinSupportedVersion = () =>
  callBackEnd<MinSupportedVersionState>(
    {apiResource: apiResources.getMinSupportedVersion, method: HttpMethod.Get},
    () => ({packageJsonVersion: '1.14.98', minSupportedRuntimeVersion: '4.13.3'}),
  );

/** What the member did last with a one-time event of the interface, such as an introduction. */
export interface ProductInteractionAnswer {
  /** ISO 8601 date and time. */
  lastInteractionDate: string;
  lastInteractionType: ProductInteractionType;
  memberUuid: string;
  name: ProductInteractionName;
  uuid: string;
}

export const getProductInteractions = () =>
  callBackEnd<{productInteractions: ProductInteractionAnswer[]; success: boolean}>(
    {apiResource: apiResources.productInteractions, method: HttpMethod.Get},
    () => mockRequest('productInteractions'),
  );

type Interaction = Pick<ProductInteractionAnswer, 'lastInteractionType' | 'name'>;
type SavedInteraction = {productInteraction: ProductInteractionAnswer; success: boolean};

export const createProductInteraction = ({lastInteractionType, name}: Interaction) =>
  callBackEnd<SavedInteraction>(
    {apiResource: 'api/product-interaction', method: HttpMethod.Post, payload: {lastInteractionType, name}},
    () => savedInteraction({lastInteractionType, name, uuid: 'uuid'}),
  );

export const updateProductInteraction = ({lastInteractionType, name, uuid}: Interaction & {uuid: string}) =>
  callBackEnd<SavedInteraction>(
    {
      apiResource: `api/product-interaction/${encodeURIComponent(uuid)}`,
      method: HttpMethod.Patch,
      payload: {lastInteractionType},
    },
    () => savedInteraction({lastInteractionType, name, uuid}),
  );

const savedInteraction = (interaction: Interaction & {uuid: string}): SavedInteraction => ({
  productInteraction: {
    ...interaction,
    lastInteractionDate: new Date().toISOString(),
    memberUuid: 'memberUuid',
  },
  success: true,
});
