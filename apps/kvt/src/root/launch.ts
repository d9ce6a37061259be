import {attempt} from '@/core/async/attempt'
import {once} from '@/core/async/once'
import {asyncStorage} from '@/platform/async-storage'
import {developerOptions} from '@kvt/base/developerOptions'
import {Tokens} from '@kvt/base/Tokens'
import {startTheme} from '@kvt/kit/theme'

/** What is done once before anything is drawn. None of it can keep the app from opening. */
export const launch = once(async () => {
  await attempt(async () => startTheme())
  await attempt(async () => developerOptions.start())
  await attempt(Tokens.initialize)
  await attempt(clearRecentInteraction)
})

/** Earlier versions kept searches and homes in a form that nobody reads any more. */
async function clearRecentInteraction() {
  const done = '@storage:recentInteraction'
  if (await asyncStorage.getItem(done)) return
  await asyncStorage.removeItem('@storage:recentlyViewedListings')
  await asyncStorage.removeItem('@storage:localRecentSearches')
  await asyncStorage.setItem(done, 'true')
}
