import {registerRootComponent} from 'expo'
import {loadTextFonts} from '@/design-system/fonts'
import {loadIconFont} from '../kit/icons/font/loadIconFont'
import {Gallery} from './Gallery'

void loadTextFonts()
void loadIconFont()
registerRootComponent(() => <Gallery initial={globalThis.location?.hash.slice(1)} />)
