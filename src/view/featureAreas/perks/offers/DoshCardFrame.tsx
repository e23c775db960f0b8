import type {ReactNode} from 'react';
import {copy} from '#/copy/copy';
import {Card} from '#/view/components/atoms/Card';
import {CardRow} from '#/view/components/atoms/CardRow';
import {Separator} from '#/view/components/atoms/Separator';
import {Text} from '#/view/components/atoms/Text';

/** The card of merchant offers under its heading, whatever it has to show. */
export const DoshCardFrame = ({children}: {children: ReactNode}) => (
  <Card>
    <CardRow padding={[1]}>
      <Text accessibilityRole="header" align="center" size="small" weight="thick" width="100%">
        {copy.perks.dosh.header}
      </Text>
    </CardRow>
    <Separator fullWidth />
    {children}
  </Card>
);
