import {atom} from 'jotai'
import {projectParamsAtom, projectResultAtom} from './projectResults'

/** There until it is known that the project has no page of its own. */
export const projectUiAtom = atom(get => {
  const result = get(projectResultAtom)
  return {visibility: Boolean(get(projectParamsAtom) && (result.status !== 'success' || result.data?.url))}
})
