namespace Lanterns.App;

/// <summary>When a login asks for something: some of it builds on what came before.</summary>
internal enum LoginTurn
{
    Gifts, WelcomeBack, Friends, Characters, Titles, Achievements, DailyAchievements, Affection, Weapons, Locks, Party,
}
