import {type BuildProfile, marketOf} from '@/core/config/BuildProfile'
import {directionsLink, getDefaultTravelMode} from '@/core/places/directions'
import type {SavedPoi} from '@/core/places/Poi'
import type {Coordinate} from '@/platform/map/types'

/** The way from where the home may be shown to a saved place. */
export const mapDirectionUrl = ({poi, home, buildProfile}: {poi: SavedPoi; home: Coordinate; buildProfile: BuildProfile}) =>
  directionsLink({
    origin: home,
    destination: poi.address || poi,
    travelMode: getDefaultTravelMode(poi.walkingDistance, marketOf(buildProfile)),
  })
