/*
 * Writes a count as small text on a filled pill, and shortens large counts so that the pill stays
 * narrow.
 */
import {StyleSheet} from 'react-native'
import {Text, type TextProps} from '../text/Text'
import {useVandra} from '../theme/useVandra'

/**
 * The highest count written out in full: 99 reads 99, 100 reads 99+. Zero is shown too, so hiding
 * it is up to the caller.
 */
const MOST = 99

/** A pill with a number, for things unread. */
export function BadgeCount({count, style, ...props}: Omit<TextProps, 'children'> & {count: number}) {
  const {color, borderRadius} = useVandra()
  return (
    <Text
      typography="caption/s"
      color="text/static/primary"
      style={[styles.pill, {backgroundColor: color('fill/active/primary'), borderRadius: borderRadius('small')}, style]}
      {...props}
    >
      {count > MOST ? `${MOST}+` : count}
    </Text>
  )
}

const styles = StyleSheet.create({
  pill: {paddingHorizontal: 4, minWidth: 16, textAlign: 'center', justifyContent: 'center', alignItems: 'center', overflow: 'hidden'},
})
