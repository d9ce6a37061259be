/*
 * Shows the logo glyph in front of a heading, on one row.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {useTheme} from '@zv/kit/styles/theme'

/**
 * The id goes to the glyph and not to the heading, so a lookup by id finds the logo.
 */
export function NavigationBarTitleWithLogo({title, id}: {title: string; id?: string}) {
  const {colors} = useTheme()
  return (
    <View style={styles.row}>
      <View style={styles.logo}>
        <IconConsumer id={id} name={CONSUMER_ICONS.Logo} size={28} color={colors.zv_brand_primary} />
      </View>
      <Text role="heading" typography="label/l">
        {title}
      </Text>
    </View>
  )
}

/**
 * The 28 glyph sits centred in a 40 square, which leaves 6 around it.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  logo: {width: 40, height: 40, marginRight: 8, alignItems: 'center', justifyContent: 'center'},
})
