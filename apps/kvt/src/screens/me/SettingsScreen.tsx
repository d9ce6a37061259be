import {observer} from 'mobx-react-lite'
import {useEffect, useState, type ReactNode} from 'react'
import {Platform, ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {operatorSettings} from '@/core/config/operatorSettings'
import {Waiting} from '@/core/loading/Waiting'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {appInfo} from '@/platform/app-info'
import {device} from '@/platform/device'
import {logScreen} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {openSitePage} from '@kvt/base/siteAddress'
import {MessageDialog} from '@kvt/kit/MessageDialog'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {usePush} from '@kvt/navigation/usePush'
import {DeveloperRegister} from '@kvt/screens/developer/DeveloperRegister'
import {useUser} from '@kvt/user/useUser'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Settings: {eventSource?: Source} | undefined
  }
}

const {brand, model, system, systemVersion} = device
const phone =
  Platform.OS === 'web'
    ? t('browser')
    : t('device_info_template', {os: system, osVersion: systemVersion, device: `${brand} ${model}`.trim()})

/** The service's terms, what runs where, and the way out of the account. */
export const SettingsScreen = observer(function SettingsScreen({route}: ScreenProps<'Settings'>) {
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  const user = useUser()
  const openDeletion = usePush('DeleteAccount')
  const [isAsked, setAsked] = useState(false)
  const [isLeaving, setLeaving] = useState(false)
  const source = route.params?.eventSource
  useEffect(() => logScreen('settings', source), [source])

  async function logOut() {
    setLeaving(true)
    await user.logOut().catch(() => {})
    setLeaving(false)
  }

  if (isLeaving) return <Waiting />
  return (
    <ScrollView contentContainerStyle={{paddingBottom: bottom + spacing('x6')}}>
      <Header>{t('about')}</Header>
      <Item hasPage onPress={() => openSitePage('about-us')}>
        {t('display_name')}
      </Item>
      <Item hasPage onPress={() => openSitePage('terms-of-service')}>
        {t('terms_of_service')}
      </Item>
      <Item hasPage onPress={() => openSitePage('privacy-policy')}>
        {t('privacy_policy')}
      </Item>

      <DeveloperRegister>
        <Header>{t('device_and_application')}</Header>
        <Item>{phone}</Item>
        <Item>{t('version_build_template', {version: appInfo.version, build: appInfo.buildNumber})}</Item>
      </DeveloperRegister>

      {user.isLoggedIn && (
        <View style={{marginTop: spacing('x6')}}>
          <Item hasPage onPress={() => openDeletion()}>
            {t('delete_account')}
          </Item>
          <Item onPress={() => setAsked(true)}>{t('logout')}</Item>
        </View>
      )}
      <Text typography="caption/xs" color="text/active/secondary" style={{padding: spacing('x4')}}>
        {t('company_name_and_number', {...operatorSettings.companies.my})}
      </Text>
      {isAsked && (
        <MessageDialog
          title={t('logout_confirmation_title')}
          message={t('logout_confirmation_message')}
          cancel={t('cancel')}
          positive={{title: t('logout'), onPress: () => void logOut()}}
          onClose={() => setAsked(false)}
        />
      )}
    </ScrollView>
  )
})

function Header({children}: {children: ReactNode}) {
  const {spacing} = useVandra()
  return (
    <Text
      role="heading"
      aria-level={2}
      typography="label/s"
      color="text/active/secondary"
      style={{padding: spacing('x4'), paddingBottom: spacing('x2'), paddingTop: spacing('x6')}}
    >
      {children}
    </Text>
  )
}

interface ItemProps {
  /** There is a page to read or to fill in. */
  hasPage?: boolean
  onPress?: () => void
  children: ReactNode
}

/** Something to press, or else a fact. */
function Item({hasPage, onPress, children}: ItemProps) {
  const {spacing} = useVandra()
  const row = [styles.item, {paddingVertical: spacing('x3'), paddingHorizontal: spacing('x4')}]
  return (
    <>
      {onPress ? (
        <Surface.Pressable role="button" backgroundColor={surfaceBackground} style={row} onPress={onPress}>
          <Text typography="body/s">{children}</Text>
          {hasPage && <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />}
        </Surface.Pressable>
      ) : (
        <Text typography="body/s" color="text/active/secondary" style={row}>
          {children}
        </Text>
      )}
      <Divider />
    </>
  )
}

const styles = StyleSheet.create({item: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'}})
