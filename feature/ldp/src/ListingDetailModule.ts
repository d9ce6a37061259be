import {ContainerModule} from '@/core/container/Container'
import {injectable} from '@/core/container/injectable'
import {TranslationRegistry} from '@/core/i18n/modular/TranslationRegistry'
import type {ModularTables, TableLoader, Translated} from '@/core/i18n/tables'
import type Texts from './texts/en.json'
import {NAMESPACE} from './texts/listingText'

const english: TableLoader<typeof Texts> = () => import('./texts/en.json')
const thai: TableLoader<Translated<typeof Texts>> = () => import('./texts/th.json')

@injectable()
export class LdpTranslation extends TranslationRegistry {
  static readonly namespace = NAMESPACE

  namespace() {
    return LdpTranslation.namespace
  }

  resource(): ModularTables {
    return {'en-SG': english, 'en-MY': english, 'en-TH': english, 'th-TH': thai}
  }
}

export const ListingDetailModule = new ContainerModule(({bind}) => {
  bind(TranslationRegistry).to(LdpTranslation)
})
