namespace Lanterns.App;

/// <summary>Sells characters, in any list that lets the player choose some.</summary>
internal static class CharacterSale
{
    private const int AreYouSure = 914;

    /// <summary>Asks the player first. Rare characters are shown once more.</summary>
    public static void Ask(int[] characters, Action sell)
    {
        if (characters.Select(KZ_GlobalData.Instance.FindCharByUID).OfType<KZ_CharData>().Any(KZ_CharSellDialogClass.IsRare))
        {
            KZ_CharSellDialogClass.CreateUI()?.Show(sell, characters);
        }
        else
        {
            KZ_MessageDialogClass.AskLoss(ST.sys(AreYouSure), sell);
        }
    }

    /// <param name="sold">takes the characters off the screen</param>
    public static IEnumerator SendClientSellChar(int[] characters, Action<KZ_ClientCharSell> sold)
    {
        var ask = new Ask<KZ_ClientCharSell>(request => request.Execute(characters));
        yield return ask.Run();
        if (ask.Reply is { } reply)
        {
            sold(reply);
            yield return new KZ_AchievementState().Report(
                group => KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.SELL_CHAR, reply.deletedCharUID.Count));
        }
    }
}
