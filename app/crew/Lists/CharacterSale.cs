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

    /// <param name="gone">takes the characters off the screen</param>
    public static IEnumerator SendClientSellChar(int[] characters, Action gone)
    {
        var ask = new Ask<KZ_ClientCharSell>(request => request.Execute(characters)) { Unless = IsAnybodyGone };
        yield return ask.Run();
        if (IsAnybodyGone())
        {
            gone();
        }
        if (ask.Reply is { } reply)
        {
            yield return new KZ_AchievementState().Report(
                group => KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.SELL_CHAR, reply.deletedCharUID.Count));
        }

        // An earlier sale may have been carried out, although the player had given it up.
        bool IsAnybodyGone() => characters.Any(static uid => uid > 0 && KZ_GlobalData.Instance.FindCharByUID(uid) == null);
    }
}
