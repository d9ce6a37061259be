import {createStrictContext} from '../../internal/createStrictContext'
import type {PressState} from '../../internal/pressState'

export const [SwitchProvider, useSwitch] = createStrictContext<{checked: boolean; isLoading: boolean; state: PressState}>(
  'useSwitch must be used within a Switch',
)
