import {clamp} from 'es-toolkit/math';

interface Size {
  height: number;
  width: number;
}

/** As large as a phone's window; in other windows no larger than a phone, and never too low for its content. */
export const getContentSize = ({height, width}: Size): Size => ({
  height: clamp(height, 550, 800),
  width: Math.min(width, 440),
});
