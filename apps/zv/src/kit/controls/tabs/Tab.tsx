import {View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {Touchable} from '../../basics/touchable/Touchable'
import {useTheme} from '../../styles/theme'

interface TabProps {
  /** The titles, each of them once. */
  options: readonly string[]
  selectedOption?: number
  onPress: (position: number) => void
  /** The automation ids of the tabs, in their order. */
  id?: readonly string[]
}

/** A row of tabs that share its width. Whoever shows it keeps which one is chosen. */
export function Tab({options, selectedOption = 0, onPress, id}: TabProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <View role="tablist" style={styles.row}>
      {options.map((title, position) => {
        const isSelected = position === selectedOption
        return (
          <Touchable
            key={title}
            accessibilityRole="tab"
            aria-selected={isSelected}
            style={[styles.tab, isSelected && {borderColor: colors.zv_brand_primary}]}
            onPress={() => onPress(position)}
            {...injectViewId(id?.[position])}
          >
            <Text typography="label/m" color={isSelected ? 'text/active/primary' : 'text/active/secondary'}>
              {title}
            </Text>
          </Touchable>
        )
      })}
    </View>
  )
}

const useStyles = themedStyles(({color, spacing}) => ({
  row: {flexDirection: 'row', borderBottomWidth: 1, borderColor: color('border/active/secondary')},
  tab: {flex: 1, alignItems: 'center', paddingVertical: spacing('x3'), borderBottomWidth: 3, borderColor: 'transparent'},
}))
