import {ActivatedValues} from './ActivatedValues'

const config = new ActivatedValues('remote-config')

/** Switches of the remote-configuration service, each with the default for a device that never received a value. */
export const FeatureHelper = {
  fetchAhead: () => config.fetchAhead(),
  fetchAndActivate: () => config.fetchAndActivate(),

  async getBooleanValue(key: string, defaultValue: boolean): Promise<boolean> {
    const value = config.get(key) ?? defaultValue
    return value === true || value === 'true'
  },

  async getStringValue(key: string, defaultValue: string): Promise<string> {
    const value = config.get(key) ?? defaultValue
    return typeof value === 'string' ? value : JSON.stringify(value)
  },

  async getIntValue(key: string, defaultValue: number): Promise<number> {
    const value = Number(config.get(key) ?? defaultValue)
    return Number.isNaN(value) ? defaultValue : Math.trunc(value)
  },

  /** By which the service knows this installation. This build has no account there. */
  getAuthToken: async (): Promise<string | undefined> => undefined,
}
