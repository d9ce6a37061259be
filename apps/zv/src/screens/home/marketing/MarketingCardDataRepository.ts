import {action, makeObservable, observableRef} from 'mobx'
import {languageOf, type LocaleCode} from '@/core/config/markets'
import type {NetworkService} from '@/core/older/network/NetworkService'
import type {UrlService} from '@/core/older/network/UrlService'
import {persist} from '@/core/older/persist'
import {captureException} from '@/core/report/captureException'
import {buildConfig} from '@/platform/build-config'

export interface MarketingCard {
  id: string
  /** Its title. The heading is the line above it, or a logo. */
  subheading: string
  heading?: {text?: string; src?: string}
  action: {text?: string; url: string}
  image?: {src?: string}
  variant?: string
}

interface MarketingFile {
  heading?: string
  cards: MarketingCard[]
}

/** More would be in the way. */
const MOST_SHOWN = 2

interface Dependencies {
  networkService: Pick<NetworkService, 'get'>
  urlService: Pick<UrlService, 'cmsMarketingUrl'>
}

/** The cards that editors publish for the home page. People see those fetched on an earlier visit: nobody waits for them. */
export class MarketingCardDataRepository {
  data: Partial<Record<LocaleCode, Partial<MarketingFile>>> = {}
  private readonly persisted = persist<MarketingCardDataRepository>(this, 'marketing-card-data', ['data'])

  constructor(private readonly dependencies: Dependencies) {
    makeObservable(this, {data: observableRef, cacheData: action})
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
  }

  fetchData(locale: LocaleCode): MarketingFile {
    const known = this.choose(locale)
    void this.fetchRemoteData(locale)
    return known
  }

  /** Others each time, if there are enough. */
  choose(locale: LocaleCode): MarketingFile {
    const {heading, cards = []} = this.data[locale] ?? {}
    const shuffled = cards.filter(isComplete).map(card => ({card, turn: Math.random()}))
    shuffled.sort((one, other) => one.turn - other.turn)
    return {heading, cards: shuffled.slice(0, MOST_SHOWN).map(({card}) => card)}
  }

  async fetchRemoteData(locale: LocaleCode) {
    const {networkService, urlService} = this.dependencies
    try {
      const path = `/${buildConfig.COUNTRY}-${languageOf(locale)}.json`
      const {data} = await networkService.get<Partial<MarketingFile> | null>({baseApi: urlService.cmsMarketingUrl, path})
      // Editors who have nothing to show may leave the cards out.
      const cards = data?.cards ?? (typeof data?.heading === 'string' ? [] : undefined)
      if (Array.isArray(cards)) this.cacheData(locale, {...data, cards})
    } catch (error) {
      captureException(error)
    }
  }

  cacheData(locale: LocaleCode, file: MarketingFile) {
    this.data = {...this.data, [locale]: file}
  }
}

const isComplete = (card?: Partial<MarketingCard> | null) => Boolean(card?.id && card.subheading && card.action?.url)
