/*
 * Draws places as pressable items with dividers between them, and lets the caller add content
 * under each. The negative margin widens the list by 16 on either side of its container.
 */
import {Fragment, type ReactNode} from 'react'
import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import type {Poi} from '@/core/places/Poi'
import {Divider} from '@/design-system/divider/Divider'
import {Item} from '../../nearby/list/Item'

/**
 * Generic so that onPress and children receive the caller's own kind of place, with its extra
 * fields, and not a bare Poi.
 */
interface PlaceListProps<Place extends Poi> {
  id: string
  places: readonly Place[]
  onPress: (place: Place) => void
  /** Below a place's name. */
  children?: (place: Place) => ReactNode
}

/** Places to walk to, as wide as the page. */
export const PlaceList = <Place extends Poi>({id, places, onPress, children}: PlaceListProps<Place>) => (
  <View {...injectGroupId(`${id}-list`)} style={{marginHorizontal: -16}}>
    {places.map((place, index) => (
      <Fragment key={place.id}>
        {index > 0 && <Divider />}
        <Item poi={place} onPress={() => onPress(place)}>
          {children?.(place)}
        </Item>
      </Fragment>
    ))}
  </View>
)
