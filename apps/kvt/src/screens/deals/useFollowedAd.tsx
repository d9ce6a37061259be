import {useIsFocused} from '@react-navigation/native'
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {FollowedAd} from '@/platform/followed-ad'
import {linking} from '@/platform/linking'
import {isAppLink} from '@kvt/base/appLinks'

/** An advertisement that hasn't begun to load by then won't. */
const PATIENCE_MS = 1000

interface Click {
  key: number
  address: string
}

/** Follows an advertisement to the page of the app that it is for. `page` belongs into the caller's own. */
export function useFollowedAd(): {open: (address: string) => void; isLoading: boolean; page: ReactNode} {
  const isFocused = useIsFocused()
  const [click, setClick] = useState<Click>()
  const [isLoading, setLoading] = useState(false)
  const hasBegun = useRef(false)
  const key = click?.key
  useEffect(() => {
    const timer = key && setTimeout(() => hasBegun.current || setLoading(false), PATIENCE_MS)
    return () => clearTimeout(timer || undefined)
  }, [key])
  // Who has gone elsewhere is not called back.
  if (!isFocused && click) end()

  function end() {
    setClick(undefined)
    setLoading(false)
  }
  function open(address: string) {
    hasBegun.current = false
    setLoading(true)
    setClick({key: Date.now(), address})
  }
  function follow(link: string) {
    // Whatever else the advertiser wants to open stays shut, and one tap opens one page.
    if (!isAppLink(link)) return
    end()
    void linking.openURL(link).catch(() => {})
  }
  function hear(loads: boolean) {
    hasBegun.current = true
    setLoading(loads)
  }
  const page = click && <FollowedAd key={click.key} address={click.address} onLink={follow} onLoadingChange={hear} />
  return {open, isLoading, page}
}
