import {sharedId} from '@/core/automation/sharedId'
import {ToCome} from '@/core/loading/ToCome'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'

/** Holds the place of the first rows, each as high as it will be. */
export function TransactionsToCome() {
  const {spacing} = useVandra()
  return (
    <ToCome {...sharedId('loadingView')} style={{gap: spacing('x4'), paddingHorizontal: spacing('x4'), paddingTop: spacing('x10')}}>
      {[0, 1, 2, 3, 4].map(row => (
        <Surface key={row} aria-hidden backgroundColor="fill/neutral/primary" borderRadius="medium" style={{height: 44}} />
      ))}
    </ToCome>
  )
}
