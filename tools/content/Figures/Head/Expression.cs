/*
 * Holds the settings from which Face and Eyes draw a mood. For turns a person's usual expression
 * into the one for a moment: Blink and Speaking change one feature and keep the rest, Fierce, Joy,
 * Hurt and Gone replace the whole face with a shared preset, and other moods return the expression
 * unchanged.
 */
namespace Lanterns.Content.Figures;

/// <summary>A facial expression. For the brows, down and inwards is +.</summary>
public sealed record Expression(EyeState Eyes, MouthShape Mouth, float Open = 1, float BrowTilt = 0, float BrowY = 0)
{
    /// <summary>
    /// Brows stay at their resting height here; a negative BrowY in the presets below raises them.
    /// </summary>
    public static readonly Expression Calm = new(EyeState.Open, MouthShape.Small);
    public static readonly Expression Smile = new(EyeState.Open, MouthShape.Smile, BrowY: -3);
    public static readonly Expression Grin = new(EyeState.Open, MouthShape.Laugh, BrowY: -5);
    /// <summary>
    /// Open matters only with EyeState.Open, where values below 1 lower the upper lid.
    /// </summary>
    public static readonly Expression Smirk = new(EyeState.Open, MouthShape.Smirk, Open: .86f, BrowTilt: 8, BrowY: 1);
    public static readonly Expression Fierce = new(EyeState.Open, MouthShape.Shout, Open: .92f, BrowTilt: 16, BrowY: 6);
    public static readonly Expression Joy = new(EyeState.Arched, MouthShape.Laugh, BrowY: -8);
    public static readonly Expression Hurt = new(EyeState.Squeezed, MouthShape.Ouch, BrowTilt: -14, BrowY: 2);
    public static readonly Expression Gone = new(EyeState.Shut, MouthShape.Sad, BrowTilt: -12, BrowY: 2);

    /// <summary>The face for a moment of a clip.</summary>
    public Expression For(Mood mood) => mood switch
    {
        Mood.Blink => this with { Eyes = EyeState.Shut },
        Mood.Fierce => Fierce,
        Mood.Joy => Joy,
        Mood.Hurt => Hurt,
        Mood.Gone => Gone,
        Mood.Speaking => this with { Mouth = Mouth == MouthShape.Laugh ? MouthShape.Smile : MouthShape.Ouch },
        _ => this,
    };
}
