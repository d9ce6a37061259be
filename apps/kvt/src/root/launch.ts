import {once} from '@/core/async/once'
import {attempt} from '@/core/start/initialisers/AppInitializer'
import {Tokens} from '@kvt/base/Tokens'

/** What is done once before anything is drawn. None of it can keep the app from opening. */
export const launch = once(async () => {
  await attempt(Tokens.initialize)
})
