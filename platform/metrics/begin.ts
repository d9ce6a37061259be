import {AppMetricsModule} from './index'

// Phones count from when they were turned on.
AppMetricsModule.began = performance.now()
