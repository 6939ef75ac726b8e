namespace Lanterns.App;

/// <summary>A boss in the list of the hunt.</summary>
public sealed class KZ_RaidBossListButtonClass : Component
{
    [Child("Figures")] private readonly BossFigures figures = null!;
    [Child("Face{0}")] private readonly Node[] faces = null!;
    [Child("Own")] private readonly Node own = null!;
    [Child("Arrow")] private readonly Node arrow = null!;
    [Child("BlackCover")] private readonly Node BlackCover = null!;
    [Child("State")] private readonly Node State = null!;
    [Child("State1")] private readonly Node State1 = null!;

    private KZ_RaidBossInfo info = new();

    public void SetInfo(KZ_RaidBossInfo boss)
    {
        info = boss;
        figures.Ended = () =>
        {
            info.timeLeft = 0;
            ShowState();
        };
        figures.Show(boss);
        int sleep = Whale.SleepOf(boss.bossHP, boss.bossMaxHP);
        for (int i = 0; i < faces.Length; i++)
        {
            faces[i].Active = i == sleep;
        }
        own.Active = BossFigures.IsOwn(boss);
        ShowState();
    }

    private void ShowState()
    {
        bool isThere = BossFigures.IsThere(info);
        (arrow.Active, BlackCover.Active) = (isThere, !isThere);
        State.Active = info.bossHP <= 0;
        State1.Active = info.bossHP > 0 && !isThere;
    }
}
