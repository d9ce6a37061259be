import {screen} from '@testing-library/react'
import {graphql} from '@kvt/base/graphql'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {AgentProfileScreen} from './AgentProfileScreen'
import {OrganisationScreen} from './OrganisationScreen'

jest.mock('@kvt/base/graphql', () => ({...jest.requireActual('@kvt/base/graphql'), graphql: jest.fn()}))

test.each([
  ['an agent', {AgentProfile: AgentProfileScreen}, {listerId: '7'}, {ascLister: null}],
  ['a developer', {Organisation: OrganisationScreen}, {organisationId: '7'}, {organisation: null}],
])('the page of %s who has left says so', async (_who, screens, params, answer) => {
  jest.mocked(graphql).mockResolvedValue(answer)
  renderInApp(screens, {params})
  expect(await screen.findByText('This page is no longer on Kelmora.')).toBeTruthy()
})
