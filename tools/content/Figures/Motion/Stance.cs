namespace Lanterns.Content.Figures;

/// <summary>
/// A figure at one moment: how its parts have moved, and its mood. Parts that aren't listed only follow their parents.
/// </summary>
public sealed class Stance(Mood mood = Mood.Own)
{
    private readonly Dictionary<string, Move> moves = [];

    public Mood Mood { get; } = mood;

    public Move this[string part]
    {
        get => moves.GetValueOrDefault(part, Move.None);
        set => moves[part] = value;
    }
}
