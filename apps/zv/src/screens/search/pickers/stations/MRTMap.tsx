import {observer} from 'mobx-react-lite'
import {useEffect, useRef, useState} from 'react'
import {StyleSheet} from 'react-native'
import {WebFrame, type WebFrameHandle} from '@/platform/web-frame'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {SearchByMRTViewModel} from './SearchByMRTViewModel'

interface MRTMapProps {
  html: string
  viewModel: SearchByMRTViewModel
  /** What is chosen while it is hidden it hears when it shows again. */
  isShown: boolean
}

// Codes may come from outside with a link.
const selecting = (codes: string) => `document.selectMrtFromNative(${JSON.stringify(codes)})`

/** The lines and stations as a plan. It marks what is pressed on it by itself; what is chosen elsewhere it is told. */
export const MRTMap = observer(function MRTMap({html, viewModel, isShown}: MRTMapProps) {
  const {t} = useLocale()
  const {trackClickMrtStation} = useAnalytics()
  const page = useRef<WebFrameHandle>(null)
  const [isLoaded, setLoaded] = useState(false)
  const codes = viewModel.selectedCodes.join(', ')
  const marked = useRef('')

  useEffect(() => {
    if (!isLoaded || !isShown || codes === marked.current) return
    marked.current = codes
    page.current?.run(`document.resetAll();${selecting(codes)}`)
  }, [isLoaded, isShown, codes])

  function start() {
    page.current?.run('document.scrollToCenter();document.addClickEvents();document.hideFutureMRT(false)')
    setLoaded(true)
  }

  function hear(text: string) {
    const {type, id} = JSON.parse(text) as {type: string; id: string}
    if (type === 'select') viewModel.selectCode(id)
    else if (type === 'deselect') viewModel.deselectCode(id)
    else return
    marked.current = viewModel.selectedCodes.join(', ')
    trackClickMrtStation({action: type === 'select' ? 'SelectMRTMap' : 'DeselectMRTMap', mrtStation: id})
  }

  return (
    <WebFrame
      ref={page}
      source={{html}}
      title={t('search_by_mrt_map')}
      onLoad={start}
      onMessage={hear}
      style={isShown ? styles.shown : styles.hidden}
    />
  )
})

const styles = StyleSheet.create({shown: {flex: 1}, hidden: {flex: 0, height: 0}})
