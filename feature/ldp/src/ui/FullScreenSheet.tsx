import {type ReactNode, useEffect, useRef} from 'react'
import {Sheet} from '@/core/sheets/Sheet'
import type {SheetHandle} from '@/core/sheets/types'
import {useVandra} from '@/design-system/theme/useVandra'

interface FullScreenSheetProps {
  title: string
  isVisible: boolean
  onClose: () => void
  children: ReactNode
}

/** Covers the page while `isVisible` is set. */
export function FullScreenSheet({title, isVisible, onClose, children}: FullScreenSheetProps) {
  const {color} = useVandra()
  const sheet = useRef<SheetHandle>(null)
  useEffect(() => {
    if (isVisible) sheet.current?.present()
    else sheet.current?.dismiss()
  }, [isVisible])
  return (
    <Sheet
      ref={sheet}
      aria-label={title}
      snapPoints={['100%']}
      isFixed
      backdrop="stays"
      keyboardBlurBehavior="restore"
      stackBehavior="push"
      onBack={onClose}
      style={{maxHeight: '100%', backgroundColor: color('surface')}}
    >
      {children}
    </Sheet>
  )
}
