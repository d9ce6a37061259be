import {attempt} from '@/core/async/attempt'

/** Container token of the start-up tasks. They run side by side, and none of them can keep the app from starting. */
export abstract class AppInitializer {
  protected abstract execute(): Promise<void>

  initialize(): Promise<void> {
    return attempt(() => this.execute())
  }
}
