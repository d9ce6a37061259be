/*
 * Serves a stored picture by subject, size and name, and lets clients cache it for a day.
 */
import type {Answers} from '../http/answers.ts'

export const pictures: Answers = {
  'GET /pictures/:subject/:size/:name': async ({context, world, param}) => {
    const {headers, body} = await world.pictures.get(['subject', 'size', 'name'].map(param).join('/'))
    return context.body(body, 200, {...headers, 'cache-control': 'public, max-age=86400'})
  },
}
