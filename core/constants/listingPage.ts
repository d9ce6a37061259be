import {namesOf} from './namesOf'

/** Where a renter-profile nudge sits. */
export const NudgeTag = namesOf('AgentCard', 'Details', 'ContactBottomSheet')
export type NudgeTag = keyof typeof NudgeTag

/** Property-type code of public housing, in lower case. */
export const HDB = 'hdb'
