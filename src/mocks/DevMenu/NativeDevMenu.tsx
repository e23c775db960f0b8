import {Suspense, use, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {CARD_PROGRAM} from '#/constants/card';
import {categoryPersonaDefaults, type PersonaCategory} from '#/mocks/chosenPersona';
import {getFixtureLibrary} from '#/mocks/mockSwitch';
import {Select} from '#/view/components/fields/Select';
import {Toggle} from '#/view/components/fields/Toggle';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Spacing} from '#/view/components/layout/Spacing';
import {
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch} from '#/view/hooks/store';
import {DevMenuItem} from './DevMenuItem';
import {applyChoice, readChoice} from './menuChoice';
import {
  apiOptions,
  cardProgramOptions,
  isDevAPISelected,
  personaCategoryOptions,
  personaOptionsOf,
} from './options';

const title = 'Developer Menu';

/** Chooses where the application gets its data from. Nothing changes before "Done". */
export function NativeDevMenu({cancelAction}: {cancelAction: () => void}) {
  const dispatch = useAppDispatch();
  const [choice, setChoice] = useState(readChoice);
  // The sample members come with their data, which is large, so it loads with the first look at them.
  const [fixtures] = useState(getFixtureLibrary);
  const change = (changes: Partial<typeof choice>) => setChoice({...choice, ...changes});
  const finish = () => {
    applyChoice(choice, dispatch);
    cancelAction();
  };
  return (
    <ModalSheet testID="NativeDevMenu">
      <ModalBody>
        <ModalRow thin>
          <ModalTitle>{title}</ModalTitle>
        </ModalRow>
        <DevMenuItem
          label="Connect to (API)"
          selector={
            <Select
              accessibilityLabel="Connect to (API)"
              defaultValue={choice.api}
              onChange={api => change({api})}
              options={apiOptions}
            />
          }
        />
        {isDevAPISelected(choice.api) ? (
          <Suspense>
            <PersonaRows change={change} choice={choice} fixtures={fixtures} />
          </Suspense>
        ) : (
          <PersonaHint />
        )}
        <Spacing bottom={1.5} top={1}>
          <DevMenuItem
            borderBottomWidth="0px"
            label="With latency"
            selector={
              <View style={styles.toggle}>
                <Toggle
                  accessibilityLabel="With latency"
                  active={choice.isLatencyEnabled}
                  onPress={() => change({isLatencyEnabled: !choice.isLatencyEnabled})}
                  toggleStyle={Toggle.Styles.Green}
                />
              </View>
            }
          />
        </Spacing>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{onPress: cancelAction}}
        submitProps={{label: 'Done', onPress: finish, sends: false, testID: 'dev-menu-done'}}
      />
    </ModalSheet>
  );
}

interface PersonaRowsProps {
  change: (changes: Partial<ReturnType<typeof readChoice>>) => void;
  choice: ReturnType<typeof readChoice>;
  fixtures: ReturnType<typeof getFixtureLibrary>;
}

function PersonaRows({change, choice, fixtures}: PersonaRowsProps) {
  const {generatePersonasByCategory} = use(fixtures);
  const {cardProgram, persona, personaCategory} = choice;
  const personas = generatePersonasByCategory(cardProgram)[personaCategory];
  return (
    <>
      <DevMenuItem
        label="Card Program"
        selector={
          <Select
            accessibilityLabel="Card Program"
            defaultValue={String(cardProgram)}
            onChange={value => change({cardProgram: Number(value) as CARD_PROGRAM})}
            options={cardProgramOptions}
            testID="select-card-program"
          />
        }
      />
      <DevMenuItem
        label="Persona Category"
        selector={
          <Select
            accessibilityLabel="Persona Category"
            defaultValue={personaCategory}
            onChange={value => {
              const category = value as PersonaCategory;
              change({persona: categoryPersonaDefaults[category], personaCategory: category});
            }}
            options={personaCategoryOptions}
            testID="select-persona-category"
          />
        }
      />
      <DevMenuItem
        label="Persona"
        selector={
          <Select
            accessibilityLabel="Persona"
            defaultValue={persona}
            // It would go on showing the member of the last category.
            key={personaCategory}
            onChange={value => change({persona: value})}
            options={personaOptionsOf(Object.keys(personas))}
            testID="select-persona"
          />
        }
      />
    </>
  );
}

const PersonaHint = () => (
  <ModalRow style={styles.hint} thin>
    <FontIcon color="richYellow" iconName="ic_circle_exclamation" />
    <Text color="darkGold" style={styles.hintText} weight="thick">
      Personas are only enabled with development API/data
    </Text>
  </ModalRow>
);

const styles = StyleSheet.create({
  hint: {gap: 16, justifyContent: 'flex-start'},
  hintText: {flexShrink: 1},
  toggle: {alignItems: 'flex-end', paddingRight: 16},
});
