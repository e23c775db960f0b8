/** What brought the member here, as the service for attribution links tells it. */
export interface AttributionEvent {
  params?: Record<string, unknown>;
  error?: string | null;
}

export type ListenToAttributionLinks = (handler: (event: AttributionEvent) => void) => () => void;
