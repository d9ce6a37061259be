import {View} from 'react-native'
import type {TravelMode} from '@/core/constants/places'
import {distanceText} from '@/core/places/distanceText'
import {formatTravelTime} from '@/core/places/formatTravelTime'
import {SavedPlaceRow, WayRow} from '@/core/places/list/SavedPlaceRow'
import type {SavedPoi} from '@/core/places/Poi'
import {Alert} from '@/design-system/alert/Alert'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {RetryButton} from '@zv/kit/layouts/error/RetryButton'

interface SavedLocationItemProps {
  poi: SavedPoi
  index: number
  isCommuteLoading: boolean
  onPress: () => void
  onOverflowPress?: () => void
  onViewOnMapPress?: () => void
  onRefetchCommute: () => void
}

const modes: [TravelMode, title: 'car' | 'public_transport' | 'walk'][] = [
  ['car', 'car'],
  ['train', 'public_transport'],
  ['foot', 'walk'],
]

/** A place of the user's own and the ways to it. */
export function SavedLocationItem({poi, index, isCommuteLoading, onRefetchCommute, ...on}: SavedLocationItemProps) {
  const {t} = useLocale()
  const isKnown = Object.values(poi.transit).some(({travelTime, travelDistance}) => travelTime && travelDistance)
  const isMissing = !isKnown && Object.keys(poi.transit).length > 0
  return (
    <SavedPlaceRow poi={poi} index={index} say={t} onPress={on.onPress} onMorePress={on.onOverflowPress} onMapPress={on.onViewOnMapPress}>
      {isCommuteLoading && <LoadingCommute />}
      {isMissing && <NoCommuteAlert onRefetchCommute={onRefetchCommute} />}
      {isKnown &&
        modes.map(([mode, title]) => {
          const way = poi.transit[mode]
          if (!way) return null
          const {travelTime, travelDistance} = way
          return (
            <WayRow
              key={mode}
              label={t(title)}
              time={travelTime ? formatTravelTime(travelTime, t) : '-'}
              distance={travelDistance ? t(...distanceText(travelDistance, 'savedPlace')) : '-'}
            />
          )
        })}
    </SavedPlaceRow>
  )
}

function LoadingCommute() {
  const {spacing} = useVandra()
  return (
    <View aria-hidden style={{gap: spacing('x3'), paddingVertical: spacing('x1')}}>
      {modes.map(([mode]) => (
        <Surface key={mode} backgroundColor="fill/neutral/primary" borderRadius="full" style={{height: 16}} />
      ))}
    </View>
  )
}

function NoCommuteAlert({onRefetchCommute}: {onRefetchCommute: () => void}) {
  const {t} = useLocale()
  return (
    <Alert color="light">
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title typography="body/s">{t('no_commute_alert_title')}</Alert.Layout.Title>
        <RetryButton small onRetry={onRefetchCommute} />
      </Alert.Layout>
    </Alert>
  )
}
