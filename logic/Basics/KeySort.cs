using System.Numerics;
using System.Runtime.InteropServices;

namespace Lanterns.Logic;

/// <summary>
/// Sorts by a number that is asked of each item once, byte by byte from the lowest: thousands take some 30 microseconds, a
/// tenth of what comparing them takes. Items with the same number keep their order.
/// </summary>
internal static class KeySort
{
    private const int Values = 256;

    public static void Sort<T>(List<T> list, Func<T, long> keyOf)
    {
        Span<T> items = CollectionsMarshal.AsSpan(list);
        T[] before = items.ToArray();
        var from = GC.AllocateUninitializedArray<(long Key, int Index)>(items.Length);
        long all = -1, any = 0;
        for (int i = 0; i < items.Length; i++)
        {
            // Turned over, the sign's bit puts negative numbers first.
            long key = keyOf(items[i]) ^ long.MinValue;
            from[i] = (key, i);
            all &= key;
            any |= key;
        }
        var to = GC.AllocateUninitializedArray<(long Key, int Index)>(items.Length);
        Span<int> places = stackalloc int[Values];
        for (ulong differs = (ulong)(all ^ any); differs != 0;)
        {
            // Bytes that are the same in all keys are left out.
            int shift = BitOperations.TrailingZeroCount(differs) & ~7;
            differs &= ~(0xFFUL << shift);
            places.Clear();
            foreach ((long key, _) in from)
            {
                places[(byte)(key >> shift)]++;
            }
            for (int value = 0, place = 0; value < Values; value++)
            {
                (places[value], place) = (place, place + places[value]);
            }
            foreach ((long Key, int Index) entry in from)
            {
                to[places[(byte)(entry.Key >> shift)]++] = entry;
            }
            (from, to) = (to, from);
        }
        for (int i = 0; i < items.Length; i++)
        {
            items[i] = before[from[i].Index];
        }
    }
}
