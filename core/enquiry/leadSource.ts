import {Platform} from 'react-native'

const isIos = Platform.OS === 'ios'

/** The app that a lead comes from, as the services book it. */
export const leadSource = {
  actionFrom: isIos ? 'IOS' : 'ANDROID',
  leadSourcePlatform: isIos ? 'ZV_IOS' : 'ZV_ANDROID',
} as const
