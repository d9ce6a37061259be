/*
 * Lists unit types as a group of radio tiles, of which the chosen one has a stronger border. The
 * component keeps no choice of its own: a press hands the tile's place to onChoose, and the mark
 * moves when the parent passes a new chosen value. The texts arrive finished from mapUnitTypes,
 * and parts without text are skipped.
 */
import {useId} from 'react'
import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../../texts/listingText'
import type {mapUnitTypes} from './mapUnitConfiguration'

interface UnitTypesProps {
  /**
   * Taken from the mapper's return type, so a field changed there shows up here as a type error.
   */
  types: ReturnType<typeof mapUnitTypes>
  /** The place of the type that the page speaks of. */
  chosen: number
  /**
   * Gets the place in types, not the id of the type, to match what chosen holds.
   */
  onChoose: (index: number) => void
}

/** What a developer's project has on offer. */
export function UnitTypes({types, chosen, onChoose}: UnitTypesProps) {
  const {spacing, selectionTileBorderRadius} = useVandra()
  // Ties the heading to the radio group, so a screen reader can announce the group by its title. A
  // generated id avoids a clash if the section is mounted twice.
  const titleId = useId()
  // A chosen place outside the list leaves all tiles unmarked. Optional parts are tested with a
  // ternary because name can be an empty string, and with && that string would be placed straight
  // in a View, which React Native does not allow outside Text. The least-price badge sits within
  // the price branch, so it does not appear without a price.
  return (
    <View style={{padding: spacing('x4'), gap: spacing('x2')}}>
      <Text nativeID={titleId} typography="label/m" role="heading" aria-level={2}>
        {listingText('available_unit_types')}
      </Text>
      <View role="radiogroup" aria-labelledby={titleId} style={{gap: spacing('x2')}}>
        {types.map(({id, facts, price, isLeastPrice, pricePerArea, name}, index) => (
          <Surface.Pressable
            key={id}
            role="radio"
            aria-checked={index === chosen}
            foregroundColor={DefaultSurfaceForeground}
            borderWidth={1}
            borderColor={index === chosen ? 'border/active/primary' : 'border/active/secondary'}
            borderRadius={selectionTileBorderRadius()}
            style={{padding: spacing('x3')}}
            onPress={() => onChoose(index)}
          >
            <Text typography="label/m">{facts}</Text>
            <View style={[styles.prices, {columnGap: spacing('x2')}]}>
              {price ? (
                <View style={[styles.price, {gap: spacing('x2')}]}>
                  <Text typography="body/s" {...sharedId(`price-section-${index}`)}>
                    {price}
                  </Text>
                  {isLeastPrice ? (
                    <BadgeSmall color="lightNeutral">
                      <BadgeSmall.Text>{listingText('starting_from')}</BadgeSmall.Text>
                    </BadgeSmall>
                  ) : null}
                </View>
              ) : null}
              {pricePerArea ? (
                <Text typography="body/s" color="text/active/secondary">
                  {pricePerArea}
                </Text>
              ) : null}
            </View>
            {name ? (
              <Text typography="caption/xs" color="text/active/secondary">
                {name}
              </Text>
            ) : null}
          </Surface.Pressable>
        ))}
      </View>
    </View>
  )
}

/**
 * Price and price per area stand at opposite ends and wrap when they don't fit. If one is missing,
 * the other starts at the left.
 */
const styles = StyleSheet.create({
  prices: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between'},
  price: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
})
