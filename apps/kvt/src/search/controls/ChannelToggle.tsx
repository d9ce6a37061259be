import {TabsBackground} from '@/design-system/tabs/TabsBackground'
import {textsFrom} from '@kvt/base/texts'
import type {Channel} from '../FiltersModel'

const t = textsFrom({buy: 'Buy', rent: 'Rent'})

interface ChannelToggleProps {
  activeChannel: Channel
  onChange: (channel: Channel) => void
}

export const ChannelToggle = ({activeChannel, onChange}: ChannelToggleProps) => (
  <TabsBackground selectedTabId={activeChannel} onChange={id => onChange(id as Channel)}>
    <TabsBackground.Tab id="buy" label={t('buy')} />
    <TabsBackground.Tab id="rent" label={t('rent')} />
  </TabsBackground>
)
