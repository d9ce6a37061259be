import {isAvailableAsync, requestReview} from 'expo-store-review'

export const storeReview = {
  /** The store shows its own window, or none when it has asked often enough. */
  async ask(): Promise<void> {
    if (await isAvailableAsync()) await requestReview()
  },
}
