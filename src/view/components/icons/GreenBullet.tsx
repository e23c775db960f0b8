import {Text} from '#/view/components/text/Text';

/** Stands behind "AutoPay is on". At the size of the words beside it the sign would be a speck. */
export const GreenBullet = () => (
  <Text color="green" lineHeight={24} size="xl" weight="thick">
    •
  </Text>
);
