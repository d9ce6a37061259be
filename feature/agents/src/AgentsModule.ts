/*
 * Registers the texts of the agent profile for four locales, loading them when they are asked for.
 */
import {ContainerModule} from '@/core/container/Container'
import {injectable} from '@/core/container/injectable'
import {TranslationRegistry} from '@/core/i18n/modular/TranslationRegistry'
import type {ModularTables} from '@/core/i18n/tables'

const english = () => import('./texts/en.json')

/** The main app's brand in Thailand. */
async function quenlo() {
  // Copies the texts before changing the one message, so the shared English module keeps its own
  // wording. Given a string, replace changes just the first match.
  const texts = (await english()).default
  return {default: {...texts, agent_contact_message: texts.agent_contact_message.replace('Zorvani', 'Quenlo')}}
}

@injectable()
export class AgentsTranslation extends TranslationRegistry {
  namespace() {
    return 'AgentProfile'
  }

  resource(): ModularTables {
    return {'en-SG': english, 'en-MY': english, 'en-TH': quenlo, 'th-TH': quenlo}
  }
}

export const AgentsModule = new ContainerModule(({bind}) => {
  bind(TranslationRegistry).to(AgentsTranslation)
})
