import { providerAccount } from './providerAccount';

export const signInWithFacebook = () => providerAccount('facebook', 'facebook-mila');
