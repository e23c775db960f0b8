import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {openBySystem} from '#/services/openBySystem';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import type {IconName} from '#/view/components/icons/iconMap';
import {trackedPress} from '#/view/components/press/trackedPress';
import {Card} from '#/view/components/rows/Card';
import {HeaderLabelText} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {FreezeCardSetting} from './FreezeCardSetting';
import {Caret, ListRow} from './ListRow';

const texts = copy.helpScreen;
const {questions} = texts;
const TRACKING_LOCATION = 'settings-help';

const QUESTIONS: {iconName?: IconName; link: string; title: string}[] = [
  {link: EXTERNAL_LINKS.paymentAndAvailableCredit, title: questions.availableCredit},
  {link: EXTERNAL_LINKS.disputingCharge, title: questions.dispute},
  {link: EXTERNAL_LINKS.payingBill, title: questions.pay},
  {link: EXTERNAL_LINKS.creditReport, title: questions.creditReport},
  {link: EXTERNAL_LINKS.creditLimit, title: questions.creditLimit},
  {link: EXTERNAL_LINKS.closingAccount, title: questions.closeAccount},
  {iconName: 'ic_search', link: EXTERNAL_LINKS.helpCenter, title: questions.showAll},
];

/** What members ask most, and what can't wait. */
export const Help = () => (
  <View style={styles.page} testID="helpScreen">
    <Card>
      <ListRow label={<HeaderLabelText accessibilityRole="header" text={texts.topQuestions} />} withBorder />
      {QUESTIONS.map(({iconName, link, title}, index) => (
        <ListRow
          href={link}
          key={link}
          label={<Text>{title}</Text>}
          onPress={trackedPress({location: TRACKING_LOCATION, trigger: 'question', value: title}, () =>
            openBySystem(link),
          )}
          value={iconName ? <PressableIcon color="gray" iconName={iconName} /> : <Caret />}
          withBorder={index < QUESTIONS.length - 1}
        />
      ))}
    </Card>
    <Card>
      <ListRow label={<HeaderLabelText accessibilityRole="header" text={texts.emergency} />} withBorder />
      <FreezeCardSetting minimal />
      <ListRow
        href={EXTERNAL_LINKS.dynamic.mailToSupport}
        label={<Text>{texts.contactUs}</Text>}
        onPress={trackedPress({location: TRACKING_LOCATION, trigger: 'contact-us-email'}, () =>
          openBySystem(EXTERNAL_LINKS.dynamic.mailToSupport),
        )}
        value={<PressableIcon color="blue" iconName="ic_circle_email" />}
      />
    </Card>
  </View>
);

const styles = StyleSheet.create({page: {width: '100%'}});
