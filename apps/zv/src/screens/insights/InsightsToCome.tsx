import {injectGroupId} from '@/core/automation/injectViewId'
import {ToCome} from '@/core/loading/ToCome'
import {Surface} from '@/design-system/surface/Surface'

/** Holds the place of a comparison and its graph. */
export const InsightsToCome = ({id}: {id?: string}) => (
  <ToCome>
    <Surface aria-hidden backgroundColor="fill/neutral/primary" borderRadius="medium" style={{height: 260}} {...injectGroupId(id)} />
  </ToCome>
)
