/*
 * Renders a card row that opens and closes a panel under its label. The open state lives here and
 * changes only by a press on the caret. Label, caret and panel go into the base row together as
 * its children, so `loading` replaces all three by bars, while the open state is kept.
 */
import {type ReactNode, useState} from 'react';
import {AlignedView} from '#/view/components/layout/AlignedView';
import {Spacing, type SpacingProps} from '#/view/components/layout/Spacing';
import {VerticalReveal} from '#/view/components/layout/VerticalReveal';
import {AnimatedCaretIcon} from './AnimatedCaretIcon';
import {BaseCardRow, type CardRowProps} from './BaseCardRow';

interface ExpandableCardRowProps extends Omit<CardRowProps, 'children' | 'value'> {
  /** Shown below the label while the row is open. */
  expansionPanel?: ReactNode;
  startExpanded?: boolean;
  iconSpacing?: Omit<SpacingProps, 'children'>;
  /** Called with whether the row was open before the press. */
  onIconPress?: (wasOpen: boolean) => void;
}

export function ExpandableCardRow({
  expansionPanel,
  iconSpacing,
  label,
  onIconPress,
  startExpanded = false,
  ...rowProps
}: ExpandableCardRowProps) {
  // Read at mount only: a later change of `startExpanded` neither opens nor closes the row.
  const [isOpen, setOpen] = useState(startExpanded);
  const toggle = () => {
    // An open row calls with true and then closes.
    onIconPress?.(isOpen);
    setOpen(!isOpen);
  };
  return (
    <BaseCardRow {...rowProps}>
      <AlignedView.Col width="100%">
        <AlignedView.Row alignItems="center" justifyContent="space-between" width="100%">
          {label}
          <Spacing {...iconSpacing}>
            <AnimatedCaretIcon isPointingDown={!isOpen} onPress={toggle} />
          </Spacing>
        </AlignedView.Row>
        <VerticalReveal revealed={isOpen}>{expansionPanel}</VerticalReveal>
      </AlignedView.Col>
    </BaseCardRow>
  );
}
