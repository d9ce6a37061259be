import type {StackHeaderProps} from '@react-navigation/stack'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/constants/layout'
import {failureTexts} from '@/core/result-views/failureTexts'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Divider} from '@/design-system/divider/Divider'
import {ArrowLeftOutline} from '@/design-system/icons/ArrowLeftOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text, type TextProps} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'

export const NAVIGATION_TITLE_HEIGHT = 52

interface NavBarTitleProps extends Omit<TextProps, 'children'> {
  title: string
  subtitle?: string
  textColor?: ColorToken
}

export function NavBarTitle({title, subtitle, textColor = 'text/active/primary', ...text}: NavBarTitleProps) {
  const {spacing} = useVandra()
  return (
    <View style={styles.title}>
      <Text role="heading" numberOfLines={1} typography="label/l" color={textColor} {...text}>
        {title}
      </Text>
      {subtitle ? (
        <Text numberOfLines={1} typography="caption/xs" color={textColor} style={{marginTop: spacing('x1')}}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  )
}

interface NavBarWithTitleProps extends Pick<StackHeaderProps, 'navigation' | 'options'> {
  title?: string
  subtitle?: string
  textColor?: ColorToken
  withShadow?: boolean
  withDivider?: boolean
  style?: StyleProp<ViewStyle>
  onLeftButtonPress?: () => void
}

/** The usual header: a way back, the screen's title, and what the screen adds on the right. */
export function NavBarWithTitle({navigation, options, withShadow, withDivider, style, onLeftButtonPress, ...own}: NavBarWithTitleProps) {
  const {spacing} = useVandra()
  const {title = options.headerTitle ?? options.title ?? 'Kelmora', subtitle, textColor} = own
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      elevation={withShadow ? 'soft/down/small' : undefined}
      style={[{paddingTop: spacing('x3')}, style]}
    >
      <View style={[styles.row, {gap: spacing('x4'), paddingHorizontal: spacing('x4'), marginBottom: spacing('x2')}]}>
        {options.headerLeft?.({}) ?? (
          <RoundButton small appearance="light" aria-label={failureTexts().back} onPress={onLeftButtonPress ?? navigation.goBack}>
            <ArrowLeftOutline />
          </RoundButton>
        )}
        {typeof title === 'string' && title ? (
          <NavBarTitle testID="nav-bar-title" title={title} subtitle={subtitle} textColor={textColor} />
        ) : (
          <View style={styles.title} />
        )}
        {options.headerRight && <View style={styles.right}>{options.headerRight({})}</View>}
      </View>
      {withDivider && <Divider />}
    </Surface>
  )
}

/** It as a stack's `header`, below the phone's status bar. */
export function StackHeader(props: StackHeaderProps) {
  const {top} = useSafeAreaInsets()
  const {spacing} = useVandra()
  return <NavBarWithTitle {...props} style={{paddingTop: headerTop(top) + spacing('x2')}} />
}

const styles = StyleSheet.create({
  row: {height: NAVIGATION_TITLE_HEIGHT, flexDirection: 'row', alignItems: 'center'},
  title: {flex: 1, justifyContent: 'center'},
  right: {minWidth: 56, alignItems: 'flex-end'},
})
