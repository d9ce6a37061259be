import type {ReactElement} from 'react'
import type {LocaleCode} from '@/core/config/markets'
import type {AppStore} from '@zv/base/store/AppStore'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {cardTexts} from '../texts/cardTexts'

/** For tests: draws a card as a screen of the app would, with its texts. */
export async function renderCard(card: ReactElement, locale?: LocaleCode, store?: AppStore) {
  await cardTexts.load()
  return renderInApp(card, {locale, store})
}
