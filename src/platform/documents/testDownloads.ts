import { File } from 'expo-file-system';

/**
 * Tests keep their files in memory, and the downloads of that stand-in invent what they bring. Call
 * this to have them ask the network that the test plays.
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
