import {useNavigation} from '@react-navigation/native'
import {useEffect} from 'react'

/** Leaves the swipe from an iPhone's edge to what is on the screen: no card takes it, this one or one around it. */
export function useOwnSwipe(isOwn: boolean) {
  const navigation = useNavigation()
  useEffect(() => {
    if (!isOwn) return
    const cards = [navigation]
    for (let around = navigation.getParent(); around; around = around.getParent()) cards.push(around)
    const set = (gestureEnabled?: boolean) => cards.forEach(card => card.setOptions({gestureEnabled}))
    set(false)
    return () => set()
  }, [navigation, isOwn])
}
