/*
 * Builds the rows that let a developer choose what the app starts with: environment, sample
 * answers and experiment variants. What is stored comes from the store, and the edits of this
 * visit lie over it in local state, so the controls show the mixture while the stored options stay
 * as they are. The last row hands that mixture to the store and relaunches the app.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Environment} from '@/core/config/Environment'
import {RoomRentalVariant, SrpFdlSlot1Variant} from '@/core/config/remoteConfig'
import type {Row} from '@/core/developer/Row'
import {Choice, Toggle, Typed} from '@/core/developer/rows'
import {Button} from '@/design-system/button/Button'
import {relaunch} from '@/platform/app-info'
import type {DeveloperOptions} from '@zv/base/developer-options/DeveloperOptionsModel'
import {useStore} from '@zv/base/hooks/useStore'

/**
 * Makes pairs of value and label, both being the value itself: {A: 'x', B: 'y'} gives [['x', 'x'],
 * ['y', 'y']]. The keys are dropped, so what a developer reads is exactly what gets stored.
 */
const asNamed = <Value extends string>(values: Record<string, Value>) => Object.values(values).map(value => [value, value] as const)

/** Settings that the app starts with. They are only chosen here until somebody confirms them all. */
export function useOptions(): Row[] {
  const {developerOptionsModel, updateDeveloperOptions} = useStore()
  const {developerOptionsScreen: ids} = useAutomationTest()
  const [changes, setChanges] = useState<Partial<DeveloperOptions>>({})
  // This return has to stay below the hooks, since React needs the same hooks at each render.
  // Until the model is registered there are no rows, and its data isn't read.
  if (!developerOptionsModel.registered) return []

  // The edits are spread last and so win over what is stored. A field that nobody touched keeps
  // its stored value.
  const chosen = {...developerOptionsModel.data, ...changes}
  // Adds to the earlier edits rather than replacing them: choosing an environment and then a
  // variant leaves both in the changes.
  const choose = (change: Partial<DeveloperOptions>) => setChanges({...changes, ...change})
  // Passes on the full set, not just the edits. The relaunch waits for the update, and if that
  // fails it isn't reached.
  async function confirm() {
    await updateDeveloperOptions(chosen)
    await relaunch('Developer options')
  }
  // The row for the feature group depends on the chosen environment, not the stored one, so it
  // comes and goes before anything is confirmed. A text typed there stays among the edits when the
  // row disappears. It is lowered as it is typed: 'Team-A' becomes 'team-a'.
  return [
    {
      words: 'Environment',
      shown: (
        <Choice
          id={ids.environmentOptions}
          label="Environment"
          value={chosen.environment}
          options={asNamed(Environment)}
          onChange={environment => choose({environment})}
        />
      ),
    },
    ...(chosen.environment === 'Integration'
      ? [
          {
            words: 'Feature group of web pages',
            shown: (
              <Typed
                id={`${ids.featureGroup}-input`}
                label="Feature group of web pages"
                value={chosen.featureGroup}
                onChangeText={text => choose({featureGroup: text.toLowerCase()})}
              />
            ),
          } as Row,
        ]
      : []),
    {
      words: 'Sample answers: mock network',
      shown: (
        <Toggle
          id={`${ids.networkMock}-checkbox`}
          label="Sample answers"
          hint="Searches find one home, also without any service"
          isOn={chosen.mockNetwork}
          onChange={mockNetwork => choose({mockNetwork})}
        />
      ),
    },
    {
      words: 'Experiment: room rentals',
      shown: (
        <Choice
          id={`${ids.switchExperimentVariant}-roomRentalVariant`}
          label="Room rentals"
          value={chosen.roomRentalVariant}
          options={asNamed(RoomRentalVariant)}
          onChange={roomRentalVariant => choose({roomRentalVariant})}
        />
      ),
    },
    {
      words: 'Experiment: featured developer listing',
      shown: (
        <Choice
          id={`${ids.switchExperimentVariant}-srpFdlSlot1Variant`}
          label="Developers’ listing on top of the results"
          value={chosen.srpFdlSlot1Variant}
          options={asNamed(SrpFdlSlot1Variant)}
          onChange={srpFdlSlot1Variant => choose({srpFdlSlot1Variant})}
        />
      ),
    },
    {
      words: 'Confirm and start afresh',
      shown: (
        <View style={{padding: 12}}>
          <Button {...injectViewId(ids.blockButton)} onPress={() => void confirm()}>
            <Button.Text>Confirm and start afresh</Button.Text>
          </Button>
        </View>
      ),
    },
  ]
}
