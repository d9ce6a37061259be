import type {ReactNode} from 'react'
import {compound} from '@/design-system/internal/compound'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {AlertElement} from './AlertElement'

function Message({children}: {children?: ReactNode}) {
  const {spacing} = useVandra()
  if (!children) return null
  return (
    <Text typography="body/s" style={{margin: spacing('x3'), marginTop: spacing('x4')}}>
      {children}
    </Text>
  )
}

/** The app's dialog. Screens show it with `useAlertDialog`. */
export const Alert = compound('Alert', AlertElement, {Message})
