// Browsers have all that phones need shims for, but nothing that fetches code on demand.
import 'expo/build/Expo.fx.web'
import '@/core/navigation/stack/ignoreSecondPresses'
import '@/platform/focus/keepFocus'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'

void afterFirstScreen().then(() => import('@/platform/focus/radioKeys'))
