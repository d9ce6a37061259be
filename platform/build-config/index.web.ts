import type {BuildConfig} from './buildConfigs'
import {manifest} from './manifest'

export type {BuildConfig} from './buildConfigs'

// One browser build serves every product: the server that hands out the page may say which one it is.
const served = (globalThis as {__BUILD__?: BuildConfig}).__BUILD__

export const buildConfig = served ?? manifest.extra!.build
