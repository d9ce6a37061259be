import {registerRootComponent} from 'expo'
import {useEffect, useState} from 'react'
import {initializeI18n} from '@/core/i18n/older/t'
import {loadTextFonts} from '@/design-system/fonts'
import {loadIconFont} from '../kit/icons/font/loadIconFont'
import {Gallery} from './Gallery'

const prepare = () => Promise.all([loadTextFonts(), loadIconFont(), initializeI18n('en-SG')])

/** The gallery by itself, without the app around it. */
function Root() {
  const [isReady, setReady] = useState(false)
  useEffect(() => void prepare().then(() => setReady(true)), [])
  return isReady ? <Gallery initial={globalThis.location?.hash.slice(1)} /> : null
}

registerRootComponent(Root)
