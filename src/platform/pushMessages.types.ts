export interface PushMessage {
  /** Carries a link into the app under `dynamicLink`. */
  data?: Record<string, unknown>;
}

export type MessageListener = (message: PushMessage) => void;
