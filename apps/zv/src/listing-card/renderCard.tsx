import type {ReactElement} from 'react'
import type {LocaleCode} from '@/core/config/markets'
import {renderInApp} from '@zv/navigation/renderInApp'
import {cardTexts} from './texts/cardTexts'

/** For tests: draws a card as a screen of the app would, with its texts. */
export async function renderCard(card: ReactElement, locale?: LocaleCode) {
  await cardTexts.load()
  return renderInApp(card, {locale})
}
