import type {Page} from '@playwright/test'
import {expect, inReach, type Sandbox} from './journey'

/** On the first page of a login; answers with the code that was sent, once there is a field for it. */
export async function askForCode(page: Page, sandbox: Sandbox, email = 'code@zorvani.example') {
  // The page below may have such a field, too.
  const field = page.getByRole('textbox', {name: 'Email address'}).and(inReach(page))
  // A sheet that led here keeps the focus until it has slid away.
  await expect(field).toBeFocused()
  await field.fill(email)
  await page.keyboard.press('Enter')
  await expect(page.getByRole('textbox', {name: 'One-time code'}).and(inReach(page))).toBeFocused()
  return (await sandbox.newMessage()).text
}

/** Kelmora says that it has worked, and goes on from there. */
export async function enterKelmora(page: Page, sandbox: Sandbox, email?: string) {
  await page.keyboard.type(await askForCode(page, sandbox, email))
  await page.getByRole('button', {name: 'Continue', exact: true}).and(inReach(page)).tap()
}
