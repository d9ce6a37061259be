/*
 * Shows three blank blocks, each 64 high, inside ToCome while the real sections are awaited. The
 * blocks are hidden from screen readers, as they hold nothing to read.
 */
import {injectViewId} from '@/core/automation/injectViewId'
import {ToCome} from '@/core/loading/ToCome'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'

/** Holds the place of three sections. */
export function SectionsToCome({id}: {id?: string}) {
  const {spacing} = useVandra()
  return (
    <ToCome {...injectViewId(id)} style={{gap: spacing('x4'), padding: spacing('x4')}}>
      {[0, 1, 2].map(row => (
        <Surface key={row} aria-hidden backgroundColor="fill/neutral/primary" borderRadius="medium" style={{height: 64}} />
      ))}
    </ToCome>
  )
}
