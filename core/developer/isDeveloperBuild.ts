import {buildConfig} from '@/platform/build-config'

/** Builds for the people who make the app. */
export const isDeveloperBuild = __DEV__ || buildConfig.FLAVOR === 'internal'
