import {once} from '@/core/async/once'
import {LateSections} from '@/core/sections/LateSections'

const sections = [once(async () => (await import('./LocallyStoredViewedListing')).LocallyStoredViewedListing)]

export const HomeSections = () => <LateSections sections={sections} />
