import {namesOf} from '@/core/text/namesOf'

/** Where a renter-profile nudge sits. */
export const NudgeTag = namesOf('AgentCard', 'Details', 'ContactBottomSheet')
export type NudgeTag = keyof typeof NudgeTag
