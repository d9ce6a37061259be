import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Icon} from '@/design-system/icon/Icon'
import {DotVerticalMenuGrabFill} from '@/design-system/icons/DotVerticalMenuGrabFill'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {SavedPoi} from '../Poi'
import type {Say} from '../texts/placesTexts'
import {PlaceOnMap} from './PlaceOnMap'

interface SavedPlaceRowProps {
  poi: SavedPoi
  index: number
  say: Say
  onPress: () => void
  /** Not for places that nobody can change. */
  onMorePress?: () => void
  /** Not from homes without a place. */
  onMapPress?: () => void
  /** The ways to it. */
  children?: ReactNode
}

/** A place of the user's own and the ways to it. */
export function SavedPlaceRow({poi, index, say, onPress, onMorePress, onMapPress, children}: SavedPlaceRowProps) {
  const {spacing} = useVandra()
  const {id, name} = poi
  return (
    <View style={{paddingVertical: spacing('x2')}}>
      <View style={styles.row}>
        <Surface.Pressable
          role="button"
          backgroundColor={surfaceBackground}
          style={[styles.row, styles.wide, {gap: spacing('x2'), paddingVertical: spacing('x1'), paddingStart: spacing('x4')}]}
          onPress={onPress}
        >
          <PlaceOnMap poi={poi} index={index} />
        </Surface.Pressable>
        {onMorePress && (
          <Surface.Pressable
            role="button"
            aria-label={say('change_place', {name})}
            {...sharedId(`${id}-overflow`)}
            borderRadius="full"
            backgroundColor={surfaceBackground}
            style={{padding: spacing('x3')}}
            onPress={onMorePress}
          >
            <Icon icon={DotVerticalMenuGrabFill} />
          </Surface.Pressable>
        )}
      </View>
      <View style={{gap: spacing('x1'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x1')}}>{children}</View>
      {onMapPress && (
        <Surface.Pressable
          role="link"
          aria-label={say('see_way_to', {name})}
          {...sharedId(`${id}-view-map`)}
          style={[styles.link, {paddingHorizontal: spacing('x4'), paddingVertical: spacing('x2')}]}
          onPress={onMapPress}
        >
          <Text typography="label/s" underline>
            {say('see_on_maps')}
          </Text>
        </Surface.Pressable>
      )}
    </View>
  )
}

/** How long one way takes, and how far it is. */
export function WayRow({label, time, distance}: {label: string; time: string; distance: string}) {
  const {spacing} = useVandra()
  return (
    <View style={[styles.row, {gap: spacing('x2')}]}>
      <Text typography="body/xs" color="text/active/secondary" style={styles.wide}>
        {label}
      </Text>
      <Text typography="body/xs">{time}</Text>
      <Text typography="body/xs" color="text/active/secondary">
        {distance}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  wide: {flex: 1},
  link: {alignSelf: 'flex-start'},
})
