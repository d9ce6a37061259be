/*
 * Draws the page that greets newcomers, with three ways on: skipping, email and social login. They
 * all end in `closePage`, and so does a login that takes place on another page while this one is
 * open. Opening it writes to storage that it has been shown. `isWelcomed` is set later by
 * `useWelcome`, when the home page has the focus again.
 */
import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/navigation/barSizes'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {socialSignIn} from '@/platform/social-sign-in'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {textsFrom} from '@kvt/base/texts'
import {City} from '@kvt/kit/City'
import {closePage} from '@kvt/navigation/closePage'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {Or, SocialLogin} from '@kvt/screens/sign-in/SocialLogin'
import {Terms} from '@kvt/screens/sign-in/Terms'
import {useSignIn} from '@kvt/user/useSignIn'
import {useUser} from '@kvt/user/useUser'
import {welcomeMembers} from './FirstSteps'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Welcome: undefined
  }
}

const t = textsFrom({
  skip: 'Skip',
  welcome_to: 'Welcome to Kelmora',
  welcome_subtitle: 'Homes across Malaysia. Log in, and the ones you like are there on every phone.',
  continue_with_email: 'Continue with email',
})

/** The first page of all. Nobody has to sign in. */
export const WelcomeScreen = observer(function WelcomeScreen({navigation, route}: ScreenProps<'Welcome'>) {
  const {firstSteps} = useStore(welcomeMembers)
  const {isLoggedIn} = useUser()
  const {spacing, color} = useVandra()
  const {top} = useSafeAreaInsets()
  const signIn = useSignIn()
  // `showWelcome` writes to storage and leaves `isWelcomed` as it is. The running app therefore
  // still counts the page as open, while the next start reads true and doesn't lead here.
  useEffect(() => {
    logScreen('welcome', 'wp')
    firstSteps.showWelcome()
  }, [firstSteps])
  // Also runs on mount, so somebody who is already logged in doesn't stay here. A sign-in begun on
  // this page can reach `closePage` both from here and through `leave`, with the same route.
  useEffect(() => {
    // Who has come by a link logs in on a page above, and would be asked to on the way back.
    if (isLoggedIn) closePage({navigation, route})
  }, [isLoggedIn, navigation, route])

  const leave = () => closePage({navigation, route})
  function skip() {
    logEvent('navigation', {category: 'navigation', action: 'skipLoginOrSignUp', source: 'wp', target: 'hp'})
    leave()
  }
  // The event is logged before the outcome is known, so it counts attempts and not logins. If
  // `signIn` answers with nothing or false, the page stays open and the other ways remain.
  async function continueWithEmail() {
    logEvent('navigation', {category: 'navigation', action: 'loginOrSignUp', source: 'wp', target: 'meLogin'})
    if (await signIn()) leave()
  }
  // `Or` needs at least one social provider, while `SocialLogin` is rendered in either case.
  return (
    <ScrollView bounces={false} style={{backgroundColor: color('fill/neutral/secondary')}} contentContainerStyle={styles.page}>
      <City style={{paddingTop: headerTop(top)}}>
        <PlatformPressable role="button" hitSlop={8} style={styles.skip} onPress={skip}>
          <Text typography="label/m" color="text/focus/primary">
            {t('skip')}
          </Text>
        </PlatformPressable>
      </City>
      <View style={[styles.content, {gap: spacing('x5'), padding: spacing('x5')}]}>
        <View style={{gap: spacing('x2')}}>
          <Text role="heading" typography="title/m">
            {t('welcome_to')}
          </Text>
          <Text color="text/active/secondary">{t('welcome_subtitle')}</Text>
        </View>
        <Button onPress={() => void continueWithEmail()}>
          <Button.Text>{t('continue_with_email')}</Button.Text>
        </Button>
        {socialSignIn.providers.length > 0 && <Or />}
        <SocialLogin source="wp" onSignedIn={leave} />
      </View>
      <Terms />
    </ScrollView>
  )
})

/**
 * `flexGrow` lets the page fill a tall screen and still grow beyond a low one, where it scrolls; a
 * fixed height would cut it off.
 */
const styles = StyleSheet.create({
  page: {flexGrow: 1},
  skip: {alignSelf: 'flex-end', padding: 16},
  content: {flexGrow: 1, justifyContent: 'center'},
})
