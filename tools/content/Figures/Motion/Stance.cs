namespace Lanterns.Content.Figures;

/// <summary>A figure at one moment: what its parts do, and its face. Parts that aren't named just go along.</summary>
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
