import {Platform} from 'react-native'
import {buildConfig} from '.'

/** Each kind of phone has its own, for a key may be tied to one kind of app. */
export const mapsKey = Platform.OS === 'ios' ? buildConfig.GOOGLE_MAPS_API_IOS : buildConfig.GOOGLE_MAPS_API_ANDROID
