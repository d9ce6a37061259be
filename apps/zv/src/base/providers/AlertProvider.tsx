import {createContext, useMemo, useRef, useState, type ReactNode} from 'react'
import {Overlay} from '@/core/sections/Overlay'
import type {AlertProps} from '@zv/kit/overlays/alert/types'

interface AlertDialog {
  /** A second dialog takes the place of the first. */
  show(options: AlertProps): void
  dismiss(): void
}

export const AlertContext = createContext<AlertDialog | null>(null)

const loadAlert = async () => (await import('@zv/kit/overlays/alert/Alert')).Alert

/** One dialog for the whole app. */
export function AlertProvider({children}: {children?: ReactNode}) {
  const [drawn, setDrawn] = useState<AlertProps>()
  const current = useRef<AlertProps>({})

  const dialog = useMemo(() => {
    const draw = (next: AlertProps) => {
      current.current = next
      setDrawn(next)
    }
    return {
      show: (options: AlertProps) => draw({...options, visible: true}),
      dismiss() {
        // A dialog that slides away keeps its content on the way.
        draw(current.current.withAnimation === false ? {visible: false} : {...current.current, visible: false})
        current.current = {visible: false}
      },
    }
  }, [])

  return (
    <AlertContext value={dialog}>
      {children}
      <Overlay load={loadAlert} occasion={drawn} props={drawn && {onBack: dialog.dismiss, ...drawn}} />
    </AlertContext>
  )
}
