import {operatorSettings} from '@/core/config/operatorSettings'

/** The operator's own numbers by market: digits with the country code; empty where there is none. */
export const ZV_WHATSAPP_BUSINESS_NUMBER = operatorSettings.whatsappBusinessNumbers
/** The number for leads on commercial listings in Singapore. */
export const WDX_WHATSAPP_BUSINESS_NUMBER = operatorSettings.commercialWhatsappBusinessNumber

export const CUSTOMER_CARE_EMAIL = operatorSettings.customerCareEmail
