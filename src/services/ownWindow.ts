const openWindows = new Set<object>();

/**
 * Notes a window of our own that covers the application, such as a bank's. Android then says that the member has left,
 * who is still busy with us. Call the result when the window has gone.
 */
export function noteOwnWindow(): () => void {
  const ownWindow = {};
  openWindows.add(ownWindow);
  return () => void openWindows.delete(ownWindow);
}

export const isInOwnWindow = () => openWindows.size > 0;
