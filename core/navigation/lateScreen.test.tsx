import {act, render, screen} from '@testing-library/react'
import type {ReactNode} from 'react'
import {ErrorBoundary} from '@/core/result-views/ErrorBoundary'
import {lateScreen} from './lateScreen'

const Boundary = ({children}: {children: ReactNode}) => <ErrorBoundary fallback={() => <p>failed</p>}>{children}</ErrorBoundary>

test('a screen that could not be had is asked for anew on the next visit', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const load = jest.fn(async () => () => <p>here</p>).mockRejectedValueOnce(new Error('offline'))
  const Screen = lateScreen(load as never, Boundary as never)
  const first = render(<Screen />)
  await screen.findByText('failed')
  first.unmount()
  await act(async () => void render(<Screen />))
  await screen.findByText('here')
})
