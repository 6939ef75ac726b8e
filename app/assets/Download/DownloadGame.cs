using System.Globalization;

namespace Lanterns.App;

/// <summary>
/// A small game for long downloads: every tap rings a bell, quick taps count more, and the hammer grows with the score.
/// </summary>
public sealed class DownloadGame : Component
{
    private const int MostReward = 1000000, RewardText = 20;

    private static readonly int[] ScaleScore = [200, 1000, 5000, 10000, 50000, 100000];

    [Child("Weapon")] private readonly Node Attack = null!;
    [Child("Weapon/Weapon")] private readonly UIFadeInOut Weapon = null!;
    [Child("Bell")] private readonly ClipPlayer bell = null!;
    [Child("ObjectList/Damage")] private readonly Node Damage = null!;
    [Child("PowerUp")] private readonly UIFadeInOut PowerUp = null!;
    [Child("Score")] private readonly Text ScoreUI = null!;
    [Child("Hint")] private readonly Node hint = null!;
    [Child("Reward")] private readonly Node RewardLayer = null!;
    [Child("Reward/RewardText")] private readonly Text reward = null!;

    private readonly List<UIFadeInOut> DamageList = [];
    private float AttackTime;

    public int TotalScore { get; private set; }

    /// <summary>How often the hammer has grown.</summary>
    public int CurScale { get; private set; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>One tap.</summary>
    public void AttacButton()
    {
        // Switched off and on, the hammer swings again.
        Attack.Active = false;
        Attack.Active = true;
        bell.Play("Ring");
        hint.Active = false;

        int basis = AttackTime >= 1 ? 10 : (int)(10 + 20 * (1 - AttackTime));
        int points = (CurScale * CurScale + 1) * basis;
        AttackTime = 0;
        TotalScore += points;
        Show();
        Fly(points);
        if (CurScale < ScaleScore.Length && TotalScore > ScaleScore[CurScale])
        {
            Grow();
        }
    }

    /// <summary>Sends the score to the server if there is a reward for it.</summary>
    public IEnumerator SendScore()
    {
        if (Data.haveMiniGameReward)
        {
            var ask = new Ask<KZ_ClientMiniGameScore>(request => request.Execute(TotalScore)) { IsStep = true };
            yield return ask.Run();
            Data.haveMiniGameReward = ask.Reply == null;
        }
    }

    protected override void OnStart()
    {
        Show();
        RewardLayer.Active = KZ_GlobalData.instance is { haveMiniGameReward: true };
        PowerUp.Node.Active = Damage.Active = false;
    }

    protected override void OnFrame()
    {
        AttackTime = MathF.Min(1, AttackTime + Delta);
        foreach (UIFadeInOut number in DamageList)
        {
            number.Node.Active &= !number.IsMoveEnd();
        }
        PowerUp.Node.Active &= !PowerUp.IsMoveEnd();
    }

    private void Show()
    {
        ScoreUI.Words = $"SCORE {TotalScore:D8}";
        reward.Words = string.Format(CultureInfo.InvariantCulture, ST.sys(RewardText), $"{Math.Min(TotalScore / 3, MostReward):D7}");
    }

    private void Fly(int points)
    {
        UIFadeInOut? number = DamageList.Find(static number => number.IsMoveEnd());
        if (number == null)
        {
            number = Damage.Copy(Node).Get<UIFadeInOut>()!;
            DamageList.Add(number);
        }
        RandomSource chance = Game.RandomForShow;
        number.Get<Text>()!.Words = $"{points}";
        number.Node.Active = true;
        number.Node.X = -120 + chance.Whole(-30, 15);
        number.MoveEffectV(80 + chance.Whole(-20, 20), 300 + chance.Whole(-30, 30), 1500, false);
    }

    private void Grow()
    {
        CurScale++;
        Attack.Scale = new(1 + 0.6f * CurScale, 1 + 0.6f * CurScale, 1);
        Weapon.ScaleEffect(0.7f, 1.1f, 5);
        PowerUp.Node.Active = true;
        PowerUp.MoveEffectV(160, 300, 1000, false);
    }
}
