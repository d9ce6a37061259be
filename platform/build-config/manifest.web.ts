import type {BuildConfig} from './buildConfigs'

interface Manifest {
  version?: string
  extra?: {build: BuildConfig}
}

/** What app.config.ts says: the bundler writes it in here. `expo-constants` would bring code for phones to the first screen. */
export const manifest: Manifest = JSON.parse(process.env.APP_MANIFEST ?? '{}')
