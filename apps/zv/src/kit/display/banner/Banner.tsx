import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {Icon} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'

/** Says on a page what went wrong. The way out, if there is one, stands beside it. */
export function Banner({title, children}: {title: string; children?: ReactNode}) {
  const {colors} = useTheme()
  return (
    <View role="alert" style={[styles.banner, {backgroundColor: colors.zv_orange_lightest}]}>
      <IconConsumer name={Icon.Error} style={{fontSize: 20, color: colors.zv_orange_dark}} />
      <Text typography="body/xs" style={[styles.title, {color: colors.zv_orange_dark}]}>
        {title}
      </Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 12},
  title: {flex: 1},
})
