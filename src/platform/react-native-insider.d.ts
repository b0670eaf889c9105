// The library has no types of its own. These are the parts that the app uses.

declare module 'react-native-insider' {
  import type { EngagementPayload } from '#/platform/engagement.types';
  import type InsiderIdentifier from 'react-native-insider/src/InsiderIdentifier';

  export interface InsiderUser {
    login(identifiers: InsiderIdentifier, onDone: (insiderId?: string) => void): void;
    logout(): void;
    setBirthday(value?: Date): void;
    setAge(value?: number): void;
    setGender(value?: number): void;
    setName(value?: string): void;
    setSurname(value?: string): void;
    setEmailOptin(value?: boolean): void;
    setSMSOptin(value?: boolean): void;
    setPushOptin(value?: boolean): void;
    setLanguage(value?: string): void;
    setLocale(value?: string): void;
    setCustomAttributeWithString(name: string, value: string): void;
    setCustomAttributeWithInt(name: string, value?: number): void;
    setCustomAttributeWithBoolean(name: string, value: boolean): void;
  }

  export interface InsiderProduct {
    setSalePrice(value?: number): this;
    setQuantity(value?: number): this;
    setCustomAttributeWithString(name: string, value: string): this;
    setCustomAttributeWithBoolean(name: string, value: boolean): this;
  }

  export interface InsiderEvent {
    addParameterWithString(name: string, value: string): this;
    addParameterWithBoolean(name: string, value: boolean): this;
    addParameterWithArray(name: string, value: readonly unknown[]): this;
    build(): void;
  }

  const Insider: {
    init(
      partnerName: string,
      appGroup: string,
      callback: (type: number, payload?: EngagementPayload) => void,
    ): void;
    getCurrentUser(): InsiderUser | undefined;
    registerWithQuietPermission(isQuiet: boolean): void;
    tagEvent(name: string): InsiderEvent;
    createNewProduct(
      id: string,
      name: string,
      taxonomy: string[],
      imageUrl: string,
      price: number,
      currency: string,
    ): InsiderProduct;
    itemPurchased(saleId: string, product: InsiderProduct): void;
    itemAddedToCart(product: InsiderProduct): void;
    itemRemovedFromCart(productId: string): void;
    cartCleared(): void;
    visitHomePage(): void;
    visitListingPage(names: string[]): void;
    visitProductDetailPage(product: InsiderProduct): void;
    getContentIntWithName: InsiderContent<number>;
    getContentBoolWithName: InsiderContent<boolean>;
    visitCartPage(products: InsiderProduct[]): void;
    signUpConfirmation(): void;
    setActiveForegroundPushView(): void;
  };
  export default Insider;

  export type InsiderContent<T> = (
    name: string,
    fallback: T,
    dataType: number,
    onAnswer: (value: T) => void,
  ) => void;
}

declare module 'react-native-insider/src/InsiderIdentifier' {
  export default class InsiderIdentifier {
    addUserID(value?: string): this;
    addEmail(value?: string): this;
    addPhoneNumber(value?: string): this;
  }
}
