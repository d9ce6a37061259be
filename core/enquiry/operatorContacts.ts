import {operatorSettings} from '@/core/config/operatorSettings'
import {buildConfig} from '@/platform/build-config'

/** The operator's own numbers by market: digits with the country code; empty where there is none. */
export const ZV_WHATSAPP_BUSINESS_NUMBER = operatorSettings.whatsappBusinessNumbers
/** The number for leads on commercial listings in Singapore. */
export const WDX_WHATSAPP_BUSINESS_NUMBER = operatorSettings.commercialWhatsappBusinessNumber

/** Whom people write to about a home, who passes it on to the lister; empty where nobody does. */
export const operatorNumberFor = ({isCommercial}: {isCommercial?: boolean}) =>
  isCommercial && buildConfig.BUILD_PROFILE === 'sg' ? WDX_WHATSAPP_BUSINESS_NUMBER : ZV_WHATSAPP_BUSINESS_NUMBER.sg

export const CUSTOMER_CARE_EMAIL = operatorSettings.customerCareEmail
