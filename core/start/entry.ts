import './shims'
import {registerRootComponent} from 'expo'
import {reportUncaughtErrors} from '@/platform/crash-reporter/reportUncaughtErrors'
import {FeatureHelper} from '@/platform/remote-config'
import {App} from './App'
import {rootCode} from './rootCode'

reportUncaughtErrors()
// Both travel while the rest of the start runs, which waits for them and hears of a failure.
rootCode().catch(() => {})
FeatureHelper.fetchAhead()
registerRootComponent(App)
