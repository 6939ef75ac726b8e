namespace Lanterns.App;

/// <summary>Something that the guide tells new players at home.</summary>
/// <param name="Screen">points to the button of the screen where it can be done</param>
/// <param name="Button">points to the button there, if the screen has several</param>
internal sealed record Lesson(Func<bool> IsDue, Hint Screen, Hint? Button = null)
{
    /// <summary>It shows where something is: players who have been there once know it.</summary>
    public bool IsOnce { get; init; }
}

/// <summary>What was said since the game was started, the latest last. What can wait isn't said twice in one evening.</summary>
internal sealed class HeardLessons : List<Lesson>;
