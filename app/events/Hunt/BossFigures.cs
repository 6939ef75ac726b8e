using System.Globalization;

namespace Lanterns.App;

/// <summary>What all views of a raid boss share: who has found it, its remaining life, and how long it stays.</summary>
public sealed class BossFigures : Component
{
    [Child("Lv")] private readonly Text level = null!;
    [Child("Name")] private readonly Text finder = null!;
    [Child("HpBar")] private readonly LifeBar bar = null!;
    [Child("Hp")] private readonly Text life = null!;
    [Child("Sleep")] private readonly Text sleep = null!;
    [Child("Clock")] private readonly Node clock = null!;
    [Child("Clock/Time")] private readonly Countdown time = null!;
    [Child("Combo")] private readonly Node Combo = null!;
    [Child("Combo/Rate")] private readonly Text rate = null!;

    /// <summary>Runs when the time runs out while this is visible.</summary>
    public Action? Ended { get; set; }

    public static bool IsThere(KZ_RaidBossInfo info) => info is { bossHP: > 0, timeLeft: > 0 };

    public static bool IsOwn(KZ_RaidBossInfo info) => info.ownerUID == KZ_GlobalData.Instance.playerData.UID;

    public void Show(KZ_RaidBossInfo info)
    {
        int left = Math.Max(0, info.bossHP), state = Whale.SleepOf(left, info.bossMaxHP);
        level.Write($"Lv. {info.level}");
        finder.Words = string.Format(CultureInfo.InvariantCulture, ST.s(1312303), info.ownerName);
        life.Write($"{left:#,0}/{info.bossMaxHP:#,0}");
        bar.SetHP(left, Math.Max(1, info.bossMaxHP));
        bar.Arrive();
        (sleep.Words, sleep.Color) = (Whale.NameOf(state), Whale.InkOf(state));
        clock.Active = IsThere(info);
        if (clock.Active)
        {
            time.IsExact = true;
            time.Ended = Ended;
            time.For(info.timeLeft);
        }
        Combo.Active = info.battleCount > 1;
        rate.Words = string.Format(CultureInfo.InvariantCulture, ST.s(1312304), info.battleCount, info.battleCount * 10);
    }
}
