/*
 * Puts the app's interface parts on view in the catalogue: `AmountInput` by itself in three
 * states, and one page of titled sections with samples of the others. Samples that must react,
 * such as the toggles, the slider and the chart, keep their own state, while other presses only go
 * to `action`. The styles can stand at the end because the components read them when they render,
 * after the module has loaded.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {action} from '#/catalogue/actions';
import {withModals, withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {sizeMap, type TextSizeName} from '#/view/styles/textStyle';
import theme, {type ColorName} from '#/view/styles/theme';
import {Link} from './buttons/Link';
import {type ButtonColor, Pressable} from './buttons/Pressable';
import {PressableIcon} from './buttons/PressableIcon';
import {AmountInput, type AmountInputProps} from './fields/AmountInput';
import {Select} from './fields/Select';
import {Slider} from './fields/Slider';
import {Toggle, ToggleStyle} from './fields/Toggle';
import {FontIcon} from './icons/FontIcon';
import {ICON_MAP} from './icons/iconMap';
import {LoadingSpinner} from './loading/LoadingSpinner';
import {Notification, NotificationStyle, NotificationType} from './notices/Notification';
import {Tooltip} from './notices/Tooltip';
import {BarChart} from './pictures/BarChart';
import {FeatureProgressBar} from './pictures/FeatureProgressBar';
import {Thumbnail} from './pictures/Thumbnail';
import {Card} from './rows/Card';
import {CardRow} from './rows/CardRow';
import {LoadingBar} from './rows/LoadingBar';
import {Tag} from './rows/Tag';
import {Text} from './text/Text';

const Section = ({children, title}: {children: ReactNode; title: string}) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" size="large" weight="thick">
      {title}
    </Text>
    {children}
  </View>
);

const Row = ({children}: {children: ReactNode}) => <View style={styles.row}>{children}</View>;

/**
 * Everything in the theme's colours but `slider` gets a swatch, so a colour added to the theme
 * shows up by itself.
 */
const {slider: _slider, ...palette} = theme.colors;

const Palette = () => (
  <Row>
    {Object.entries(palette).map(([name, value]) => (
      <View key={name} style={styles.swatch}>
        <View style={[styles.colour, {backgroundColor: value}]} />
        <Text size="xxs" weight="thick">
          {name}
        </Text>
        <Text color="gray" size="xxs">
          {value}
        </Text>
      </View>
    ))}
  </Row>
);

/**
 * Holds the text of the field, which would otherwise go on showing 300 whatever is typed. The
 * state lives here so that the stories below need no hooks of their own.
 */
function Amount(props: Partial<AmountInputProps>) {
  const [value, setValue] = useState('300');
  const change = (amount: string) => {
    action('Changed')(amount);
    setValue(amount);
  };
  // The story's props come last and win. One that passes `value` or `onChange` cuts the field off
  // from the state above.
  return <AmountInput maximum={400} onChange={change} value={value} {...props} />;
}

/**
 * The `Record` type makes the compiler ask for a sample when a size is added. The order here is
 * the order on the page.
 */
const samples: Record<TextSizeName, string> = {
  xxl: '$1,642.18',
  xl: 'Your payment is scheduled',
  large: 'Make a payment',
  medium: 'Current Balance',
  medSmall: 'AutoPay on | Dec 24',
  small: 'Posted on Nov 14, 2025',
  xs: '1.25%',
  xxs: 'MAYA OKAFOR',
};

/**
 * `Object.entries` widens the keys to plain strings. The casts hold because `samples` can only be
 * written with names of sizes.
 */
const Type = () =>
  Object.entries(samples).map(([size, sample]) => (
    <Row key={size}>
      <View style={styles.size}>
        <Text color="gray" size="xs">{`${size} ${sizeMap[size as TextSizeName].fontSize}`}</Text>
      </View>
      <Text size={size as TextSizeName} weight="thick">
        {sample}
      </Text>
    </Row>
  ));

/**
 * The type rejects a name that isn't a button colour but doesn't notice one that is left out, so a
 * new colour has to be added here by hand.
 */
const buttonColors: ButtonColor[] = [
  'black',
  'blue',
  'darkGray',
  'green',
  'purple',
  'lightestGray',
  'lighterGrayEEE',
  'lightestBlue',
  'lightestGreen',
  'white',
  'softPink',
  'firePink',
];

/**
 * In the first row the colour's name is also the label and the name of the action, which tells the
 * presses apart.
 */
const Buttons = () => (
  <>
    <Row>
      {buttonColors.map(color => (
        <Pressable color={color} key={color} onPress={action(color)} text={color} />
      ))}
    </Row>
    <Row>
      <Pressable color="black" onPress={action('Next')} text="Next" />
      <Pressable color="black" disabled text="Disabled" />
      <Toggles />
    </Row>
    <Row>
      {(['blue', 'gray', 'green', 'lightGray', 'red', 'yellow'] as const).map(color => (
        <Tag color={color} key={color} text={color} />
      ))}
    </Row>
    <Link isExternal to="https://www.tovra.example">
      <Text color="blue" weight="thick">
        A link
      </Text>
    </Link>
  </>
);

/**
 * All three toggles share one state, and "Off" shows its reverse. It starts as true, so after one
 * press on any of them "Off" is active and the other two aren't.
 */
function Toggles() {
  const [isActive, setActive] = useState(true);
  const flip = () => setActive(!isActive);
  return (
    <>
      <Toggle accessibilityLabel="Off" active={!isActive} onPress={flip} />
      <Toggle accessibilityLabel="On" active={isActive} onPress={flip} />
      <Toggle accessibilityLabel="Green" active={isActive} onPress={flip} toggleStyle={ToggleStyle.Green} />
    </>
  );
}

/**
 * Within this module `alert` now means the notification type and hides the global function of that
 * name.
 */
const {alert} = NotificationType;
const {blue, gray, lightestGreen, lightYellow, pink, royalBlue, white} = NotificationStyle;

const Notices = () => (
  <View>
    <Notification iconName="ic_lock" innerText="Your card is suspended" notificationStyle={blue} stacked />
    <Notification innerText="Your payment is 12 days past due." notificationStyle={pink} stacked />
    <Notification
      innerText="Plan ahead. Add a payment account now."
      notificationStyle={lightYellow}
      stacked
    />
    <Notification innerText="You've successfully logged out" notificationStyle={gray} stacked />
    <Notification
      innerText="Your card is now ready to use!"
      notificationStyle={lightestGreen}
      notificationType={alert}
      stacked
    />
    <Notification
      innerText="Minimum payment scheduled."
      notificationStyle={royalBlue}
      notificationType={alert}
      stacked
    />
    <Notification
      innerText="Payments may post late today."
      notificationStyle={white}
      notificationType={alert}
      stacked
    />
  </View>
);

/**
 * Only the first row takes a press and draws a border.
 */
const Rows = () => (
  <Card>
    <CardRow
      label={<Merchant date="Nov 12" title="Lakeside Books" />}
      onPress={action('Lakeside Books')}
      value={<Text color="darkGray">$31.40</Text>}
      withBorder
    />
    <CardRow
      label={<Merchant date="Nov 12" iconName="ic_fork" title="Noodle House" />}
      value={<Text color="darkGray">$14.75</Text>}
    />
  </Card>
);

/**
 * Without an `iconName`, as for Lakeside Books, the thumbnail has just the title to go by.
 */
const Merchant = ({date, iconName, title}: {date: string; iconName?: string; title: string}) => (
  <Row>
    <Thumbnail iconName={iconName} title={title} />
    <View>
      <Text>{title}</Text>
      <Text color="gray" size="small">
        {date}
      </Text>
    </View>
  </Row>
);

/**
 * The label doubles as the value, so a `defaultValue` below has to be one of these names.
 */
const states = ['Alabama', 'Alaska', 'Arizona', 'Arkansas', 'California'].map(label => ({
  label,
  value: label,
}));

function Choices() {
  // Starts on the first of the slider's pivot values and within its range of 1 to 642.18. The text
  // above the slider prints the number as it is: 35 reads "$35", without cents.
  const [amount, setAmount] = useState(412.35);
  return (
    <Card style={styles.padded}>
      <Text size="xxl" weight="thick">{`$${amount}`}</Text>
      <Slider maxValue={642.18} minValue={1} onChange={setAmount} pivotValues={[412.35, 35]} value={amount} />
      <Select accessibilityLabel="State" defaultValue="Alaska" options={states} withBorder />
      <Select accessibilityLabel="State" defaultValue="Arizona" isGray options={states} />
    </Card>
  );
}

/**
 * Label, value and date are matched by position. The months must therefore follow each other from
 * May on, and one more month needs one more number in the chart's values.
 */
const months = ['May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov'];

function Spending() {
  // An index into `months`. `Date` counts months from 0, so May is 4 and the index is the month
  // less 4: the 6 here gives month 10, November, and choosing August, month 7, sets 3.
  const [chosen, choose] = useState(6);
  return (
    <Card style={styles.padded}>
      <BarChart
        data={months.map((label, index) => ({
          date: new Date(2025, 4 + index, 1),
          highlight: index === chosen,
          label,
          value: [120, 80, 0, 210, 160, 95, 142][index]!,
        }))}
        dateSelected={new Date(2025, 4 + chosen, 1)}
        setDate={({date}) => choose(date.getMonth() - 4)}
      />
      <FeatureProgressBar current={2} steps={6} />
    </Card>
  );
}

const Waiting = () => (
  <Row>
    <LoadingBar />
    <LoadingBar narrow />
    <LoadingSpinner />
    <View>
      <PressableIcon iconName="ic_questionmark" onPress={action('Learn more')} />
      <Tooltip visible>
        <Text size="small">Tooltip</Text>
      </Tooltip>
    </View>
  </Row>
);

/**
 * Takes the names from the map itself, so an icon added there appears without a change here.
 */
const Icons = () => (
  <Row>
    {[...ICON_MAP.keys()].map(name => (
      <FontIcon iconName={name} key={name} />
    ))}
  </Row>
);

/**
 * A new sample needs its own section here to be seen. `AmountInput` isn't among them, as it has
 * stories of its own.
 */
const WholeKit = () => (
  <View style={styles.page}>
    <Section title="Palette">
      <Palette />
    </Section>
    <Section title="Type">
      <Type />
    </Section>
    <Section title="Buttons">
      <Buttons />
    </Section>
    <Section title="Notices">
      <Notices />
    </Section>
    <Section title="Thumbnails and rows">
      <Rows />
    </Section>
    <Section title="Choices">
      <Choices />
    </Section>
    <Section title="Charts">
      <Spending />
    </Section>
    <Section title="Waiting">
      <Waiting />
    </Section>
    <Section title="Icons">
      <Icons />
    </Section>
  </View>
);

const stories: StoryGroup[] = [
  {
    title: 'Atoms/AmountInput',
    decorators: [withWrapper({width: 350})],
    stories: {
      loading: () => <Amount loading />,
      disabled: () => <Amount disabled />,
      regular: () => <Amount />,
    },
  },
  {title: 'UI/Kit', decorators: [withModals], stories: {'the whole kit': () => <WholeKit />}},
];

export default stories;

/**
 * Has to stand above `styles`, which reads it as soon as the module loads.
 */
const border: ColorName = 'lighterGrayEEE';

/**
 * Sections start at 340 wide, grow to 600 at most and wrap when a row is full. A page 1100 wide
 * has 1076 inside its padding; three sections with two gaps need 1068, so three fit side by side.
 */
const styles = StyleSheet.create({
  colour: {borderColor: theme.colors[border], borderRadius: 12, borderWidth: 1, height: 48, width: 84},
  padded: {gap: 16, padding: 24},
  page: {backgroundColor: theme.colors.white, flexDirection: 'row', flexWrap: 'wrap', gap: 24, padding: 12},
  row: {alignItems: 'center', columnGap: 12, flexDirection: 'row', flexWrap: 'wrap', rowGap: 12},
  section: {flexBasis: 340, flexGrow: 1, flexShrink: 1, gap: 12, maxWidth: 600},
  size: {width: 72},
  swatch: {width: 84},
});
