import {type ComponentType, useCallback, useState} from 'react'
import {captureException} from '@/core/report/captureException'

interface ModalProps {
  isVisible: boolean
  onClosePress: () => void
  closeId: string
}

/** What "verified" means, in the words of the listing page. Its code comes with the first question. */
export function useVerifiedListingModal() {
  const [Modal, setModal] = useState<ComponentType<ModalProps>>()
  const [isVisible, setVisible] = useState(false)
  const open = useCallback(() => {
    setVisible(true)
    import('@/feature/ldp').then(async file => {
      const loaded = await file.loadVerifiedListingModal()
      setModal(() => loaded)
    }, captureException)
  }, [])
  const close = () => setVisible(false)
  return {open, modal: Modal ? <Modal isVisible={isVisible} onClosePress={close} closeId="verifiedListing-closeButton" /> : null}
}
