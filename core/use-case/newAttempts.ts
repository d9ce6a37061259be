import {atomWithReducer} from 'jotai/utils'

/** How often something was asked for. Who reads it asks again each time that it is written. */
export const newAttempts = () => atomWithReducer(0, (attempt: number) => attempt + 1)
