import {expect, type Page} from '@playwright/test';
import {newMember, pressTab, signIn} from './member';

/** Signs in a member with $27.32 of cash back, who has news to read first. Gives the address. */
export async function openPerks(page: Page) {
  const email = newMember(201);
  await signIn(page, email);
  await pressTab(page, 'Perks');
  for (const news of [/You unlocked 1.25% cash back/, /You got \$.* cash back!/]) {
    await expect(page.getByRole('dialog')).toContainText(news);
    await page.getByRole('button', {exact: true, name: 'Awesome'}).click();
  }
  return email;
}
