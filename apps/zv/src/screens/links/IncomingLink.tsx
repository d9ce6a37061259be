import {useEffect, useEffectEvent} from 'react'
import {captureException} from '@/core/report/captureException'
import {useDeeplink} from './useDeeplink'

/** Follows a link. The same one may come again: each time is a record of its own. */
export function IncomingLink({link}: {link: {url: string}}) {
  const {handleLink} = useDeeplink()
  const follow = useEffectEvent(() => void handleLink(link.url).catch(error => captureException(error)))
  useEffect(() => follow(), [link])
  return null
}
