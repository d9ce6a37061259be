import {renterProfileTexts} from '@/core/account/texts/renterProfileTexts'
import {agentFactTexts} from '@/core/agent/texts/agentFactTexts'
import {ContainerModule} from '@/core/container/Container'
import {injectable} from '@/core/container/injectable'
import {TranslationRegistry} from '@/core/i18n/modular/TranslationRegistry'
import {joined, type ModularTables, type TableLoader, type Translated} from '@/core/i18n/tables'
import {insightTexts} from '@/core/insights/texts/insightTexts'
import {listingTexts} from '@/core/listing/texts/listingTexts'
import {placesTexts} from '@/core/places/texts/placesTexts'
import type Texts from './texts/en.json'
import {NAMESPACE} from './texts/listingText'

const own: {en: TableLoader<typeof Texts>; th: TableLoader<Translated<typeof Texts>>} = {
  en: () => import('./texts/en.json'),
  th: () => import('./texts/th.json'),
}
const english = joined(
  joined(listingTexts.en, placesTexts.en),
  joined(joined(renterProfileTexts.en, insightTexts.en), joined(agentFactTexts.en, own.en)),
)
const thai = joined(
  joined(listingTexts.th, placesTexts.th),
  joined(joined(renterProfileTexts.th, insightTexts.th), joined(agentFactTexts.th, own.th)),
)

@injectable()
export class LdpTranslation extends TranslationRegistry {
  static readonly namespace = NAMESPACE

  namespace() {
    return LdpTranslation.namespace
  }

  resource(): ModularTables {
    return {'en-SG': english, 'en-MY': joined(english, listingTexts.my), 'en-TH': english, 'th-TH': thai}
  }
}

export const ListingDetailModule = new ContainerModule(({bind}) => {
  bind(TranslationRegistry).to(LdpTranslation)
})
