import type {ReactNode} from 'react';
import {copy} from '#/copy/copy';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Separator} from '#/view/components/rows/Separator';
import {Text} from '#/view/components/text/Text';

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
