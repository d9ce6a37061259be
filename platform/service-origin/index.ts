import Constants from 'expo-constants'
import {buildConfig} from '@/platform/build-config'

// While developing, the bundler's address also answers for the sandbox. A released build names its own.
const bundler = Constants.expoConfig?.hostUri

/** Origin that answers for every back-end service without an address of its own. */
export const serviceOrigin =
  buildConfig.SERVICE_ORIGIN || (bundler ? `http://${bundler.split('/')[0]}` : 'https://services.zorvani.example')
