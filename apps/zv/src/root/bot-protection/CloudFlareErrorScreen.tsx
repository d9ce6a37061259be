import {useEffect} from 'react'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {CUSTOMER_CARE_EMAIL} from '@/core/constants/enquiry'
import {Button} from '@/design-system/button/Button'
import {initiateEmail} from '@zv/home-actions/contact/initiateEmail'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Image} from '@zv/kit/basics/image/Image'
import {Spacer} from '@zv/kit/basics/spacer/Spacer'
import {Text} from '@zv/kit/basics/text/Text'
import {View} from '@zv/kit/basics/view/View'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import {ServerErrorImage} from '@zv/kit/images/images'
import {useTheme} from '@zv/kit/styles/theme'
import {NavigationBarLeftButton} from '@zv/navigation/bars/NavigationBarLeftButton'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {dynamicStyle} from './dynamicStyle'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    CLOURFLARE_ERROR_SCREEN: {rayId?: string}
  }
}

/** Bot protection took the app for a bot. The ray id lets customer care find the request. */
export function CloudFlareErrorScreen({navigation, route}: ScreenProps<'CLOURFLARE_ERROR_SCREEN'>) {
  const {t} = useLocale()
  const {appState} = useStore()
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const {top, bottom} = useSafeAreaInsets()
  const id = {id: route.params.rayId}

  useEffect(() => () => appState.resetCloudFlareError(), [appState])

  const contact = () => initiateEmail(CUSTOMER_CARE_EMAIL, t('cloudflare_email_subject', id), t('cloudflare_email_body', id))

  return (
    <View style={[styles.container, {paddingTop: top, paddingBottom: bottom}]}>
      <View style={styles.content}>
        <Image source={ServerErrorImage} contentFit="contain" style={styles.picture} />
        <Spacer height={32} />
        <Text type={Text.types.Title1} style={styles.text}>
          {t('common_error_title')}
        </Text>
        <Spacer height={16} />
        <Text style={styles.text}>{t('error_cloudflare')}</Text>
        <Spacer height={16} />
        <Text style={styles.text} selectable>
          {t('error_ray_id', id)}
        </Text>
        <Spacer height={32} />
        <Button style={styles.button} onPress={contact}>
          <Button.Text>{t('site_maintenance_contact')}</Button.Text>
        </Button>
      </View>
      <NavigationBarLeftButton icon={CONSUMER_ICONS.Cancel} style={[styles.close, {top}]} onPress={() => navigation.pop()} />
    </View>
  )
}
