import {StyleSheet, View} from 'react-native'
import {buttonRow} from '@/design-system/button/buttonRow'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {TrainMrtOutline} from '@/design-system/icons/TrainMrtOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'
import {type SelectorType, selectorTitles} from './selectors'

const t = textsFrom({explore: 'Choose from a list'})

const options: [SelectorType, SvgIcon][] = [
  ['localitySelector', MapPinLocationOutline],
  ['trainStationSelector', TrainMrtOutline],
]

/** The ways to choose where without typing. */
export const Explore = ({onPress}: {onPress: (selectorType: SelectorType) => void}) => (
  <View style={styles.group}>
    <Text typography="label/m">{t('explore')}</Text>
    <View style={buttonRow.row}>
      {options.map(([selectorType, icon]) => (
        <Surface.Pressable
          key={selectorType}
          role="button"
          foregroundColor={DefaultSurfaceForeground}
          borderWidth={1}
          borderRadius="small-medium"
          style={[buttonRow.button, styles.button]}
          onPress={() => onPress(selectorType)}
        >
          <Icon icon={icon} width={20} height={20} color="icon/focus/primary" />
          <Text typography="label/s" numberOfLines={1}>
            {selectorTitles[selectorType]}
          </Text>
        </Surface.Pressable>
      ))}
    </View>
  </View>
)

const styles = StyleSheet.create({
  group: {gap: 12},
  button: {minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 12},
})
