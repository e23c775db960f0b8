interface BlockRange {
  /** The first block to draw. */
  first: number;
  /** The block behind the last one to draw. */
  end: number;
}

/**
 * Which blocks lie in the window or within one window's height of it, so that a quick flick finds them drawn.
 * `listTop` is where the list begins, in pixels from the window's upper edge.
 */
export function blocksInView(heights: readonly number[], listTop: number, windowHeight: number): BlockRange {
  const range: BlockRange = {first: 0, end: 0};
  let bottom = listTop;
  for (const height of heights) {
    if (bottom > 2 * windowHeight) break;
    bottom += height;
    range.end++;
    if (bottom < -windowHeight) range.first++;
  }
  return range;
}
