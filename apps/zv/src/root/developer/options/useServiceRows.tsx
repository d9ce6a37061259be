/*
 * Builds rows that show the experiment variants in force and two tokens of this device. The
 * variants are read from the store at each render, while the tokens are asked for asynchronously,
 * each by its own component. That component keeps its answer in local state and offers to copy it
 * once there is one.
 */
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {orUnknown} from '@/core/async/orUnknown'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import type {Row} from '@/core/developer/Row'
import {Note} from '@/core/developer/rows'
import {Button} from '@/design-system/button/Button'
import {clipboard} from '@/platform/clipboard'
import {engagement} from '@/platform/engagement'
import {FeatureHelper} from '@/platform/remote-config'
import {useStore} from '@zv/base/hooks/useStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'

/** What outside services have decided for this device, and by what they know it. */
export function useServiceRows(): Row[] {
  const {appState, authModel} = useStore()
  const {developerOptionsScreen: ids} = useAutomationTest()
  const {enableAgentEnquiry, isNewEnquiryFlowEnabled} = appState
  // The line on enquiry v2 combines three values: the new flow counts as on unless agent enquiries
  // are enabled and the user is an agent. With all three true it says false; with the same flags
  // and a user who is no agent it says true. The line on agents appears just for somebody who is
  // logged in.
  const experiments = [
    `Renter Profile: ${appState.renterProfileVariant}`,
    `Enquiry Version: ${appState.enquiryVersion}`,
    `Contact Widget Version: ${appState.contactWidgetVersion}`,
    `Enable agent enquiry: ${enableAgentEnquiry}`,
    `Is enquiry v2 enabled: ${isNewEnquiryFlowEnabled && !(enableAgentEnquiry && authModel.isAgentUser)}`,
    `Gallery Sequence: ${appState.gallerySequenceVariant}`,
    ...(authModel.isLoggedIn ? [`Agent User: ${authModel.isAgentUser}`] : []),
  ]
  // The readers are passed as they are, not wrapped in new arrow functions. Token's effect depends
  // on them, and a new function at each render would make it ask again each time.
  return [
    {words: 'Experiment variants in force', shown: <Note id={ids.experiment}>{experiments.join('\n')}</Note>},
    {words: 'Firebase Token', shown: <Token id={ids.firebaseToken} name="Firebase Token" read={FeatureHelper.getAuthToken} />},
    {
      words: 'Notification Token',
      shown: <Token id={ids.notificationToken} name="Notification Token" read={engagement.getNotificationToken} />,
    },
  ]
}

/**
 * Without a token the text says so and the button is disabled, which covers both the time before
 * an answer and a refusal.
 */
function Token({id, name, read}: {id: string; name: string; read: () => Promise<string | undefined>}) {
  const [token, setToken] = useState<string>()
  // The void keeps the promise from being returned, as React takes what an effect returns for its
  // cleanup function.
  useEffect(() => void orUnknown(read()).then(setToken), [read])
  async function copy() {
    // The assertion holds because the button is disabled while there is no token. The toast waits
    // until the clipboard has taken the text.
    await clipboard.setText(token!)
    Toast.show({props: {message: 'Copied to clipboard'}})
  }
  return (
    <View style={{flexDirection: 'row', alignItems: 'center', paddingEnd: 12}}>
      <View style={{flex: 1}}>
        <Note id={id}>
          {name}: {token ?? 'not available'}
        </Note>
      </View>
      <Button
        type="secondary"
        size="small"
        disabled={!token}
        aria-label={`Copy ${name}`}
        onPress={() => void copy()}
        {...injectViewId(`${id}-copy-button`)}
      >
        <Button.Text>Copy</Button.Text>
      </Button>
    </View>
  )
}
