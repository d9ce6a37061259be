import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {usePageTitle} from '@/core/navigation/usePageTitle'
import {LiveView} from '@/design-system/internal/Live'
import {Spinner} from '@/design-system/spinner/Spinner'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Icon} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {useTheme} from '@zv/kit/styles/theme'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {enquiryTexts} from './texts/enquiryTexts'

const SCREEN_TIME = 1000

export async function loadLeadOtpSuccessScreen() {
  await enquiryTexts.load()
  return LeadOtpSuccessScreen
}

/** Tells who has signed in to reach an agent that it goes on. Leaving it sooner only brings that forward. */
function LeadOtpSuccessScreen({route: {params}, navigation}: ScreenProps<'LEAD_OTP_SUCCESS_SCREEN'>) {
  const {leadType, handlers} = params
  const {t} = useLocale()
  const {colors} = useTheme()
  usePageTitle(t('otp_success_all_set'))

  useEffect(() => {
    const timer = setTimeout(() => navigation.goBack(), SCREEN_TIME)
    const unsubscribe = navigation.addListener('beforeRemove', () => {
      clearTimeout(timer)
      // Once the page has closed.
      queueMicrotask(() => handlers?.onSuccessLogin?.('otp'))
    })
    return () => {
      clearTimeout(timer)
      unsubscribe()
    }
  }, [navigation, handlers])

  return (
    <LiveView role="status" style={[styles.page, {backgroundColor: colors.zv_white}]}>
      <View style={styles.heading}>
        <IconConsumer name={Icon.OkCircled} style={[styles.mark, {color: colors.zv_green_dark}]} />
        <Text role="heading" typography="title/s">
          {t('otp_success_all_set')}
        </Text>
      </View>
      <Text typography="body/m" color="text/active/secondary" style={styles.message}>
        {t(
          leadType === LeadType.Call
            ? 'lead_success_phone'
            : leadType === LeadType.WhatsApp
              ? 'lead_success_whatsapp'
              : 'lead_success_email',
        )}
      </Text>
      <Spinner />
    </LiveView>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 8},
  mark: {fontSize: 24},
  message: {textAlign: 'center'},
})
