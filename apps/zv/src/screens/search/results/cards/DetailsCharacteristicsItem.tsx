import type {ReactNode} from 'react'
import {Text, View, type StyleProp, type ViewStyle} from 'react-native'
import {themedStyles} from '@/design-system/theme/themedStyles'

interface DetailsCharacteristicsItemProps {
  label?: string
  /** Read out in place of the label, for people who don't see what stands before it. */
  name?: string
  withSeparator?: boolean
  style?: StyleProp<ViewStyle>
  /** What stands before the label. */
  children?: ReactNode
}

/** One fact in a card's line of facts. */
export function DetailsCharacteristicsItem({label, name, withSeparator, style, children}: DetailsCharacteristicsItemProps) {
  const styles = useStyles()
  if (!label && !children) return null
  return (
    <View style={[styles.item, style]} role={name ? 'img' : undefined} aria-label={name}>
      {children}
      {label ? (
        <Text testID="label" numberOfLines={2} style={styles.label}>
          {label}
        </Text>
      ) : null}
      {withSeparator ? <View testID="separator" style={styles.separator} /> : null}
    </View>
  )
}

const useStyles = themedStyles(({typography, color, spacing}) => ({
  item: {flexDirection: 'row', alignItems: 'center', gap: spacing('x2')},
  label: {...typography('body/xs'), flexShrink: 1, color: color('text/active/secondary')},
  separator: {width: 1, height: 20, backgroundColor: color('border/active/secondary')},
}))
