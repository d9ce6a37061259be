/*
 * Draws a bar with an optional left button, one of three titles and a right side, and puts
 * children below that row. It pads itself for the status bar unless the caller's style brings its
 * own numbers. The navigation comes from context, so the bar has to be rendered inside a
 * navigator's tree. What stands on the right comes from the screen's options first, and from the
 * props only when the options have nothing.
 */
import {useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {buildConfig} from '@/platform/build-config'
import {CONSUMER_ICONS, type GlyphName} from '@zv/kit/icons/font/Icon'
import {useTheme} from '@zv/kit/styles/theme'
import {barStyles, MIN_PADDING_TOP} from './barStyles'
import {NavigationBarLeftButton} from './NavigationBarLeftButton'
import {NavigationBarLogo} from './NavigationBarLogo'
import {NavigationBarRightButton} from './NavigationBarRightButton'
import {NavigationBarTitle} from './NavigationBarTitle'
import {NavigationBarTitleWithLogo} from './NavigationBarTitleWithLogo'
import type {HeaderIds, HeaderProps} from './types'

interface NavigationBarProps extends Pick<HeaderProps, 'options'> {
  /**
   * WHITE and TRANSPARENT are told apart; a different string gets the dark look.
   */
  theme?: string
  /**
   * Only 'title' reads options.title; 'titleWithLogo' has a fixed text.
   */
  titleType?: 'logo' | 'title' | 'titleWithLogo'
  leftButtonType?: 'back' | 'cancelOutlined'
  /** Called instead of going back. */
  onLeftButtonPress?: () => void
  /**
   * Left out, the button falls back to its own default glyph.
   */
  rightButtonIcon?: GlyphName
  onRightButtonPress?: () => void
  /**
   * Holds back the default button only: a headerRight in the options shows regardless.
   */
  hideRightButton?: boolean
  withShadow?: boolean
  id?: HeaderIds
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The header of the tabs. */
export function NavigationBar({
  options,
  theme = 'WHITE',
  titleType = 'titleWithLogo',
  leftButtonType,
  onLeftButtonPress,
  rightButtonIcon,
  onRightButtonPress,
  hideRightButton = false,
  withShadow = true,
  id,
  style,
  children,
}: NavigationBarProps) {
  const styles = useTheme().getCurrentThemeStyle(barStyles)
  const insets = useSafeAreaInsets()
  const navigation = useNavigation()
  // The style may be a nested array, so it is flattened before its paddings can be read.
  // Flattening no style gives undefined, hence the empty object.
  const {paddingTop, paddingBottom} = StyleSheet.flatten(style) ?? {}
  // A number from the caller replaces the computed padding and is not added to it. With an inset
  // of 47 and no style, the top gets the larger of 47 and MIN_PADDING_TOP; with {paddingTop: 0} it
  // gets 0, which is why the test is for a number and not for truth.
  const padding = {
    paddingTop: typeof paddingTop === 'number' ? paddingTop : Math.max(insets.top, MIN_PADDING_TOP),
    paddingBottom: typeof paddingBottom === 'number' ? paddingBottom : 12,
  }
  // Going back from the first screen has no target, so the press then does nothing.
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack()
  }

  // Later entries win: the caller's style can override padding, shadow and background alike.
  return (
    <View
      style={[
        padding,
        withShadow && styles.shadow,
        theme === 'WHITE' ? styles.light : theme === 'TRANSPARENT' ? {backgroundColor: 'transparent'} : styles.dark,
        style,
      ]}
    >
      <View style={styles.row}>
        {leftButtonType === 'back' && (
          <NavigationBarLeftButton
            id={id?.leftButtonId}
            icon={CONSUMER_ICONS.BackV2}
            style={{marginRight: 8}}
            onPress={onLeftButtonPress ?? goBack}
          />
        )}
        {leftButtonType === 'cancelOutlined' && (
          <NavigationBarLeftButton
            id={id?.leftButtonId}
            icon={CONSUMER_ICONS.CrossedLargeV2}
            iconStyle={styles.blackGlyph}
            style={[styles.shadow, styles.cancelFrame, {marginRight: 16}]}
            onPress={onLeftButtonPress ?? goBack}
          />
        )}
        <View style={styles.title}>
          {titleType === 'logo' ? (
            <NavigationBarLogo id={id?.titleId} alignment="flex-start" />
          ) : titleType === 'title' ? (
            <NavigationBarTitle id={id?.titleId} title={options.title ?? buildConfig.APP_NAME} />
          ) : (
            <NavigationBarTitleWithLogo id={id?.titleId} title="Home" />
          )}
        </View>
        <View style={styles.right}>
          {options.headerRight
            ? options.headerRight({})
            : !hideRightButton && <NavigationBarRightButton id={id?.rightButtonId} icon={rightButtonIcon} onPress={onRightButtonPress} />}
        </View>
      </View>
      {children}
    </View>
  )
}
