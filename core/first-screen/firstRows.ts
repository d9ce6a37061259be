import {when} from 'mobx'
import {orUnknown} from '@/core/async/orUnknown'
import {screenNeeds} from './firstScreen'

/** About as long as a slow phone would need to draw the page without them. */
const PATIENCE_MS = 400

/** Where the app opens with a list, its page waits for this: it is drawn once, with its rows, unless they still take long once its `code` is there. */
export async function firstRows(list: {isLoaded: boolean}, code?: Promise<unknown>) {
  const rows = async () => {
    await code
    await orUnknown(
      when(() => list.isLoaded),
      PATIENCE_MS,
    )
  }
  await screenNeeds(rows())
}
