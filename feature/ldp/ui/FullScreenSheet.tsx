/*
 * Ties a sheet, which is opened and closed through its handle, to a plain `isVisible` flag, and
 * counts a page view each time it opens.
 */
import {type ReactNode, useEffect, useEffectEvent, useRef} from 'react'
import {useScreen} from '@/core/analytics/useScreen'
import {Sheet} from '@/core/sheets/Sheet'
import type {SheetHandle} from '@/core/sheets/types'
import {useVandra} from '@/design-system/theme/useVandra'
import {useCommonTracker} from '../state/useCommonTracker'

interface FullScreenSheetProps {
  title: string
  /** How analytics counts it. */
  page?: 'FullScreenMap' | 'MapPoi'
  isVisible: boolean
  /**
   * The back action only calls this; the sheet stays until the owner clears `isVisible`.
   */
  onClose: () => void
  children: ReactNode
}

/** Covers the page while `isVisible` is set. */
export function FullScreenSheet({title, page, isVisible, onClose, children}: FullScreenSheetProps) {
  const {color} = useVandra()
  const sheet = useRef<SheetHandle>(null)
  const countView = useScreen()
  const {listing} = useCommonTracker()
  // An effect event reads the latest listing and page without being a dependency. A listing that
  // reloads while the sheet is open is therefore not counted as another view.
  const count = useEffectEvent(() => {
    const pageRefererType = listing.isDeveloperProject ? 'ProjectListingDetail' : 'ListingDetail'
    if (page) countView({pageType: page, pageRefererType, listing})
  })
  // The sheet stays mounted while closed, so this also runs on mounting, where a hidden sheet is
  // merely told to dismiss.
  useEffect(() => {
    if (!isVisible) return sheet.current?.dismiss()
    sheet.current?.present()
    count()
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
