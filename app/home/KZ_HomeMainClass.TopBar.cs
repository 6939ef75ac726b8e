using System.Globalization;

namespace Lanterns.App;

/// <content>The player's figures in the top bar.</content>
public sealed partial class KZ_HomeMainClass
{
    [Child("TopBar/TextName")] private readonly Text textName = null!;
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

    private static string Written(int number) => number.ToString(CultureInfo.InvariantCulture);
}
