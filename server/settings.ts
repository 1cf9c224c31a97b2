/** What the owner of a server decides, by environment variables: `docs/hosting.md` tells of each. */
import { join } from 'node:path';

export const given = (name: string, otherwise = '') => process.env[`QUILLMOOR_${name}`] || otherwise;
const isOn = (name: string) => given(name) === '1';
const listOf = (name: string) =>
  given(name)
    .split(/[\s,]+/)
    .filter(Boolean);

/** `home`: the project's folder. */
export function readSettings(home: string) {
  return {
    data: given('DATA', join(home, 'data')),
    /** One that several servers share; nothing lies in the folder then. */
    database: given('DATABASE'),
    /** The addresses that players type in, where a proxy hides them from the server. */
    addresses: listOf('ADDRESS'),
    /** Proxies that are believed when they tell who asks; those on this machine always are. */
    proxies: ['loopback', ...listOf('PROXY')],
    isDev: isOn('DEV'),
    isChinaServer: isOn('CHINA'),
    testDeviceId: given('TEST_DEVICE'),
    testStore: isOn('TEST_STORE'),
    trustsSignIns: isOn('TRUST_SIGN_INS'),
    maker: given('MAKER'),
    contact: given('CONTACT'),
  };
}

export type Settings = ReturnType<typeof readSettings>;
