import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {CUSTOMER_CARE_EMAIL} from '@/core/enquiry/operatorContacts'
import {headerTop} from '@/core/navigation/barSizes'
import {usePageTitle} from '@/core/navigation/usePageTitle'
import {Button} from '@/design-system/button/Button'
import {RoundButton} from '@/design-system/button/RoundButton'
import {CrossedSmallDeleteRemoveFill} from '@/design-system/icons/CrossedSmallDeleteRemoveFill'
import {Text} from '@/design-system/text/Text'
import {initiateEmail} from '@zv/actions/contact/initiateEmail'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {EmptyPage} from '@zv/kit/display/empty-state/EmptyPage'
import {ServerErrorImage} from '@zv/kit/images/images'
import type {ScreenProps} from '@zv/navigation/ScreenProps'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    CLOURFLARE_ERROR_SCREEN: {rayId?: string}
  }
}

/** Bot protection took the app for a bot. The ray id lets customer care find the request. */
export function CloudFlareErrorScreen({navigation, route}: ScreenProps<'CLOURFLARE_ERROR_SCREEN'>) {
  const {t} = useLocale()
  const {appState} = useStore()
  usePageTitle(t('common_error_title'))
  const {top} = useSafeAreaInsets()
  const id = {id: route.params.rayId}

  useEffect(() => () => appState.resetCloudFlareError(), [appState])

  const contact = () => initiateEmail(CUSTOMER_CARE_EMAIL, t('cloudflare_email_subject', id), t('cloudflare_email_body', id))

  return (
    <View style={styles.page}>
      <EmptyPage imageSource={ServerErrorImage} title={t('common_error_title')} body={t('error_cloudflare')}>
        <Text typography="body/xs" selectable style={styles.id}>
          {t('error_ray_id', id)}
        </Text>
        {CUSTOMER_CARE_EMAIL ? (
          <Button onPress={contact}>
            <Button.Text>{t('site_maintenance_contact')}</Button.Text>
          </Button>
        ) : null}
      </EmptyPage>
      <RoundButton
        small
        appearance="light"
        aria-label={t('close')}
        style={[styles.close, {top: headerTop(top) + 14}]}
        onPress={() => navigation.pop()}
      >
        <CrossedSmallDeleteRemoveFill />
      </RoundButton>
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}, id: {textAlign: 'center'}, close: {position: 'absolute', start: 16}})
