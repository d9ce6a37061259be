/*
 * Shows the tooltip pointing each way and with a cross. `Closing` holds the shown state itself,
 * because a tooltip does not disappear on its own.
 */
import {useState} from 'react'
import {Tooltip} from './Tooltip'

function Closing() {
  const [isShown, setShown] = useState(true)
  return isShown ? <Tooltip title="Gone with a press" theme="WHITE" onClose={() => setShown(false)} /> : null
}

export const stories = [
  {title: 'Points up', render: () => <Tooltip title="Move the map" />},
  {title: 'Points down', render: () => <Tooltip title="S$ 1.2M" theme="PRIMARY" pointDirection="DOWN" />},
  {title: 'With a cross', render: () => <Closing />},
]
