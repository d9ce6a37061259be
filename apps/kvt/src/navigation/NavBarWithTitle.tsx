import type {StackHeaderProps} from '@react-navigation/stack'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/constants/layout'
import {failureTexts} from '@/core/result-views/failureTexts'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ArrowLeftOutline} from '@/design-system/icons/ArrowLeftOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

export const NAVIGATION_TITLE_HEIGHT = 52

interface NavBarWithTitleProps extends Pick<StackHeaderProps, 'navigation' | 'options'> {
  title?: string
  style?: StyleProp<ViewStyle>
  onLeftButtonPress?: () => void
}

/** The usual header: a way back, the screen's title, and what the screen adds on the right. */
export function NavBarWithTitle({navigation, options, title, style, onLeftButtonPress}: NavBarWithTitleProps) {
  const {spacing} = useVandra()
  const shown = title ?? options.headerTitle ?? options.title ?? 'Kelmora'
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={[{paddingTop: spacing('x3')}, style]}>
      <View style={[styles.row, {gap: spacing('x4'), paddingHorizontal: spacing('x4'), marginBottom: spacing('x2')}]}>
        {options.headerLeft?.({}) ?? (
          <RoundButton small appearance="light" aria-label={failureTexts().back} onPress={onLeftButtonPress ?? navigation.goBack}>
            <ArrowLeftOutline />
          </RoundButton>
        )}
        <View style={styles.title}>
          {typeof shown === 'string' && shown ? (
            <Text role="heading" numberOfLines={1} typography="label/l" testID="nav-bar-title">
              {shown}
            </Text>
          ) : null}
        </View>
        {options.headerRight && <View style={styles.right}>{options.headerRight({})}</View>}
      </View>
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
