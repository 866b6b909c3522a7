import { APP_WEBSITE_LINK } from '../core/constants/options';
import { addHttpsCloudTask } from './TaskManager';

/** What an opened link stands for: itself, unless the backend knows it as a short one. Needs the backend for those. */
export async function readFullLink(link: string): Promise<string> {
  if (link.startsWith(APP_WEBSITE_LINK)) {
    return link;
  }
  const { result } = await addHttpsCloudTask('getFullLink', { shortLink: link });
  return result.link ?? link;
}
