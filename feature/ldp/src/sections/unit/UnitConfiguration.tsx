import {useAtomValue} from 'jotai'
import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {InteriorInfoTestId} from '../../testIds'
import type {Attribute} from '../../ui/Attributes'
import {unitConfigurationUiAtom} from './unitConfigurationUiAtom'
import {UnitTypes} from './UnitTypes'

/** Rooms, size and price per area at a glance. */
export function UnitConfiguration() {
  const {interiorInfo, unitTypes, chosenUnitType} = useAtomValue(unitConfigurationUiAtom)
  return unitTypes.length ? <UnitTypes types={unitTypes} chosen={chosenUnitType} /> : <UnitConfigurationView items={interiorInfo} />
}

export function UnitConfigurationView({items}: {items: readonly Attribute[]}) {
  const {spacing} = useVandra()
  return (
    <View testID={InteriorInfoTestId.interiorInfo} style={[styles.facts, {padding: spacing('x4'), rowGap: spacing('x3')}]}>
      {items.map(({id, description, icon}) => {
        const [value, what] = description.split('\n')
        return (
          <View key={id} style={[styles.fact, {gap: spacing('x3')}]}>
            <Icon icon={icon} />
            <Text typography="label/m" testID={id} style={styles.text}>
              {value}
              {what ? <Text typography="body/s">{` ${what}`}</Text> : null}
            </Text>
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  facts: {flexDirection: 'row', flexWrap: 'wrap'},
  // Two to a row; a long one has a row of its own.
  fact: {flexDirection: 'row', minWidth: '50%', maxWidth: '100%'},
  text: {flexShrink: 1},
})
