/*
 * Takes feedback and runs the shopper's conversations with the support bot. Both ways of posting a
 * message end in `takeMessage`, which writes into the conversation it is given or begins a new
 * one.
 */
import { Hono } from 'hono';

import {
  fieldError,
  localeOf,
  member,
  notFound,
  readBody,
  readJson,
  recordsOf,
  Refusal,
  send,
  sendAsWritten,
  textOf,
  type Body,
  type Call,
  type ServerEnv,
} from '../http';
import { newToken } from '../ids';
import { languageOf } from '../pages/texts';
import { begin, conversationsOf, write, type Conversation } from '../supportBot/conversations';

export const supportRoutes = new Hono<ServerEnv>();

supportRoutes.get('/v1/shopper/JWTKey', (c) => {
  member(c);
  return send(c, { key: newToken() });
});

/**
 * The text may have 1 to 999 characters.
 */
const isFeedback = ({ feedback, submitted_from }: Body) =>
  typeof feedback === 'string' &&
  feedback.length > 0 &&
  feedback.length < 1000 &&
  textOf(submitted_from) !== '';

supportRoutes.post('/v1/feedback', async (c) => {
  member(c);
  const records = recordsOf(await readJson(c));
  // `every` is true for an empty list, hence the check of the length. One bad record refuses the
  // whole batch.
  if (records.length === 0 || !records.every(isFeedback))
    throw new Refusal(400, { error: 'invalid_feedback' });
  return send(c, {});
});

const base = '/supportbot-proxy/users/me/conversations';

function conversationNamed(c: Call): Conversation {
  // Searches the caller's own conversations, so another shopper's id isn't found here.
  const conversation = conversationsOf(member(c)).find(({ id }) => String(id) === c.req.param('id'));
  if (!conversation) throw notFound('conversation');
  return conversation;
}

/** The bot's answer is in the history by the time that this answers. */
async function takeMessage(c: Call, into?: Conversation) {
  const shopper = member(c);
  const content = textOf((await readBody(c)).content);
  // Checked before `begin`, so an empty message opens no conversation.
  if (!content) throw fieldError(c, 'content', 'required');
  const conversation = into ?? begin(conversationsOf(shopper));
  write(conversation, shopper, content, languageOf(localeOf(c)));
  return send(c, { conversation_id: conversation.id }, 201);
}

// `messages` is blanked on a copy, so the stored conversation keeps them. The latest active
// conversation comes first.
supportRoutes.get(base, (c) =>
  sendAsWritten(
    c,
    conversationsOf(member(c))
      .map((conversation) => ({ ...conversation, messages: undefined }))
      .sort((one, other) => other.last_message_at.localeCompare(one.last_message_at)),
  ),
);
supportRoutes.get(`${base}/:id`, (c) => sendAsWritten(c, conversationNamed(c)));
supportRoutes.post(base, (c) => takeMessage(c));
supportRoutes.post(`${base}/:id/messages`, (c) => takeMessage(c, conversationNamed(c)));
