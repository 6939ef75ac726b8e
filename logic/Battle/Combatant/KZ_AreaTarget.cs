namespace Lanterns.Logic;

/// <summary>The slots that each <see cref="KZ_ActionArea"/> covers, in the order in which they are hit.</summary>
public static class KZ_AreaTarget
{
    private static readonly int[][] Slots =
    [
        [0],
        [0],
        [0, 1, 2, 3, 4, 5, 6, 7, 8],
        [4, 3, 7, 5, 1],
        [0, 1, 2],
        [3, 4, 5],
        [6, 7, 8],
        [6, 3, 0],
        [0, 2, 4, 6, 8],
        [0, 2, 3, 5, 6, 8],
        [2, 4, 6],
        [0, 4, 8],
        [0, 2, 6, 8],
        [1, 3, 5, 7],
        [3, 4, 5, 6, 7, 8],
        [0, 1, 2, 3, 4, 5],
        [0, 1, 2, 4, 6, 7, 8],
        [0, 2, 3, 4, 5, 6, 8],
        [6, 3, 0],
        [7, 4, 1],
        [8, 5, 2],
        [0, 1, 2, 3, 4, 5, 6, 7, 8],
    ];

    /// <summary>For <see cref="KZ_ActionArea.ROW"/>, add the row's number to each slot.</summary>
    public static ReadOnlySpan<int> slot(KZ_ActionArea area) => Slots[(uint)area < (uint)Slots.Length ? (int)area : 0];
}
