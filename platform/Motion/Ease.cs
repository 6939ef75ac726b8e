namespace Lanterns.Platform;

/// <summary>How the speed of a movement changes.</summary>
public enum Ease
{
    Even,

    /// <summary>Starts slowly.</summary>
    SineIn,

    /// <summary>Ends slowly.</summary>
    SineOut,
    SineInOut,

    /// <summary>Waits, and jumps at the end.</summary>
    Step,
}

public static class Eases
{
    /// <param name="time">from 0 to 1</param>
    /// <returns>how much of the way is done</returns>
    public static float Of(this Ease ease, float time) => ease switch
    {
        Ease.SineIn => 1 - MathF.Cos(time * MathF.PI / 2),
        Ease.SineOut => MathF.Sin(time * MathF.PI / 2),
        Ease.SineInOut => (1 - MathF.Cos(time * MathF.PI)) / 2,
        Ease.Step => time < 1 ? 0 : 1,
        _ => time,
    };
}
