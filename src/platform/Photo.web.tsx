import type { PhotoProps } from './Photo.types';

export function Photo({ source, fit, onLoad, onError }: PhotoProps) {
  const uri = typeof source === 'object' ? source.uri : String(source);
  return (
    <img
      // Else the last one would stay until the next has come.
      key={uri}
      src={uri}
      alt=""
      draggable={false}
      decoding="async"
      onLoad={onLoad}
      onError={({ currentTarget }) => {
        // As on phones, nothing stands for a picture that doesn't come.
        currentTarget.style.visibility = 'hidden';
        onError?.();
      }}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
    />
  );
}
