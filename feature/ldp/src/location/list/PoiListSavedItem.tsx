import {StyleSheet, View} from 'react-native'
import {UPPER_CASE_ALPHABET} from '@/core/constants/places'
import {distanceText} from '@/core/places/distanceText'
import {formatTravelTime} from '@/core/places/formatTravelTime'
import {CustomMapMarker} from '@/core/places/pins/CustomMapMarker'
import {Icon} from '@/design-system/icon/Icon'
import {DotVerticalMenuGrabFill} from '@/design-system/icons/DotVerticalMenuGrabFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../../texts/listingText'
import type {SavedPoi, Transit} from '../data/Poi'
import {surfaceBackground} from './surfaceBackground'

interface PoiListSavedItemProps {
  item: SavedPoi
  index: number
  onPress: () => void
  onMorePress: () => void
  onMapPress: () => void
}

const modes = [
  ['foot', 'walk'],
  ['car', 'car'],
  ['train', 'public_transport'],
] as const

/** A place of the user's own and the ways to it. */
export function PoiListSavedItem({item, index, onPress, onMorePress, onMapPress}: PoiListSavedItemProps) {
  const {spacing} = useVandra()
  const {id, name, address, transit} = item
  return (
    <View style={{paddingVertical: spacing('x2')}}>
      <View style={styles.row}>
        <Surface.Pressable
          role="button"
          backgroundColor={surfaceBackground}
          style={[styles.row, styles.wide, {gap: spacing('x2'), paddingVertical: spacing('x1'), paddingStart: spacing('x4')}]}
          onPress={onPress}
        >
          <PlaceOnMap index={index} name={name} address={address} />
        </Surface.Pressable>
        <Surface.Pressable
          role="button"
          aria-label={listingText('change_place', {name})}
          testID={`${id}-overflow`}
          borderRadius="full"
          backgroundColor={surfaceBackground}
          style={{padding: spacing('x3')}}
          onPress={onMorePress}
        >
          <Icon icon={DotVerticalMenuGrabFill} />
        </Surface.Pressable>
      </View>
      <View style={{gap: spacing('x1'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x1')}}>
        {modes.map(([mode, label]) => (
          <SavedItemTransitContent key={mode} label={listingText(label)} way={transit[mode]} />
        ))}
      </View>
      <Surface.Pressable
        role="link"
        aria-label={listingText('see_way_to', {name})}
        testID={`${id}-view-map`}
        style={[styles.link, {paddingHorizontal: spacing('x4'), paddingVertical: spacing('x2')}]}
        onPress={onMapPress}
      >
        <Text typography="label/s" underline>
          {listingText('see_on_maps')}
        </Text>
      </Surface.Pressable>
    </View>
  )
}

/** The place as the map marks it. */
export function PlaceOnMap({index, name, address}: {index: number; name: string; address?: string}) {
  return (
    <>
      <CustomMapMarker text={UPPER_CASE_ALPHABET[index]} />
      <View style={styles.wide}>
        <Text typography="label/s" numberOfLines={1}>
          {name}
        </Text>
        {address ? (
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={1}>
            {address}
          </Text>
        ) : null}
      </View>
    </>
  )
}

function SavedItemTransitContent({label, way}: {label: string; way: Transit['foot']}) {
  const {spacing} = useVandra()
  if (!way?.travelTime || !way.travelDistance) return null
  return (
    <View style={[styles.row, {gap: spacing('x2')}]}>
      <Text typography="body/xs" color="text/active/secondary" style={styles.wide}>
        {label}
      </Text>
      <Text typography="body/xs">{formatTravelTime(way.travelTime, listingText, 'modular')}</Text>
      <Text typography="body/xs" color="text/active/secondary">
        {listingText(...distanceText(way.travelDistance, 'savedPlace'))}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  wide: {flex: 1},
  link: {alignSelf: 'flex-start'},
})
