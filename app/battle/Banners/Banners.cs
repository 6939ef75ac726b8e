namespace Lanterns.App;

/// <summary>The banners that announce waves and bosses, and how the fight has ended.</summary>
public sealed class Banners : BattlePart
{
    [Child("Start")] private readonly KZ_BossPanel start = null!;
    [Child("Section")] private readonly KZ_SectionPanel section = null!;
    [Child("Boss")] private readonly KZ_BossPanel boss = null!;
    [Child("Boss/Band/Word")] private readonly ShoutedWord bossWord = null!;
    [Child("Clear")] private readonly KZ_ClearPanel clear = null!;
    [Child("Fail")] private readonly KZ_FailPanel fail = null!;
    [Child("TimeOver")] private readonly KZ_FailPanel timeOver = null!;

    public void ShowStart() => start.Show();

    public void ShowSection(int number, int count) => section.ShowSection(number, count);

    /// <param name="isMaster">a large boss is coming; otherwise it is only the last wave</param>
    public void ShowBoss(bool isMaster)
    {
        bossWord.Word = isMaster ? "word-boss" : "word-last";
        boss.Show();
    }

    public void ShowClear() => clear.Show();

    public void ShowFail() => fail.Show();

    public void HideFail() => fail.Hide();

    public void ShowTimeOver() => timeOver.Show();
}
