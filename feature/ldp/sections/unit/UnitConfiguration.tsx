/*
 * Shows the key facts of a home or, for a listing that has unit types, a list to choose from.
 * UnitConfiguration takes both from one atom and sends the choice back through chooseUnitTypeAtom.
 * UnitConfigurationView lays out the facts and sets their numbers apart by splitting each
 * description.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {InteriorInfoTestId} from '../../testIds'
import type {Attribute} from '../../ui/Attributes'
import {chooseUnitTypeAtom, unitConfigurationUiAtom} from './unitConfigurationUiAtom'
import {UnitTypes} from './UnitTypes'

/** Rooms, size and price per area at a glance. */
export function UnitConfiguration() {
  const {interiorInfo, unitTypes, chosenUnitType} = useAtomValue(unitConfigurationUiAtom)
  const choose = useSetAtom(chooseUnitTypeAtom)
  // The unit types win: the single facts are drawn just when there are none.
  if (unitTypes.length === 0) return <UnitConfigurationView items={interiorInfo} />
  return <UnitTypes types={unitTypes} chosen={chosenUnitType} onChoose={choose} />
}

/**
 * The id of an item is both its key and its test id, so ids have to differ within the list.
 */
export function UnitConfigurationView({items}: {items: readonly Attribute[]}) {
  const {spacing} = useVandra()
  return (
    <View testID={InteriorInfoTestId.interiorInfo} style={[styles.facts, {padding: spacing('x4'), rowGap: spacing('x3')}]}>
      {items.map(({id, description, icon}) => (
        <View key={id} style={[styles.fact, {gap: spacing('x3'), paddingRight: spacing('x2')}]}>
          <Icon icon={icon} />
          <Text typography="label/m" testID={id} style={styles.text}>
            {partsOf(description).map((part, index) => (
              <Text key={index} typography={index % 2 ? 'label/m' : 'body/xs'}>
                {part}
              </Text>
            ))}
          </Text>
        </View>
      ))}
    </View>
  )
}

/** Numbers stand out from what they count; who has none stands out as a whole. */
const partsOf = (fact: string) => (/\d/.test(fact) ? fact.split(amount) : ['', fact])
/**
 * The outer group captures, so split keeps the amounts at odd places: 'S$ 1,734 psf' gives '', 'S$
 * 1,734', ' psf', and '3 + 1 beds' gives '', '3 + 1', ' beds'. The view styles by odd and even,
 * which a further capturing group would upset. 'Studio' has no digit and gets an empty first part
 * to land at place 1.
 */
const amount = /((?:S\$ |RM |฿)?\d[\d,.]*(?: \+ \d+)?)/

const styles = StyleSheet.create({
  facts: {flexDirection: 'row', flexWrap: 'wrap'},
  // Two to a row; a long one has a row of its own.
  fact: {flexDirection: 'row', alignItems: 'center', minWidth: '50%', maxWidth: '100%'},
  text: {flexShrink: 1},
})
