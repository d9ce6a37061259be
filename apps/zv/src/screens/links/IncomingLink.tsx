import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {FillScreenPreloader} from '@zv/kit/basics/preloader/FillScreenPreloader'
import {useDeeplink} from './useDeeplink'

/** Milliseconds before the app says that it is still on the way. */
const UNNOTICED = 500

/** Follows a link. The same one may come again: each time is a record of its own. */
export function IncomingLink({link}: {link: {url: string}}) {
  const {handleLink, isFollowing} = useDeeplink()
  const follow = useEffectEvent(() => void handleLink(link.url))
  useEffect(() => follow(), [link])
  return isFollowing ? <OnTheWay /> : null
}

/** Whoever doesn't want to wait uses the page beneath. */
function OnTheWay() {
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), UNNOTICED)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View style={styles.above}>
      <FillScreenPreloader isVisible={isSlow} />
    </View>
  )
}

const styles = StyleSheet.create({above: {position: 'absolute', inset: 0, zIndex: 1, pointerEvents: 'none'}})
