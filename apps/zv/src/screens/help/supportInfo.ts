/*
 * Builds the plain text that a user can copy for support, one fact to a line. The labels are fixed
 * in English and don't pass through translation. The line with the user's id is left out for
 * guests.
 */
import {COUNTRY_NAME} from '@/core/config/markets'
import {appInfo} from '@/platform/app-info'
import {device} from '@/platform/device'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'

/**
 * Has to cover each language that the account model can hold, as it is indexed by that without a
 * fallback.
 */
const languageNames = {en: 'English', th: 'Thai'}

/** What those who help have to know, in their language. */
export const supportInfo = ({isLoggedIn, user, country, language}: Pick<AuthViewModel, 'isLoggedIn' | 'user' | 'country' | 'language'>) =>
  [
    `Logged-in: ${isLoggedIn ? 'yes' : 'no'}`,
    ...(isLoggedIn ? [`User: ${user?.id}`] : []),
    `Device: (${device.model})`,
    `OS Version: ${device.systemVersion}`,
    `Region: ${COUNTRY_NAME[country]}, ${languageNames[language]}`,
    `App version: ${appInfo.version}`,
  ].join('\n')
