namespace Lanterns.App;

/// <summary>Something that new captains are told at home.</summary>
/// <param name="Room">points to the room in which it can be done</param>
/// <param name="Button">points to the button there, if the room has several</param>
internal sealed record Lesson(Func<bool> IsDue, Hint Room, Hint? Button = null);

/// <summary>What was said since the game was started, the latest last. What can wait isn't said twice in one evening.</summary>
internal sealed class HeardLessons : List<Lesson>;
