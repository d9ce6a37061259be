import './shims'
import {registerRootComponent} from 'expo'
import {reportUncaughtErrors} from '@/platform/crash-reporter/reportUncaughtErrors'
import {FeatureHelper} from '@/platform/remote-config'
import {App} from './App'
import {firstTexts, rootCode} from './rootCode'

reportUncaughtErrors()
// All of it travels while the rest of the start runs, which waits for it and hears of a failure.
rootCode().catch(() => {})
firstTexts().catch(() => {})
FeatureHelper.fetchAhead()
registerRootComponent(App)
