import { CurrentConfig } from './currentConfig';

type Version = 'v3' | 'v4';

function getServiceUrl(name = '', version: Version = 'v3'): string {
  return name ? `${CurrentConfig.API_SERVER}/${name}/${version}` : CurrentConfig.API_SERVER;
}

export const serverConfig = {
  authHost: CurrentConfig.AUTH_SERVER,
  publicUrl: CurrentConfig.PUBLIC_SERVER,
  clientId: CurrentConfig.CLIENT_ID,
  clientSecret: CurrentConfig.CLIENT_SECRET,
  getServiceUrl,
  parseVersion: (serviceKey: string): Version => (serviceKey.endsWith('V2') ? 'v4' : 'v3'),
  parseServiceNameWithoutVersion: (serviceKey: string) => serviceKey.replace('V2', ''),
  getAnonymousApiUrl: (name: string, version: Version) =>
    getServiceUrl(name, version).replace('/api/', '/anonymous-api/'),
};
