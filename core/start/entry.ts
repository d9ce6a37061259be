import './shims'
import {registerRootComponent} from 'expo'
import {reportUncaughtErrors} from '@/platform/crash-reporter/reportUncaughtErrors'
import {App} from './App'

reportUncaughtErrors()
registerRootComponent(App)
