/*
 * Binds the texts of the listing actions as a TranslationRegistry: a namespace and, for each
 * locale, a function that loads its table.
 */
import {ContainerModule} from '@/core/container/Container'
import {injectable} from '@/core/container/injectable'
import {TranslationRegistry} from '@/core/i18n/modular/TranslationRegistry'
import type {ModularTables} from '@/core/i18n/tables'
import {NAMESPACE} from './texts/actionText'

/**
 * The import starts when this is called, not before; three locales share it.
 */
const english = () => import('./texts/en.json')

@injectable()
export class ListingActionsTranslation extends TranslationRegistry {
  namespace() {
    return NAMESPACE
  }

  resource(): ModularTables {
    return {'en-SG': english, 'en-MY': english, 'en-TH': english, 'th-TH': () => import('./texts/th.json')}
  }
}

export const ListingActionsModule = new ContainerModule(({bind}) => {
  bind(TranslationRegistry).to(ListingActionsTranslation)
})
