using System.Globalization;

namespace Lanterns.App;

/// <content>The player's figures in the top bar.</content>
public sealed partial class KZ_HomeMainClass
{
    private static readonly Color Usual = new(0.344f, 0.297f, 0.157f);

    [Child("TopBar/TextName")] private readonly Text textName = null!;
    [Child("TopBar/TextStamina")] private readonly Text textStamina = null!;
    [Child("TopBar/TextStaminaTime")] private readonly Text textStaminaTime = null!;
    [Child("TopBar/BarStamina")] private readonly Gauge BarStamina = null!;
    [Child("TopBar/BarStaminaOver")] private readonly Gauge BarStaminaOver = null!;
    [Child("TopBar/TextExp")] private readonly Text textExp = null!;
    [Child("TopBar/BarExp")] private readonly Gauge BarExp = null!;
    [Child("TopBar/TextRank")] private readonly Text textRank = null!;
    [Child("TopBar/TextMoney")] private readonly Text textMoney = null!;
    [Child("TopBar/TextMagicStone")] private readonly Text textMagicStone = null!;
    [Child("TopBar/MoneyEffect")] private readonly Particles MoneyEffect = null!;
    [Child("TopBar/MagicStoneEffect")] private readonly Particles MagicStoneEffect = null!;

    private int shownMoney, shownStones;

    public void RefreshDataDisplay()
    {
        KZ_PlayerData player = Data.playerData;
        textName.Words = player.playerName;
        ShowStamina(new(0.715f, 0.152f, 0.777f));
        RefreshExpDisplay();
        textRank.Words = Written(player.playerRank);
        textMoney.Words = player.playerMoney.ToString("#,#0", CultureInfo.InvariantCulture);
        textMagicStone.Words = Written(player.totalMagicStone);
        if (player.playerMoney != shownMoney)
        {
            MoneyEffect.Play();
        }
        if (player.totalMagicStone > shownStones)
        {
            MagicStoneEffect.Play();
        }
        (shownMoney, shownStones) = (player.playerMoney, player.totalMagicStone);
    }

    /// <summary>Touching the experience shows what is still missing, and back.</summary>
    public void OnPlayerExpDispStyleChange()
    {
        Data.NextPlayerExpDisplayStyle();
        RefreshExpDisplay();
    }

    public void RefreshExpDisplay()
    {
        KZ_PlayerRankDefine[] ranks = KZ_PlayerRankTable.Instance.rankTable;
        int rank = Data.playerData.playerRank, need = 1, gained = 0;
        if (rank + 1 < ranks.Length)
        {
            need = Math.Max(1, ranks[rank + 1].exp - ranks[rank].exp);
            gained = Math.Max(0, Data.playerData.playerExp - ranks[rank].exp);
        }
        textExp.Words = Data.playerExpDispStyle == KZ_ExpDisplayStyle.PORTION
            ? $"{gained} / {need}"
            : $"Next: {need - gained}";
        BarExp.Value = gained > need ? 0 : gained / (float)need;
    }

    public void UpdateStamina()
    {
        (float stamina, int limit) = ShowStamina(new(0.027f, 0.58f, 0.97f));
        textStaminaTime.Node.Active = stamina < limit;
        if (stamina < limit)
        {
            int seconds = (int)MathF.Ceiling((MathF.Floor(stamina) - stamina + 1) * Data.staminaRecoverTime);
            textStaminaTime.Words = $"{seconds / 60:D2}:{seconds % 60:D2}";
        }
    }

    private static string Written(int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <param name="surplus">the colour of what exceeds the limit</param>
    private (float Stamina, int Limit) ShowStamina(Color surplus)
    {
        float stamina = Data.playerData.stamina;
        int limit = Data.playerData.maxStamina;
        textStamina.Words = $"{(int)stamina} / {limit}";
        textStamina.Color = stamina <= limit ? Usual : surplus;
        BarStamina.Value = limit <= 0 ? 0 : stamina / limit;
        BarStaminaOver.Value = limit <= 0 ? 0 : stamina / limit - 1;
        return (stamina, limit);
    }

    private IEnumerator CheckUpdateStamina()
    {
        while (true)
        {
            UpdateStamina();
            yield return 0.5f;
        }
    }
}
