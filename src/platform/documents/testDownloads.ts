import { File } from 'expo-file-system';

/**
 * In tests files are kept in memory, and that package's downloads return made-up content. This
 * makes them use the test's network instead.
 */
export function downloadFromNetwork(): void {
  File.downloadFileAsync = async (address, place, { headers } = {}) => {
    const answer = await fetch(address, { headers });
    if (!answer.ok) throw new Error(`response has status: ${answer.status}`);
    const file = new File(place);
    file.write(await answer.text());
    return file;
  };
}
