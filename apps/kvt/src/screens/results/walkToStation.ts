import {useEffect, useMemo, useState} from 'react'
import type {Station} from '@/core/market-data/types'
import {getWalkingDistanceAndTime} from '@/core/places/getWalkingDistanceAndTime'
import {textsFrom} from '@kvt/base/texts'
import type {Listing} from '@kvt/listings/Listing'
import type {Search} from '@kvt/search/Search'

const t = textsFrom({walk: '{{minutes}} min ({{distance}}) walk to {{station}}'})

/** An estimate isn't true to the metre. */
const distanceText = (metres: number) => (metres < 975 ? `${Math.round(metres / 50) * 50 || 50} m` : `${(metres / 1000).toFixed(1)} km`)

/** From a home to the nearest of the stations that were searched for; nothing for one whose place isn't shown. */
export function walkToStation({address}: Listing, stations: readonly Station[]): string | undefined {
  const {lat, lng, hideMarker} = address ?? {}
  if (!lat || !lng || hideMarker) return undefined
  const walks = stations.map(({lat: toLat, lon, name}) => ({
    name,
    walk: getWalkingDistanceAndTime(lat, lng, toLat, lon),
  }))
  const [nearest] = [...walks].sort((one, other) => one.walk[0] - other.walk[0])
  if (!nearest) return undefined
  const [metres, minutes] = nearest.walk
  return t('walk', {minutes: minutes || 1, distance: distanceText(metres), station: nearest.name.en})
}

/** Where the stations of a search are: only who looks near some loads them all. */
export function useSearchedStations({type, poi}: Search): readonly Station[] {
  const [known, setKnown] = useState<ReadonlyMap<string, Station>>()
  const isNear = type === 'poi'
  useEffect(() => {
    if (isNear)
      void import('@/core/market-data/stations/my').then(
        ({stationLines}) => setKnown(new Map(stationLines.flatMap(({stations}) => stations.map(station => [station.poiId, station])))),
        // Without them the cards say as much as for other searches.
        () => {},
      )
  }, [isNear])
  return useMemo(() => poi.flatMap(({poiId}) => known?.get(poiId) ?? []), [poi, known])
}
