import { expect, test } from '@playwright/test';
import fs from 'node:fs';
import http from 'node:http';

test('the built app opens', async ({ page }) => {
  const server = http.createServer((request, response) => {
    const file = `dist/web${request.url === '/' ? '/index.html' : request.url}`;
    response.end(fs.existsSync(file) ? fs.readFileSync(file) : '');
  });
  await new Promise<void>((ready) => server.listen(0, ready));
  const address = server.address();
  await page.goto(`http://localhost:${typeof address === 'object' ? address?.port : ''}`);
  await expect(page.getByText('Quorel')).toBeVisible();
  server.close();
});
