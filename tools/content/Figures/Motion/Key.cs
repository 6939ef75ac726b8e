namespace Lanterns.Content.Figures;

/// <summary>A keyframe: the time, the value, the face from then on, and how the value is reached.</summary>
public readonly record struct Key<T>(float Time, T Value, Mood Mood = Mood.Own, Ease Ease = Ease.Soft) where T : IMixable<T>;
