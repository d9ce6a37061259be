import Constants from 'expo-constants'
import type {BuildConfig} from './buildConfigs'

export type {BuildConfig} from './buildConfigs'

export const buildConfig = Constants.expoConfig?.extra?.build as BuildConfig
