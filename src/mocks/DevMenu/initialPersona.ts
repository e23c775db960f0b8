import {
  categoryPersonaDefaults,
  DEFAULT_PERSONA,
  DEFAULT_PERSONA_CATEGORY,
  type PersonaCategory,
  typedSearchParams,
} from '#/mocks/chosenPersona';
import {runtimeFlags} from '#/services/runtimeFlags';
import {settings} from '#/services/settings';

/** The persona that the menu shows when it opens; none while the production back-end is in use. */
export function getInitialPersona(): string {
  if (runtimeFlags.API === settings.TOVRA_API_PROD) return '';
  return namedPersona() || DEFAULT_PERSONA;
}

/** The category that the menu shows when it opens; a persona's first digit names its category. */
export function getInitialPersonaCatgory(): PersonaCategory {
  if (runtimeFlags.PERSONA_CATEGORY) return runtimeFlags.PERSONA_CATEGORY;
  const firstDigit = namedPersona().charAt(0);
  const categories = Object.keys(categoryPersonaDefaults) as PersonaCategory[];
  return (
    categories.find(category => categoryPersonaDefaults[category].charAt(0) === firstDigit) ??
    DEFAULT_PERSONA_CATEGORY
  );
}

/** What the menu has chosen, else the page address. Empty for nobody. */
function namedPersona(): string {
  const {persona} = typedSearchParams;
  return String((runtimeFlags.PERSONA ?? (typeof persona === 'number' && persona)) || '');
}
