namespace Lanterns.App;

/// <summary>The order of the requests that follow a login: some need what others have fetched.</summary>
internal enum LoginTurn
{
    Gifts, WelcomeBack, Friends, Characters, Titles, Achievements, DailyAchievements, Affection, Weapons, Locks, Party,
}
