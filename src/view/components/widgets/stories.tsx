import type {ComponentProps} from 'react';
import {withMockStore, withWrapper} from '#/catalogue/decorators';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {FeatureFlag} from '#/constants/featureFlags';
import {CreditGradient, CreditGradientHeights} from '#/view/components/pictures/CreditGradient';
import {ZentUpgradeWidget} from './ZentUpgradeWidget';

const {large} = CreditGradientHeights;

const stories: StoryGroup[] = [
  {
    title: 'Atoms/CreditGradient',
    decorators: [withWrapper({height: 100, justifyContent: 'center', margin: 10, width: 350})],
    stories: storiesOf<string, ComponentProps<typeof CreditGradient>>(
      {
        'Credit Gradient default': {vantageScore: 600},
        'Credit Gradient Zent (Warning)': {
          height: large,
          maxColor: 'lightOrange',
          minColor: 'lightYellow',
          vantageScore: 550,
        },
        'Credit Gradient Zent': {
          height: large,
          maxColor: 'green',
          minColor: 'lightestGreen',
          vantageScore: 650,
        },
      },
      props => <CreditGradient {...props} />,
    ),
  },
  {
    title: 'Atoms/Zent/ZentUpgradeWidget',
    decorators: [withMockStore({featureFlags: {[FeatureFlag.ZENT]: true}}), withWrapper({width: 500})],
    stories: storiesOf(
      {
        'Zent Upgrade Widget on Accounts Page': {
          subtitle: 'Check out Zent',
          title: 'There is another way to increase your credit limit.',
        },
        'Zent Upgrade Widget after Bank Linking': {
          subtitle: 'Learn more',
          title: 'Keep increasing your credit limit with Zent.',
        },
      },
      texts => <ZentUpgradeWidget {...texts} trackingLocation="catalogue" />,
    ),
  },
];

export default stories;
