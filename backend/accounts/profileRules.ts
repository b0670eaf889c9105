/** What is wrong with a person's names, as the code of its text. */
export const faultInNames = (firstname: string, lastname: string): string | undefined =>
  faultInName(firstname, 'FirstName') ?? faultInName(lastname, 'LastName');

function faultInName(name: string, field: 'FirstName' | 'LastName') {
  const { length } = name.trim();
  if (length === 0) return `${field}FieldCannotBeNullOrEmpty`;
  if (!/^[\p{L}\s.]+$/u.test(name)) return `${field}CanOnlyContainLettersAndDots`;
  if (length < 2) return `${field}MustBeAtLeastTwoCharacters`;
  if (length > 50) return `${field}MustBeAtMostFiftyCharacters`;
  return undefined;
}
