import {type MulticastChannel, multicastChannel} from 'redux-saga';
import {HTTPStatusCode, type HttpFailure, httpRequest} from '#/services/http';

export interface HttpStatusEvent {
  // biome-ignore lint/suspicious/noExplicitAny: each call's failure has fields of its own
  body: any;
  status: number;
  url: string;
  isOutdated?: boolean;
}

const everyEvent = multicastChannel<HttpStatusEvent>();

/**
 * Tells every task that waits on it of each failed back-end call, whichever feature made the call. Nothing is
 * kept for later: an event reaches those who wait at that moment.
 */
export const httpStatusChannel: MulticastChannel<HttpStatusEvent> = {
  ...everyEvent,
  // `take(channel)` hands over null for "any event", which the channel itself does not understand.
  take: (taker, matcher) => everyEvent.take(taker, matcher ?? undefined),
};

httpRequest.applyMiddleware(async request => {
  try {
    return await request;
  } catch (error) {
    const {body, isOutdated, status, url} = error as HttpFailure;
    httpStatusChannel.put({
      body: body ?? {},
      isOutdated,
      status: status ?? HTTPStatusCode.INTERNAL_SERVER_ERROR,
      url: url ?? '',
    });
    throw error;
  }
});

/** The client by which API functions send, so that the channel is in place before the first request. */
export default httpRequest;
