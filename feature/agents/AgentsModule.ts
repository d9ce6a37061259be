/*
 * Registers the texts of this feature as a TranslationRegistry, with a loader for each locale
 * joined to the shared listing texts. The English loaders build on each other: abroad replaces one
 * text of english, and quenlo changes the brand in what abroad returns. The JSON is imported
 * inside the loaders, so it isn't fetched before one of them is called.
 */
import {ContainerModule} from '@/core/container/Container'
import {injectable} from '@/core/container/injectable'
import {TranslationRegistry} from '@/core/i18n/modular/TranslationRegistry'
import {joined, type ModularTables, type TableLoader, type Translated} from '@/core/i18n/tables'
import {listingTexts} from '@/core/listing/texts/listingTexts'
import {NAMESPACE} from './texts/agentText'
import type Texts from './texts/en.json'

const english: TableLoader<typeof Texts> = () => import('./texts/en.json')

/** Only Singapore's agents are registered with the CEA. */
const abroad: TableLoader<typeof Texts> = async () => ({
  default: {...(await english()).default, agent_licence: 'License: {{licenceId}}'},
})

/** The main app's brand in Thailand. */
const quenlo: TableLoader<typeof Texts> = async () => {
  // Only the texts change, not their keys: 'Ask Zorvani' would become 'Ask Quenlo'. The licence
  // text from abroad is kept.
  const texts = Object.entries((await abroad()).default).map(([key, text]) => [key, text.replaceAll('Zorvani', 'Quenlo')])
  return {default: Object.fromEntries(texts) as typeof Texts}
}

const thai: TableLoader<Translated<typeof Texts>> = () => import('./texts/th.json')

@injectable()
export class AgentsTranslation extends TranslationRegistry {
  static readonly namespace = NAMESPACE

  namespace() {
    return AgentsTranslation.namespace
  }

  resource(): ModularTables {
    return {
      'en-SG': joined(listingTexts.en, english),
      'en-MY': joined(listingTexts.en, abroad),
      'en-TH': joined(listingTexts.en, quenlo),
      'th-TH': joined(listingTexts.th, thai),
    }
  }
}

export const AgentsModule = new ContainerModule(({bind}) => {
  bind(TranslationRegistry).to(AgentsTranslation)
})
