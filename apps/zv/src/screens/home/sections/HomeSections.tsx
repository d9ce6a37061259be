import {once} from '@/core/async/once'
import {LateSections} from '@/core/sections/LateSections'

const sections = [
  once(() => import('../stories/Stories').then(file => file.loadStories())),
  once(async () => (await import('../marketing/MarketingCards')).MarketingCards),
  once(() => import('../masthead/ShowcaseBanner').then(file => file.ShowcaseBanner)),
  once(() => import('../projects/LatestProjects').then(file => file.loadLatestProjects())),
]

export const HomeSections = () => <LateSections sections={sections} />
