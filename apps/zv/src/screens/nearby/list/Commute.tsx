/*
 * Decides what to show about travel to a saved place: a loading state, nothing, a notice with a
 * retry, or the ways themselves. It settles which ways there are and how their figures read, then
 * hands them to a `children` function, so the caller alone decides on their layout.
 */
import type {ReactNode} from 'react'
import {distanceText} from '@/core/places/distanceText'
import {formatTravelTime} from '@/core/places/formatTravelTime'
import {LoadingWays} from '@/core/places/list/LoadingWays'
import {NoWays} from '@/core/places/list/NoWays'
import type {SavedPoi} from '@/core/places/Poi'
import type {TravelMode} from '@/core/places/TravelMode'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {CarOutline} from '@/design-system/icons/CarOutline'
import {TrainMrtOutline} from '@/design-system/icons/TrainMrtOutline'
import {WalkingWalkFill} from '@/design-system/icons/WalkingWalkFill'
import {useLocale} from '@zv/base/hooks/useLocale'

export interface CommuteProps {
  poi: SavedPoi
  isCommuteLoading: boolean
  onRefetchCommute: () => void
}

interface Way {
  title: string
  icon: SvgIcon
  time: string
  distance: string
}

const modes: [TravelMode, title: 'car' | 'public_transport' | 'walk', icon: SvgIcon][] = [
  ['car', 'car', CarOutline],
  ['train', 'public_transport', TrainMrtOutline],
  ['foot', 'walk', WalkingWalkFill],
]

/** The ways to a saved place once they are known, or why there are none. */
export function Commute({poi, isCommuteLoading, onRefetchCommute, children}: CommuteProps & {children: (ways: Way[]) => ReactNode}) {
  const {t} = useLocale()
  if (isCommuteLoading) return <LoadingWays />
  const known = Object.values(poi.transit)
  // Only a `transit` without entries shows nothing; entries that lack figures go on to the next
  // check.
  if (known.length === 0) return null
  // One entry with both figures is enough to show the ways, and a 0 counts as missing. `{car:
  // {travelTime: 1920}}` alone therefore leads to the notice.
  if (!known.some(({travelTime, travelDistance}) => travelTime && travelDistance)) return <NoWays say={t} onRetry={onRefetchCommute} />
  return children(
    modes.flatMap(([mode, title, icon]) => {
      // The order comes from `modes`, not from the keys of `transit`, and the empty array makes
      // `flatMap` drop a mode that has no entry.
      const way = poi.transit[mode]
      if (!way) return []
      const {travelTime, travelDistance} = way
      const time = travelTime ? formatTravelTime(travelTime, t) : '-'
      return {title: t(title), icon, time, distance: travelDistance ? t(...distanceText(travelDistance, 'savedPlace')) : '-'}
    }),
  )
}
