namespace Lanterns.App;

/// <summary>Magic stones as a pile, whose size gives an idea of their number.</summary>
public sealed class StonePile : Component
{
    /// <summary>The numbers at which the next larger pile begins.</summary>
    private static readonly IReadOnlyList<int> From = [20, 50, 100, 200, 500];

    /// <summary>Where the stones of each pile lie, from the back to the front, and how large they are.</summary>
    private static readonly IReadOnlyList<IReadOnlyList<Vector3>> Piles =
    [
        [new(0, 0, 104)],
        [new(-19, -6, 85), new(20, 4, 85)],
        [new(0, 19, 77), new(-28, -13, 77), new(28, -13, 77)],
        [new(-17, 22, 71), new(18, 20, 71), new(-34, -15, 71), new(31, -17, 71)],
        [new(0, 31, 67), new(-32, 9, 67), new(32, 9, 67), new(-17, -20, 73), new(18, -20, 73)],
        [new(0, 48, 58), new(-28, 28, 62), new(29, 28, 62), new(-48, -6, 67), new(48, -6, 67), new(0, 5, 73), new(-28, -32, 75), new(29, -32, 75)],
    ];

    [Child("Stone{0}")] private readonly Sprite[] stones = null!;

    /// <summary>What it shows until <see cref="Show"/> is called.</summary>
    public int Count { get; set; } = 1;

    public void Show(int count)
    {
        IReadOnlyList<Vector3> pile = Piles[From.Count(least => count >= least)];
        for (int i = 0; i < stones.Length; i++)
        {
            stones[i].Node.Active = i < pile.Count;
            if (i < pile.Count)
            {
                (stones[i].Node.X, stones[i].Node.Y, stones[i].Size) = (pile[i].X, pile[i].Y, new(pile[i].Z));
            }
        }
    }

    protected override void OnCreated() => Show(Count);
}
