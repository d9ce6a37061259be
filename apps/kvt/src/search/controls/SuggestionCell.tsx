import {StyleSheet, View} from 'react-native'
import {FoundText} from '@/core/text/FoundText'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'

interface SuggestionCellProps {
  icon: SvgIcon
  title: string
  /** What it is, and where. */
  label?: string
  /** Stands out in the title. */
  keyword?: string
  onPress: () => void
}

export const SuggestionCell = ({icon, title, label, keyword, onPress}: SuggestionCellProps) => (
  <Surface.Pressable role="button" foregroundColor={DefaultSurfaceForeground} style={styles.cell} onPress={onPress}>
    <Icon icon={icon} />
    <View style={styles.texts}>
      <FoundText typography="body/s" text={title} typed={keyword} />
      {label ? (
        <Text typography="body/xs" color="text/active/secondary" numberOfLines={2}>
          {label}
        </Text>
      ) : null}
    </View>
  </Surface.Pressable>
)

const styles = StyleSheet.create({
  cell: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 16, paddingVertical: 10},
  texts: {flex: 1, gap: 2},
})
