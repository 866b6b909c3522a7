/** Mails of the local backend, which reach nobody: each is a file for whoever tries the app. */
import * as fs from 'node:fs';
import * as path from 'node:path';
import { clock } from '../clock.ts';
import type { Mail } from '../services.ts';

const describe = ({ to, replyTo, subject, text, file }: Mail): string =>
  [
    `To: ${to}`,
    ...(replyTo ? [`Reply-To: ${replyTo}`] : []),
    `Subject: ${subject}`,
    `\n${text}`,
    ...(file ? [`\n--- ${file.name} ---\n${file.text}`] : []),
    '',
  ].join('\n');

export function mailsInto(folder: string): (mail: Mail) => void {
  let written = 0;
  return (mail) => {
    fs.mkdirSync(folder, { recursive: true, mode: 0o700 });
    const file = path.join(folder, `${clock.now()}-${(written += 1)}.txt`);
    fs.writeFileSync(file, describe(mail), { mode: 0o600 });
    console.warn(`A mail to ${mail.to}: ${file}`); // of the backend's two streams, `npm start` shows this one
  };
}
