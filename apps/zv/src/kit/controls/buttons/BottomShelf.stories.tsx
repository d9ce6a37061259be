/*
 * Shows the shelf with one button, with two that have icons, and with a disabled primary button
 * beside a loading secondary one.
 */
import {IconConsumer} from '../../icons/font/IconConsumer'
import {BottomShelf} from './BottomShelf'

/**
 * One element serves both buttons of the second story.
 */
const icon = <IconConsumer name={IconConsumer.icons.Search} />

export const stories = [
  {title: 'One thing to do', render: () => <BottomShelf primaryLabel="Apply" />},
  {title: 'Or another', render: () => <BottomShelf primaryLabel="Search" primaryIcon={icon} secondaryLabel="Clear" secondaryIcon={icon} />},
  {title: 'On its way', render: () => <BottomShelf primaryLabel="Apply" isPrimaryDisabled secondaryLabel="Clear" isSecondaryLoading />},
]
