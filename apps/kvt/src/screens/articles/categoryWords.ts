import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import type {ArticleCategory} from './Articles'

/** How events call a category, where its articles are opened from, and the way to all of them. */
export const categoryWords = {
  guides: {target: 'guides', home: 'homeGuides', list: 'nlpGuides', all: 'guidesArticle'},
  lifestyle: {target: 'lifestyle', home: 'homeLifestyle', list: 'nlpLifestyle', all: 'lifestyleArticle'},
  news: {target: 'news', home: 'homeNews', list: 'nlpNews', all: 'newsArticle'},
} as const satisfies Record<ArticleCategory, object>

export function tellOfChoice(chosen: ArticleCategory, source: Source) {
  const {target} = categoryWords[chosen]
  logEvent('navigation', {category: 'articleInteractions', action: 'articleTypeSelection', source, target}, {event_label: target})
}

/** Guides are looked up, not read through. */
export function tellOfReading(category: ArticleCategory) {
  const source = categoryWords[category].home
  if (source !== 'homeGuides') logEvent('scroll', {category: 'articleInteractions', action: 'scrolled', source})
}
