import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Load} from '@/core/loading/Load'
import {captureException} from '@/core/report/captureException'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {AppleFill} from '@/design-system/icons/AppleFill'
import {FacebookColour} from '@/design-system/icons/FacebookColour'
import {GoogleColour} from '@/design-system/icons/GoogleColour'
import {Text} from '@/design-system/text/Text'
import {type SocialProvider, socialSignIn} from '@/platform/social-sign-in'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {generateAppleRefreshToken} from '@kvt/user/appleTokens'
import type {SignInMethod} from '@kvt/user/Gate'
import {userMembers} from '@kvt/user/useUser'
import {SendFailure} from './SendButton'
import {t} from './texts'

const names = {apple: 'Apple', google: 'Google', facebook: 'Facebook'} as const
const marks = {apple: AppleFill, google: GoogleColour, facebook: FacebookColour}
const services = {apple: 'APPLE', google: 'GOOGLE', facebook: 'FACEBOOK'} as const
const offered = (['apple', 'google', 'facebook'] as const).filter(provider => socialSignIn.providers.includes(provider))

interface SocialLoginProps {
  /** Where the buttons stand, as events name it. */
  source?: Source
  onSignedIn: (method: SignInMethod, hasAccount: boolean) => void
}

/** The ways in that the build has keys for. Who turns back on a provider's page is where they were. */
export const SocialLogin = observer(function SocialLogin({source, onSignedIn}: SocialLoginProps) {
  const {user, authenticator} = useStore(userMembers)
  const navigation = useNavigation()
  const [login] = useState(
    () =>
      new Load(async (provider: SocialProvider) => {
        const proof = await socialSignIn.signIn(provider)
        if (!proof) return
        if (!proof.token) throw new Error('The provider has told nothing')
        if (!(await user.signIn(authenticator.socialLogin(proof.token, services[provider]), navigation.isFocused))) return
        if (proof.code) void generateAppleRefreshToken(proof.code).catch(error => captureException(error))
        const account = await user.whenKnown().catch(() => undefined)
        if (navigation.isFocused()) onSignedIn(provider, !account?.isNewUser)
      }),
  )
  if (!offered.length) return null
  return (
    <View style={styles.buttons}>
      {offered.map(provider => (
        <Button
          key={provider}
          type="secondary"
          disabled={login.isLoading}
          style={styles.button}
          onPress={() => {
            if (source) {
              const target = names[provider]
              logEvent('navigation', {category: 'user', action: 'loginIntent', source, target})
            }
            void login.start(provider)
          }}
        >
          <View style={styles.mark}>
            <Icon icon={marks[provider]} />
          </View>
          <Button.Text numberOfLines={2} style={styles.words}>
            {t('continue_with', {platform: names[provider]})}
          </Button.Text>
        </Button>
      ))}
      <SendFailure failure={login.failure} />
    </View>
  )
})

export const Or = () => (
  <View style={styles.or}>
    <Divider style={styles.line} />
    <Text typography="caption/xs" color="text/active/secondary">
      {t('or')}
    </Text>
    <Divider style={styles.line} />
  </View>
)

const styles = StyleSheet.create({
  buttons: {gap: 12},
  // Large words take two lines beside the mark.
  button: {height: 'auto', minHeight: 48, paddingHorizontal: 44},
  mark: {position: 'absolute', left: 16},
  words: {textAlign: 'center'},
  or: {flexDirection: 'row', alignItems: 'center', gap: 12},
  line: {flex: 1},
})
