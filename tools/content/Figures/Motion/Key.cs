namespace Lanterns.Content.Figures;

/// <summary>What a figure does at one time of a clip, its face until the next key, and how the value is reached.</summary>
public readonly record struct Key<T>(float Time, T Value, Mood Mood = Mood.Own, Ease Ease = Ease.Soft) where T : IMixable<T>;
