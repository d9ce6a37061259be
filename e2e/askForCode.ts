import type {Page} from '@playwright/test'
import {expect, type Sandbox} from './journey'

/** On the first page of the login; answers with the code that was sent, once there is a field for it. */
export async function askForCode(page: Page, sandbox: Sandbox, email = 'code@zorvani.example') {
  const field = page.getByRole('textbox')
  // A sheet that led here keeps the focus until it has slid away.
  await expect(field).toBeFocused()
  await field.fill(email)
  await page.keyboard.press('Enter')
  await expect(page.getByRole('textbox', {name: 'One-time code'})).toBeFocused()
  return (await sandbox.newMessage()).text
}
