import {lateSection} from '@/core/navigation/lateSection'

/** A map is much code. The height is that of the title, the kinds of places and the map. */
export const LateLocation = lateSection(async () => {
  const [{Location}] = await Promise.all([import('./Location'), import('@/platform/map').then(({loadMap}) => loadMap())])
  return Location
}, 480)
