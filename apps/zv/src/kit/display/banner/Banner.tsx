import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {LiveView} from '@/design-system/internal/Live'
import {Text} from '@/design-system/text/Text'
import {Icon} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'

const looks = {
  orange: {icon: Icon.Error, color: 'zv_orange_dark', backgroundColor: 'zv_orange_lightest'},
  green: {icon: Icon.OkCircledOutlined, color: 'zv_green_dark', backgroundColor: 'zv_green_lightest'},
} as const

interface BannerProps {
  title: ReactNode
  theme?: keyof typeof looks
  id?: string
  children?: ReactNode
}

/** Says on a page what went wrong, or in green what went well. The way out, if there is one, stands beside it. */
export function Banner({title, theme = 'orange', id, children}: BannerProps) {
  const {colors} = useTheme()
  const {icon, ...look} = looks[theme]
  const color = colors[look.color]
  return (
    <LiveView role="alert" style={[styles.banner, {backgroundColor: colors[look.backgroundColor]}]}>
      <IconConsumer name={icon} style={{fontSize: 20, color}} />
      <Text typography="body/xs" style={[styles.title, {color}]} {...injectViewId(id)}>
        {title}
      </Text>
      {children}
    </LiveView>
  )
}

const styles = StyleSheet.create({
  banner: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 12},
  title: {flex: 1},
})
