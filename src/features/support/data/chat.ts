/** Who writes, and from where. Every message to the chat server carries it. */
export interface ChatSender {
  tenant: string;
  projectName: string;
  channel: string;
  /** The signed-in user. */
  clientId?: string;
  /** A record as JSON text: who and where the user is. */
  customActionData: string;
}

export interface ChatRequest extends ChatSender {
  conversationId: string;
  /** The same when a message is sent again because nothing has confirmed it. */
  id: string;
  type: 'start' | 'continue' | 'message' | 'end';
  text?: string;
}

export interface ChatButton {
  title: string;
}

/** What the chat server sends: that a message has arrived there, or one of its own. */
export interface ChatAnswer {
  type: 'received' | 'message';
  id: string;
  /** May hold markdown or HTML. */
  text?: string;
  /** What the user may answer by a press. */
  buttons?: ChatButton[];
  /** From now on the window speaks this language. */
  language?: string;
}

const TENANT = 'vevozuroro';
const PROJECT_NAME = 'MorvantaV2';

/** What is absent leaves the data: a guest without a place sends the language alone. */
export const chatSender = (
  channel: string,
  uid?: string,
  position?: { latitude: number; longitude: number },
): ChatSender => ({
  tenant: TENANT,
  projectName: PROJECT_NAME,
  channel,
  clientId: uid,
  customActionData: JSON.stringify({
    user_id: uid,
    lat: position?.latitude,
    long: position?.longitude,
    language: 'TR',
  }),
});
