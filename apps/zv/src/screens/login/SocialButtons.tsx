/*
 * Draws a divider and one button for each provider that socialSignIn lists, and hands a press to
 * login.start. A table in the component gives each provider its title, mark and test id. While a
 * sign-in is loading, or the page sets disabled, none of the buttons can be pressed, so a second
 * one cannot start on top of the first.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Button} from '@/design-system/button/Button'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {type SocialProvider, socialSignIn} from '@/platform/social-sign-in'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Image} from '@zv/kit/basics/image/Image'
import {DividerWithText} from '@zv/kit/display/dividers/DividerWithText'
import {Icon} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {GoogleIcon} from '@zv/kit/images/images'
import {useTheme} from '@zv/kit/styles/theme'
import type {useSocialLogin} from './useSocialLogin'

interface SocialButtonsProps {
  /**
   * The parent calls the hook and passes the result in, so both see the same loading state.
   */
  login: ReturnType<typeof useSocialLogin>
  /** The page is about to go on in another way. */
  disabled: boolean
}

/** The other ways in, as far as the build has keys for them. */
export const SocialButtons = observer(function SocialButtons({login, disabled}: SocialButtonsProps) {
  const {t} = useLocale()
  const {colors} = useTheme()
  // With large text the mark joins the row beside the title, as a mark laid over the button could
  // cover the wider words.
  const hasLargeText = useHasLargeText()
  const {continueFacebookBtn, continueGoogleBtn} = useAutomationTest().loginScreen
  // Built on each render because two of the marks take their colour from the theme.
  const looks = {
    facebook: {
      title: 'continue_with_facebook',
      mark: <IconConsumer name={Icon.FacebookFilled} style={[styles.glyph, {color: colors.zv_facebook}]} />,
      id: continueFacebookBtn,
    },
    google: {title: 'continue_with_google', mark: <Image source={GoogleIcon} style={styles.picture} />, id: continueGoogleBtn},
    apple: {
      title: 'continue_with_apple',
      mark: <IconConsumer name={Icon.Apple} style={[styles.glyph, {color: colors.zv_black}]} />,
      id: undefined,
    },
  } as const
  // Without providers the divider would stand alone. The return comes after the hooks, which must
  // run in the same order on every render.
  if (!socialSignIn.providers.length) return null
  return (
    <View style={styles.buttons}>
      <DividerWithText text={t('or')} />
      {socialSignIn.providers.map((provider: SocialProvider) => (
        <Button
          key={provider}
          type="secondary"
          disabled={disabled || login.isLoading}
          onPress={() => login.start(provider)}
          {...injectViewId(looks[provider].id)}
        >
          <View style={hasLargeText ? null : styles.mark}>{looks[provider].mark}</View>
          <Button.Text>{t(looks[provider].title)}</Button.Text>
        </Button>
      ))}
    </View>
  )
})

/**
 * Positioned absolutely, the mark takes no room and does not push the title aside.
 */
const styles = StyleSheet.create({
  buttons: {gap: 12},
  mark: {position: 'absolute', left: 20},
  glyph: {fontSize: 22},
  picture: {width: 22, height: 22},
})
