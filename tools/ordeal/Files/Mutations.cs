/*
 * Run first tries each sample undamaged, because a later failure says nothing if the whole file
 * already fails. Each round then picks a sample, lets Damage change a copy of its bytes, and hands
 * them to Sample.Try, which gives null or a text about what went wrong. Inputs that fail are kept
 * for study, and one failure is enough for exit code 1.
 */
using System.Text;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>
/// Damages good files at random and lets a game read them. The game must report the damage in its log, must not crash, and must
/// not take any data from a file that is no longer valid JSON.
/// </summary>
internal static class Mutations
{
    private static readonly byte[][] Values = Utf8(
        "null", "true", "-1", "0.5", "1e999", "99999999999", "\"x\"", "\"7\"", "\"\\ud83d\"", "[]", "{}", "[1]", "{\"id\":1}", "[{}]");

    private static readonly byte[][] Splinters = Utf8("\"", "{", "}", "[", "]", ",", ":", "\\u0000", "//", "\u00ff");

    public static int Run(int count)
    {
        string root = Directory.CreateTempSubdirectory("lanterns-mutations").FullName;
        var place = new Place(root);
        place.WriteSettings();
        List<Sample> samples = [.. Sample.Tables(place), .. Sample.Account(place)];
        foreach (Sample sample in samples)
        {
            if (sample.Try(sample.Bytes) is { } failure)
            {
                Console.WriteLine($"{sample.File} is not even good when it is whole: {failure}");
                return 1;
            }
        }
        int failures = 0, broken = 0;
        for (int i = 0; i < count; i++)
        {
            // The round number is the seed, so the number in a kept file's name repeats the same
            // choices, as long as the samples and the order of the random calls stay the same.
            var random = new Random(i);
            Sample sample = samples[random.Next(samples.Count)];
            byte[] bytes = Damage(sample.Bytes, random);
            string? failure = sample.Try(bytes);
            broken += Json.Parse(bytes).IsObject ? 0 : 1;
            if (failure != null)
            {
                failures++;
                // Lies outside root, which is deleted at the end.
                string kept = Path.Combine(Path.GetTempPath(), $"mutation-{i}-{Path.GetFileName(sample.File)}");
                File.WriteAllBytes(kept, bytes);
                Console.WriteLine($"{kept}: {failure}");
                if (failures == 20)
                {
                    break;
                }
            }
        }
        Directory.Delete(root, recursive: true);
        Console.WriteLine($"{count} damaged files, {broken} of them no JSON any more, {failures} failures");
        return failures == 0 ? 0 : 1;
    }

    private static byte[][] Utf8(params string[] texts) => [.. texts.Select(Encoding.UTF8.GetBytes)];

    /// <summary>Half of the files stay valid JSON and only get wrong values, to reach the code behind the parser.</summary>
    public static byte[] Damage(byte[] good, Random random)
    {
        List<byte> bytes = [.. good];
        bool isGentle = random.Next(2) == 0;
        // One to three changes, as the upper bound is exclusive. An emptied file ends the loop,
        // since no index would be valid.
        for (int i = random.Next(1, 4); i > 0 && bytes.Count > 0; i--)
        {
            int place = random.Next(bytes.Count);
            switch (isGentle ? 0 : random.Next(5))
            {
                case 0:
                    Replace(bytes, place, Values[random.Next(Values.Length)]);
                    break;
                case 1:
                    bytes[place] = (byte)random.Next(256);
                    break;
                case 2:
                    bytes.InsertRange(place, Splinters[random.Next(Splinters.Length)]);
                    break;
                case 3:
                    // Clipped at the end: of 10 bytes, place 7 loses at most 3.
                    bytes.RemoveRange(place, Math.Min(random.Next(1, 30), bytes.Count - place));
                    break;
                default:
                    bytes.RemoveRange(place, bytes.Count - place);
                    break;
            }
        }
        return [.. bytes];
    }

    /// <summary>Replaces the value after the next colon, whatever it is.</summary>
    private static void Replace(List<byte> bytes, int place, byte[] value)
    {
        // Without a further colon IndexOf gives -1, so start is 0 and nothing is replaced.
        int start = bytes.IndexOf((byte)':', place) + 1;
        int end = start;
        int depth = 0;
        // Brackets are counted so that a nested value goes as a whole: in {"a":[1,2],"b":3} from
        // place 0, start is 5 and end stops at 10, the comma after the list.
        while (start > 0 && end < bytes.Count && !(depth == 0 && bytes[end] is (byte)',' or (byte)'}' or (byte)']'))
        {
            depth += bytes[end] is (byte)'{' or (byte)'[' ? 1 : bytes[end] is (byte)'}' or (byte)']' ? -1 : 0;
            end++;
        }
        if (end > start)
        {
            bytes.RemoveRange(start, end - start);
            bytes.InsertRange(start, value);
        }
    }
}
