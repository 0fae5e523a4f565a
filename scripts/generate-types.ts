import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { codegen } from '@graphql-codegen/core';
import * as operations from '@graphql-codegen/typescript-operations';
import { Kind, parse, visit, type DocumentNode } from 'graphql';

const root = path.resolve(__dirname, '..');
const documentsFolder = path.join(root, 'src/api/documents');
const schemaFile = path.join(root, 'dev/cloud/schema.graphql');
const typesFile = path.join(root, 'src/api/documents/schema.generated.ts');

interface NamedDocument {
  name: string;
  file: string;
  document: DocumentNode;
}

const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** getCustomer gives GetCustomer, and GET_REPORTS gives GetReports. */
const typeName = (constant: string) =>
  constant === constant.toUpperCase()
    ? constant.toLowerCase().split('_').map(capitalise).join('')
    : capitalise(constant);

/** Every exported document once, in the order of the files, named after its constant. */
function readDocuments(): NamedDocument[] {
  const texts = new Map<string, NamedDocument>();
  for (const file of readdirSync(documentsFolder).sort()) {
    if (file === 'index.ts' || file.endsWith('.test.ts')) continue;
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- the files are found by looking
    const constants = require(path.join(documentsFolder, file)) as Record<string, unknown>;
    for (const [constant, text] of Object.entries(constants).sort()) {
      if (typeof text !== 'string' || !/^\s*(query|mutation|subscription)\b/.test(text)) continue;
      if (texts.has(text)) continue;
      texts.set(text, {
        name: typeName(constant),
        file: capitalise(path.parse(file).name),
        document: parse(text),
      });
    }
  }
  const documents = [...texts.values()];
  const isTaken = (name: string) => documents.filter((other) => other.name === name).length > 1;
  return documents.map((entry) =>
    isTaken(entry.name) ? { ...entry, name: entry.file + entry.name } : entry,
  );
}

/** Operation names repeat from document to document, and some have none; the types need one name each. */
const renameOperation = ({ name, document }: NamedDocument) =>
  visit(document, {
    OperationDefinition: (operation) => ({
      ...operation,
      name: { kind: Kind.NAME, value: name },
    }),
  });

async function generateTypes(): Promise<string> {
  const config = {
    namingConvention: 'keep',
    dedupeOperationSuffix: true,
    scalars: { TextOrNumber: 'string | number' },
  };
  return codegen({
    filename: typesFile,
    schema: parse(readFileSync(schemaFile, 'utf8')),
    documents: readDocuments().map((entry) => ({
      location: entry.name,
      document: renameOperation(entry),
    })),
    config,
    plugins: [{ operations: {} }],
    pluginMap: { operations },
  });
}

async function main() {
  const types = await generateTypes();
  if (!process.argv.includes('--check')) return writeFileSync(typesFile, types);
  if (readFileSync(typesFile, 'utf8') !== types) {
    throw new Error('The types are older than the documents: run "npx tsx scripts/generate-types.ts".');
  }
}

main().catch((failure: Error) => {
  console.error(failure.message);
  process.exitCode = 1;
});
