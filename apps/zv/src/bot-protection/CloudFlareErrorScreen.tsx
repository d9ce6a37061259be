/*
 * Shows the error page for a request that Cloudflare blocked, with the ray id, a button that
 * writes to customer care and a button that closes the page. The id comes in through the route
 * parameters, while the block itself is held in `appState`. Leaving the screen clears that state.
 */
import {useEffect} from 'react'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {CUSTOMER_CARE_EMAIL} from '@/core/constants/enquiry'
import {initiateEmail} from '../contact/initiateEmail'
import {useLocale} from '../hooks/useLocale'
import {useStore} from '../hooks/useStore'
import {BlockButton, Image, Spacer, Text, View} from '../kit'
import {CONSUMER_ICONS} from '../kit/icons/font/Icon'
import {ServerErrorImage} from '../kit/images/images'
import {useTheme} from '../kit/styles/theme'
import {NavigationBarLeftButton} from '../navigation/bars/NavigationBarLeftButton'
import type {ScreenProps} from '../navigation/ScreenProps'
import {dynamicStyle} from './dynamicStyle'

/** Bot protection took the app for a bot. The ray id lets customer care find the request. */
export function CloudFlareErrorScreen({navigation, route}: ScreenProps<'CLOURFLARE_ERROR_SCREEN'>) {
  const {t} = useLocale()
  const {appState} = useStore()
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  // The insets pad the container, and the close button takes the top one again as its own offset.
  const {top, bottom} = useSafeAreaInsets()
  // Kept as an object because the translations take it as their parameters: the visible text, the
  // email's subject and its body all show the same id.
  const id = {id: route.params.rayId}

  // The effect does nothing on mount and only returns a cleanup. The block is therefore reset
  // however the screen goes away, by the close button or by a back gesture; a reset in `onPress`
  // alone would miss the latter.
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
        <BlockButton title={t('site_maintenance_contact')} style={styles.button} onPress={contact} />
      </View>
      <NavigationBarLeftButton icon={CONSUMER_ICONS.Cancel} style={[styles.close, {top}]} onPress={() => navigation.pop()} />
    </View>
  )
}
