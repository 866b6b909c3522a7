import { addHttpsCloudTask } from '../../cloud/TaskManager';
import type { Push } from '../../model/pushes/push';
import type { Writer } from '../queue/writer';
import { tolerateRefusal } from './write';

/** Some people have no phone, or take no messages from the user. */
const send = ({ uid, notificationKey, userInfo }: Push): Promise<void> =>
  tolerateRefusal(
    addHttpsCloudTask('sendPushNotification', {
      uid,
      notification: { notificationKey, userInfo, category: userInfo.actionKeys ? 'accept_reject' : '' },
    }),
    'Unable to tell somebody of an alarm',
  );

/** Who gave no answer is left for another attempt: the others would read it again and again. */
export const tellOthers: Writer<'tellOthers'> =
  ({ connect, pushes }) =>
  async () => {
    if (connect.length > 0) {
      await tolerateRefusal(addHttpsCloudTask('addConnections', { uids: connect.join() }), 'Unable to connect people');
    }
    const attempts = await Promise.allSettled(pushes.map(send));
    const failed = attempts.filter((attempt) => attempt.status === 'rejected');
    if (failed[0] && failed.length === pushes.length) {
      throw failed[0].reason;
    }
    return { connect: [], pushes: pushes.filter((_, place) => attempts[place]?.status === 'rejected') };
  };
