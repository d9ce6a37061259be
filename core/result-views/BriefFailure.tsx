import {type FailureProps, ResultFailure} from '@/core/result-views/ResultFailure'

/** Why a part of the page is missing, and the way to try again. */
export const BriefFailure = (props: FailureProps) => <ResultFailure {...props} isBrief />
