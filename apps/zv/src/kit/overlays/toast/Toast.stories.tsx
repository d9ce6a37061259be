/*
 * Lists a sample of each toast look, as a title with a function that draws it. Most samples draw
 * the component directly, so they stay in place and no timer runs for them. The last one goes the
 * real way instead: its button calls Toast.show, and the ToastHost beside it draws the result.
 */
import {BlockButton} from '../../controls/buttons/BlockButton'
import {Icon} from '../../icons/font/Icon'
import {AlertIcon} from '../../icons/svg/AlertIcon'
import {AlertToast} from './AlertToast'
import {BaseToast} from './BaseToast'
import {ProfileUpdateToast} from './ProfileUpdateToast'
import {SuccessToast} from './SuccessToast'
import {Toast} from './Toast'
import {ToastHost} from './ToastHost'

/**
 * Repeated so that the message runs long enough to try the line limit and the button row below it.
 */
const long = 'This search was saved. We will tell you about new listings as soon as an agent publishes one. '.repeat(3)

export const stories = [
  {title: 'Message', render: () => <BaseToast message="Listing hidden" icon={Icon.Ok} />},
  {
    title: 'With an action',
    render: () => <BaseToast message="No internet connection" svgIcon={AlertIcon} actionButton={{title: 'RETRY'}} />,
  },
  {title: 'With buttons', render: () => <BaseToast message={long} buttonList={[{title: 'Undo'}, {title: 'View'}]} />},
  {title: 'Success', render: () => <SuccessToast title="Saved" message="Your place was updated." withClose />},
  {
    title: 'Outcome',
    // Outside a host the close button has nothing to close: Toast.hide returns at once while no
    // toast is shown.
    render: () => (
      <AlertToast color="green" title="“Tampines” saved" message="We’ll tell you of news." link={{title: 'Watch lists', onPress() {}}} />
    ),
  },
  {title: 'Preferences', render: () => <ProfileUpdateToast />},
  {
    title: 'Live',
    // Undo is given Toast.hide as its handler, since a button does not hide the toast by itself.
    render: () => (
      <>
        <BlockButton
          title="Delete"
          onPress={() => Toast.show({props: {message: 'Saved search deleted', buttonList: [{title: 'Undo', onPress: Toast.hide}]}})}
        />
        <ToastHost />
      </>
    ),
  },
]
