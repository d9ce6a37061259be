import {useEffect, useState} from 'react'
import {Pressable, StyleSheet} from 'react-native'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Image} from '@zv/kit/basics/image/Image'

/** Milliseconds for which the picture stays, and for which the app waits for it. */
const SHOWN = 2000
const PATIENCE = 1500

/** A campaign's picture over the first screen, until it has been seen or pressed away. */
export function CampaignSplash() {
  const {t} = useLocale()
  const {appState, urlService} = useStore()
  const [state, setState] = useState<'loading' | 'shown' | 'over'>('loading')
  useEffect(() => {
    const timer = setTimeout(() => setState('over'), state === 'loading' ? PATIENCE : SHOWN)
    return () => clearTimeout(timer)
  }, [state])

  if (state === 'over') return null
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('close')}
      style={[styles.cover, state === 'loading' && styles.unseen]}
      onPress={() => setState('over')}
    >
      <Image
        source={{uri: `${urlService.splashScreenUrl}/${appState.country}.jpeg`}}
        contentFit="cover"
        style={styles.picture}
        onLoad={() => setState('shown')}
        onError={() => setState('over')}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  cover: {position: 'absolute', inset: 0, zIndex: 1},
  unseen: {opacity: 0, pointerEvents: 'none'},
  picture: {width: '100%', height: '100%'},
})
