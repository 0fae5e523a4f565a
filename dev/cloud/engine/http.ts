import { type IncomingMessage, type ServerResponse } from 'node:http';
import { sendCompressed } from '../../compression';
import { type Credentials, InvalidCredentials } from './identity';

export function credentialsOf({ headers }: IncomingMessage): Credentials {
  const apiKey = headers['x-api-key'];
  return { token: headers.authorization, apiKey: Array.isArray(apiKey) ? apiKey[0] : apiKey };
}

export async function bodyOf(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return chunks.length ? JSON.parse(Buffer.concat(chunks).toString()) : {};
}

/** The browser build comes from another address. */
export function allowBrowsers(response: ServerResponse): void {
  response.setHeader('access-control-allow-origin', '*');
  response.setHeader('access-control-allow-headers', 'Authorization, Content-Type, x-api-key');
}

export function send(response: ServerResponse, status: number, answer: object): void {
  if ('contentType' in answer && 'content' in answer) {
    response.writeHead(status, { 'content-type': String(answer.contentType) }).end(answer.content);
  } else {
    void sendCompressed(response, status, { 'content-type': 'application/json' }, JSON.stringify(answer));
  }
}

export function sendFailure(response: ServerResponse, failure: Error): void {
  const refused = failure instanceof InvalidCredentials;
  const errorType = refused ? failure.errorType : 'BadRequestException';
  send(response, refused ? 401 : 400, { errors: [{ errorType, message: failure.message }] });
}
