import {render, screen} from '@testing-library/react'
import {Overlay} from './Overlay'

test('a message whose code can’t be had leaves the page alone, and the next one has it tried again', async () => {
  const load = jest
    .fn(async () => ({text}: {text: string}) => <p>{text}</p>)
    .mockRejectedValueOnce(new Error('timeout of the line'))
  const page = (text: string) => (
    <>
      <h1>Homes</h1>
      <Overlay load={load} occasion={text} props={{text}} />
    </>
  )
  const {rerender} = render(page('Not saved'))
  await Promise.resolve()
  screen.getByText('Homes')
  rerender(page('Not saved either'))
  await screen.findByText('Not saved either')
  screen.getByText('Homes')
})
