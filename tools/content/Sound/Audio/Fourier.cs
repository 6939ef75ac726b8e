using System.Collections.Concurrent;
using System.Numerics;

namespace Lanterns.Content.Sound;

/// <summary>The fast Fourier transform, for echoes and measurements.</summary>
internal static class Fourier
{
    private static readonly ConcurrentDictionary<int, Complex[]> Circles = [];

    /// <summary>Transforms in place; the length must be a power of two.</summary>
    public static void Forward(Complex[] data)
    {
        int bits = BitOperations.Log2((uint)data.Length);
        for (uint i = 0; i < data.Length; i++)
        {
            uint mirrored = Reverse(i, bits);
            if (mirrored > i)
            {
                (data[i], data[mirrored]) = (data[mirrored], data[i]);
            }
        }
        var turns = Circles.GetOrAdd(data.Length, Circle);
        for (int half = 1; half < data.Length; half *= 2)
        {
            int stride = data.Length / (2 * half);
            for (int start = 0; start < data.Length; start += 2 * half)
            {
                for (int i = 0; i < half; i++)
                {
                    var odd = data[start + i + half] * turns[i * stride];
                    var even = data[start + i];
                    data[start + i] = even + odd;
                    data[start + i + half] = even - odd;
                }
            }
        }
    }

    public static void Back(Complex[] data)
    {
        Forward(data);
        Array.Reverse(data, 1, data.Length - 1);
        for (int i = 0; i < data.Length; i++)
        {
            data[i] /= data.Length;
        }
    }

    private static Complex[] Circle(int length) =>
        [.. Enumerable.Range(0, length / 2).Select(i => Complex.FromPolarCoordinates(1, -2 * Math.PI * i / length))];

    private static uint Reverse(uint value, int bits)
    {
        uint mirrored = 0u;
        for (int i = 0; i < bits; i++, value >>= 1)
        {
            mirrored = mirrored << 1 | value & 1;
        }
        return mirrored;
    }
}
