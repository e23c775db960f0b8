export interface BrandMarkProps {
  /** In pixels. */
  size: number;
  opacity?: number;
  /** What screen readers say; without it they pass by. */
  alt?: string;
}
