/*
 * Hands the late sections of the home page to `LateSections` in array order, each behind a dynamic
 * import of its own.
 */
import {once} from '@/core/async/once'
import {LateSections} from '@/core/sections/LateSections'

const sections = [
  once(async () => (await import('./Recommendation')).Recommendation),
  once(async () => (await import('./LocallyStoredViewedListing')).LocallyStoredViewedListing),
  once(async () => (await import('./ArticleSectionList')).ArticleSectionList),
]

export const HomeSections = () => <LateSections sections={sections} />
