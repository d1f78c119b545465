export async function readFileBytes(address: string) {
  const reply = await fetch(address);
  return new Uint8Array(await reply.arrayBuffer());
}
