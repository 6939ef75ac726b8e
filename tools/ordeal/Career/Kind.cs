using Lanterns.FightTool;

namespace Lanterns.Ordeal.Career;

/// <summary>Somebody who plays the game, and how.</summary>
/// <param name="Minds">what they think of in fights</param>
/// <param name="RaisesRarest">feeds the rarest first, however long it takes until they are of use</param>
/// <param name="EatsFruits">goes on with what a stamina fruit gives</param>
/// <param name="Every">comes on each day, on every second, ...</param>
internal sealed record Kind(string Name, Minds Minds, bool RaisesRarest = false, bool EatsFruits = false, int Every = 1)
{
    public static Kind Usual { get; } = new("usual", Minds.All);

    public static IReadOnlyList<Kind> All { get; } =
    [
        new("fan", Minds.All, RaisesRarest: true, EatsFruits: true),
        Usual,
        new("tapper", Minds.Targets | Minds.Places),
        new("guest", Minds.All, Every: 2),
    ];
}
