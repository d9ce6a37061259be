/*
 * Draws a screen's header from the navigator's header props and from props of its own, which win
 * for the title. A headerLeft or headerRight in the options takes its side of the row; without a
 * headerLeft, the left side is a button chosen by name from a table. The title is plain or
 * animated depending on the subtitle, and the whole bar can fade along with its card. It also
 * passes its own title on as the page's title.
 */
import type {ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {injectGroupId} from '@/core/automation/injectViewId'
import {usePageTitle} from '@/core/navigation/usePageTitle'
import {Divider} from '@/design-system/divider/Divider'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {buildConfig} from '@/platform/build-config'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import {NAVIGATION_CHILD_HEIGHT, NAVIGATION_TITLE_HEIGHT_NEW_DESIGN} from '@zv/kit/styles/shared'
import {useTheme} from '@zv/kit/styles/theme'
import {barStyles} from './barStyles'
import {FadingView} from './FadingView'
import {NavigationBarLeftButton} from './NavigationBarLeftButton'
import {NavigationBarTitle} from './NavigationBarTitle'
import {NavigationBarTitleAnimated} from './NavigationBarTitleAnimated'
import type {HeaderIds, HeaderProps} from './types'

/**
 * A null frame leaves the glyph bare, without backdrop or shadow. Where black is false, the glyph
 * keeps the colour that follows from the bar's theme. Each frame has to be a key of barStyles, as
 * it is looked up there by name.
 */
const BUTTONS = {
  back: {icon: CONSUMER_ICONS.BackV2, frame: 'backFrame', black: true},
  cancel: {icon: CONSUMER_ICONS.CrossedLargeV2, frame: 'backFrame', black: true},
  cancelPrimary: {icon: CONSUMER_ICONS.CrossedLargeV2, frame: null, black: false},
  cancelOutlined: {icon: CONSUMER_ICONS.CrossedLargeV2, frame: 'cancelFrame', black: true},
} as const

/** Where no status bar keeps the title off the edge. */
const EVEN_PADDING = {paddingVertical: 8}

export interface NavigationBarWithTitleProps extends HeaderProps {
  leftButtonType?: keyof typeof BUTTONS
  /** Called instead of going back. */
  onLeftButtonPress?: () => void
  /**
   * Turn off where something above the bar already keeps clear of the status bar.
   */
  isTopInsetsEnabled?: boolean
  /** Fades in as its screen arrives, and out as the next one covers it. */
  withAnimation?: boolean
  /**
   * Takes effect only together with a subtitle; without one the plain title is drawn.
   */
  withTitleAnimation?: boolean
  withShadow?: boolean
  /**
   * Concerns framed buttons only: cancelPrimary has no frame and so no shadow.
   */
  withIconShadow?: boolean
  withDivider?: boolean
  title?: string
  subtitle?: string
  /**
   * Read by the animated title only, so it needs withTitleAnimation.
   */
  hideSubtitle?: boolean
  textColor?: ColorToken
  theme?: string
  /**
   * The right id marks the group around headerRight, not a single button.
   */
  id?: HeaderIds
  style?: StyleProp<ViewStyle>
  /** A second row. */
  children?: ReactNode
}

/** The header of most screens. */
export function NavigationBarWithTitle({
  navigation,
  options,
  progress,
  leftButtonType,
  onLeftButtonPress,
  isTopInsetsEnabled = true,
  withAnimation,
  withTitleAnimation = false,
  withShadow,
  withIconShadow = true,
  withDivider = false,
  title: ownTitle,
  subtitle,
  hideSubtitle = false,
  textColor,
  theme = 'WHITE',
  id,
  style,
  children,
}: NavigationBarWithTitleProps) {
  const styles = useTheme().getCurrentThemeStyle(barStyles)
  const insets = useSafeAreaInsets()
  // An empty string counts as a title here, since ?? passes over null and undefined only.
  const title = ownTitle ?? options.title ?? buildConfig.APP_NAME
  // Only the title given as a prop is passed on, not one from the options or the app's name.
  // "Bedok" with the subtitle "Sale" becomes "Bedok · Sale"; filter drops a missing subtitle, so
  // no separator is left hanging.
  usePageTitle(ownTitle && [ownTitle, subtitle].filter(Boolean).join(' · '))
  // A 0, whether from the switch or from a device without an inset, also selects the even padding
  // below.
  const paddingTop = isTopInsetsEnabled ? insets.top : 0
  // Phones keep its texts within that, browsers don't.
  const minHeight = NAVIGATION_TITLE_HEIGHT_NEW_DESIGN + paddingTop + (children ? NAVIGATION_CHILD_HEIGHT : 0)
  // Anything but WHITE is drawn as a dark bar.
  const isLight = theme === 'WHITE'
  // Undefined without a leftButtonType; the left side then stays empty unless the options bring a
  // headerLeft.
  const button = leftButtonType && BUTTONS[leftButtonType]

  // The key follows withShadow, so React mounts the bar anew when that changes, and children lose
  // their local state. Progress is withheld unless withAnimation is set, which leaves the native
  // view without an opacity of its own.
  return (
    <FadingView
      key={String(withShadow)}
      progress={withAnimation ? progress : undefined}
      style={[
        {minHeight, ...(paddingTop ? {paddingTop, paddingBottom: 16} : EVEN_PADDING)},
        withShadow && styles.shadow,
        isLight ? styles.light : styles.dark,
        style,
      ]}
    >
      <View style={[styles.row, styles.titleRow]}>
        {options.headerLeft
          ? options.headerLeft({})
          : button && (
              <NavigationBarLeftButton
                id={id?.leftButtonId}
                icon={button.icon}
                iconStyle={button.black && styles.blackGlyph}
                theme={isLight ? 'PRIMARY' : 'WHITE'}
                style={button.frame && [withIconShadow && styles.shadow, styles[button.frame]]}
                onPress={onLeftButtonPress ?? (() => navigation?.goBack())}
              />
            )}
        <View style={styles.title}>
          {withTitleAnimation && subtitle ? (
            <NavigationBarTitleAnimated
              title={title}
              subtitle={subtitle}
              hideSubtitle={hideSubtitle}
              textColor={textColor}
              id={id?.titleId}
            />
          ) : (
            <NavigationBarTitle title={title} subtitle={subtitle} textColor={textColor} id={id?.titleId} />
          )}
        </View>
        {options.headerRight && (
          <View style={styles.right} {...injectGroupId(id?.rightButtonId)}>
            {options.headerRight({})}
          </View>
        )}
      </View>
      {withDivider && <Divider />}
      {children}
    </FadingView>
  )
}
