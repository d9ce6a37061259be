import {useFocusEffect} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback, useEffect} from 'react'
import {type ImageStyle, Platform, ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {DeeplinkAppStore} from '@/core/app-store/DeeplinkAppStore'
import {mailLink} from '@/core/enquiry/contactLinks'
import {CUSTOMER_CARE_EMAIL} from '@/core/enquiry/operatorContacts'
import {useReconnected} from '@/core/loading/useReconnected'
import {PageHeading} from '@/core/navigation/PageHeading'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {EmailEnvelopeFill} from '@/design-system/icons/EmailEnvelopeFill'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {PercentSalesOutline} from '@/design-system/icons/PercentSalesOutline'
import {Settings6SliderThreeOutline} from '@/design-system/icons/Settings6SliderThreeOutline'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {appInfo} from '@/platform/app-info'
import {device} from '@/platform/device'
import {linking} from '@/platform/linking'
import {RefreshControl} from '@/platform/refresh-control'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import type {Action, EventName, Target} from '@kvt/analytics/vocabulary'
import {Image} from '@kvt/kit/Image'
import {messages} from '@kvt/kit/messages'
import {usePush} from '@kvt/navigation/usePush'
import {useSignIn} from '@kvt/user/useSignIn'
import {useUser} from '@kvt/user/useUser'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Me: undefined
  }
}

const AVATAR = 56

const tell = (action: Action, target?: Target, name: EventName = 'navigation') =>
  logEvent(name, {category: 'user', action, target, source: 'me'})

/** Below room for what somebody has to say stands what we would ask them for. */
function writeToUs() {
  const {brand, model, system, systemVersion} = device
  const facts = [
    ...(brand ? [`Device Brand: ${brand}`] : []),
    `Model: ${model}`,
    `OS Version: ${`${system} ${systemVersion}`.trim()}`,
    `App Version: ${appInfo.version}`,
    `Build No.: ${appInfo.buildNumber}`,
  ]
  const body = `${'\n'.repeat(6)}${facts.join('\n')}`
  linking
    .openURL(mailLink(CUSTOMER_CARE_EMAIL, {subject: t('feedback_subject', {os: Platform.OS}), body}))
    .catch(() => messages.show(t('feedback_by_hand'), t('feedback_address', {address: CUSTOMER_CARE_EMAIL})))
}

/** The account, and what belongs to no search. */
export const MeScreen = observer(function MeScreen() {
  const {top} = useSafeAreaInsets()
  const {spacing} = useVandra()
  const user = useUser()
  const openMortgage = usePush('Mortgage')
  const openSettings = usePush('Settings')
  const store = new DeeplinkAppStore({platform: Platform})
  useEffect(() => logScreen('account', 'meAccount'), [])
  // Whoever opened the app without a connection is greeted by name as soon as there is one.
  const know = useCallback(() => void user.whenKnown().catch(() => {}), [user])
  useFocusEffect(know)
  useReconnected(Boolean(user.loading.failure), know)
  return (
    <ScrollView
      contentContainerStyle={{paddingTop: top, paddingBottom: spacing('x6')}}
      refreshControl={
        user.isLoggedIn ? <RefreshControl refreshing={user.accountLoading} onRefresh={() => void user.refreshAccount()} /> : undefined
      }
    >
      <PageHeading>{t('me')}</PageHeading>
      <Header />
      <Row
        icon={PercentSalesOutline}
        title={t('mortgage_calculator')}
        description={t('mortgage_description')}
        onPress={() => {
          tell('mortgageCalculator', undefined, 'show_mortgage')
          openMortgage({eventSource: 'meMortgageCalculator'})
        }}
      />
      {CUSTOMER_CARE_EMAIL ? (
        <Row
          icon={EmailEnvelopeFill}
          title={t('help_and_feedback')}
          description={t('help_and_feedback_description')}
          onPress={() => {
            tell('helpAndFeedback', 'email')
            writeToUs()
          }}
        />
      ) : null}
      {store.hasPage && (
        <Row
          icon={StarFavoriteAwardFill}
          title={t('rate_us')}
          description={t('rate_us_description')}
          onPress={() => {
            tell('rateUs', 'appStore')
            void store.link()
          }}
        />
      )}
      <Row
        icon={Settings6SliderThreeOutline}
        title={t('settings')}
        description={t('settings_description')}
        onPress={() => {
          tell('settings')
          openSettings({eventSource: 'meSettings'})
        }}
      />
    </ScrollView>
  )
})

const Header = observer(function Header() {
  const {account, isLoggedIn} = useUser()
  const signIn = useSignIn()
  const openProfile = usePush('Profile')
  const {spacing} = useVandra()
  const name = account?.displayName

  function onPress() {
    if (isLoggedIn) {
      tell('editProfile')
      return openProfile()
    }
    logEvent('navigation', {category: 'navigation', action: 'loginOrSignUp', source: 'me', target: 'meLogin'})
    void signIn()
  }
  return (
    <Surface.Pressable
      role="button"
      backgroundColor={surfaceBackground}
      style={[styles.row, {gap: spacing('x4'), padding: spacing('x4'), paddingBottom: spacing('x6')}]}
      onPress={onPress}
    >
      {isLoggedIn && <Avatar picture={account?.avatarUrl} />}
      <View style={[styles.words, {gap: spacing('x1')}]}>
        <Text typography={isLoggedIn ? 'title/xs' : 'title/s'} numberOfLines={1}>
          {name ? t('welcome_name', {name}) : t('welcome')}
        </Text>
        <Text typography="label/s" color="text/focus/primary">
          {t(isLoggedIn ? 'edit_profile' : 'login_or_sign_up')}
        </Text>
      </View>
    </Surface.Pressable>
  )
})

/** The user's own picture, over one that stands for anybody. */
function Avatar({picture}: {picture?: string | null}) {
  return (
    <Surface backgroundColor="fill/active/secondary" style={styles.avatar}>
      <Icon icon={PeopleUserPersonAvatarOutline} color="text/focus/primary" />
      {picture ? <Image source={picture} contentFit="cover" style={StyleSheet.absoluteFill as ImageStyle} /> : null}
    </Surface>
  )
}

interface RowProps {
  icon: SvgIcon
  title: string
  description: string
  onPress: () => void
}

function Row({icon, title, description, onPress}: RowProps) {
  const {spacing} = useVandra()
  return (
    <Surface.Pressable
      role="button"
      backgroundColor={surfaceBackground}
      style={[styles.row, {gap: spacing('x4'), paddingVertical: spacing('x3'), paddingHorizontal: spacing('x4')}]}
      onPress={onPress}
    >
      <Surface backgroundColor="fill/active/secondary" borderRadius="medium" style={styles.tile}>
        <Icon icon={icon} color="text/focus/primary" />
      </Surface>
      <View style={styles.words}>
        <Text typography="label/s">{title}</Text>
        <Text typography="body/xs" color="text/active/secondary">
          {description}
        </Text>
      </View>
      <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  avatar: {width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, overflow: 'hidden', alignItems: 'center', justifyContent: 'center'},
  tile: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  words: {flex: 1},
})
