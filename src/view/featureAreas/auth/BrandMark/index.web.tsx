import type {BrandMarkProps} from './types';

/** The page brings the drawing along (`public/index.html`), so the mark stays where the page showed it at first. */
export const BrandMark = ({alt, opacity, size}: BrandMarkProps) => (
  <svg
    aria-hidden={!alt}
    aria-label={alt}
    height={size}
    role="img"
    style={{display: 'block', opacity}}
    viewBox="0 0 28 28"
    width={size}
  >
    <use href="#mark" />
  </svg>
);
