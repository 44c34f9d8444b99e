import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { AgreementType } from '../../app/screens/account/AgreementType';

const pathOf = (type: AgreementType) => `/agreements/${type}.md`;

export const agreementUrl = (origin: string, type: AgreementType) => origin + pathOf(type);

/** The texts that a new user agrees to. */
export function agreements(server: FastifyInstance) {
  for (const type of Object.values(AgreementType))
    server.get(pathOf(type), async (_request, reply) =>
      reply.type('text/markdown; charset=utf-8').send(await readFile(join(__dirname, `${type}.md`))),
    );
}
