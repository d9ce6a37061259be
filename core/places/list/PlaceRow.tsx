import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Icon} from '@/design-system/icon/Icon'
import {WalkingWalkFill} from '@/design-system/icons/WalkingWalkFill'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {CustomMapMarker} from '../pins/CustomMapMarker'
import {getCustomMarkerSpec} from '../pins/getCustomMarkerSpec'
import type {Poi} from '../Poi'
import {LineBadges} from './LineBadges'

interface PlaceRowProps {
  poi: Poi
  /** The layers write the walk differently. */
  time: string
  distance: string
  onPress: () => void
  /** Below its name. */
  children?: ReactNode
}

/** A place nearby and the walk to it. */
export function PlaceRow({poi, time, distance, onPress, children}: PlaceRowProps) {
  const {spacing} = useVandra()
  return (
    <Surface.Pressable
      role="button"
      {...sharedId(poi.id)}
      backgroundColor={surfaceBackground}
      style={[styles.row, {gap: spacing('x2'), paddingVertical: spacing('x3'), paddingHorizontal: spacing('x4')}]}
      onPress={onPress}
    >
      <CustomMapMarker {...getCustomMarkerSpec(poi.category)} />
      <View style={[styles.name, {gap: spacing('x1')}]}>
        <Text typography="label/s" numberOfLines={1}>
          {poi.name.trim()}
        </Text>
        <LineBadges badges={poi.badges} />
        {children}
      </View>
      <View style={styles.walk}>
        <View style={[styles.row, {gap: spacing('x1')}]}>
          <Icon icon={WalkingWalkFill} width={16} height={16} />
          <Text typography="label/s">{time}</Text>
        </View>
        <Text typography="body/xs" color="text/active/secondary">
          {distance}
        </Text>
      </View>
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  name: {flex: 1},
  walk: {alignItems: 'flex-end'},
})
