import {useAtomValue} from 'jotai'
import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {InteriorInfoTestId} from '../../testIds'
import type {Attribute} from '../../ui/Attributes'
import {unitConfigurationUiAtom} from './unitConfigurationUiAtom'

/** Rooms, size and price per area at a glance. */
export const UnitConfiguration = () => <UnitConfigurationView items={useAtomValue(unitConfigurationUiAtom).interiorInfo} />

export function UnitConfigurationView({items}: {items: readonly Attribute[]}) {
  const {spacing} = useVandra()
  return (
    <View testID={InteriorInfoTestId.interiorInfo} style={[styles.row, {padding: spacing('x4'), gap: spacing('x4')}]}>
      {items.map(({id, description, icon}) => (
        <View key={id} style={[styles.item, {gap: spacing('x1')}]}>
          <Surface backgroundColor="fill/neutral/primary" borderRadius="full" style={styles.circle}>
            <Icon icon={icon} />
          </Surface>
          <Text typography="caption/s" testID={id} style={styles.caption}>
            {description}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  // Four to a row; a fifth makes all of them narrower.
  item: {flexBasis: '25%', flexShrink: 1, alignItems: 'center'},
  circle: {width: 40, height: 40, alignItems: 'center', justifyContent: 'center'},
  caption: {textAlign: 'center'},
})
