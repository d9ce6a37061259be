import {StyleSheet, View} from 'react-native'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

export interface IconLabel {
  label: string
  icon?: SvgIcon
}

export function IconLabelList({items}: {items: readonly IconLabel[]}) {
  const {spacing} = useVandra()
  return (
    <View role="list" style={{gap: spacing('x3')}}>
      {items.map(({label, icon}, index) => (
        <View key={index} role="listitem" style={[styles.row, {gap: spacing('x2'), paddingVertical: spacing('x1')}]}>
          {icon && <Icon icon={icon} width={24} height={24} />}
          <Text typography="body/s" style={styles.label}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, label: {flexShrink: 1}})
