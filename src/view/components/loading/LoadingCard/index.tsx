import {LoadingBar, type LoadingBarProps, SHIMMER_COLORS} from '#/view/components/rows/LoadingBar';

/** Stands for a whole card. */
export const LoadingCard = ({height = 64, ...props}: LoadingBarProps) => (
  <LoadingBar
    {...props}
    backgroundColor={SHIMMER_COLORS[0]}
    borderRadius={16}
    colors={SHIMMER_COLORS}
    fullWidth
    height={height}
    spacingBottom={2}
  />
);
