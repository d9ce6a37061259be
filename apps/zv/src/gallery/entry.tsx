import {registerRootComponent} from 'expo'
import {loadTextFonts} from '@/design-system/fonts'
import {Gallery} from './Gallery'

void loadTextFonts()
registerRootComponent(() => <Gallery initial={globalThis.location?.hash.slice(1)} />)
