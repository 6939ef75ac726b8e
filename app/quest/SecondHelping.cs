namespace Lanterns.App;

/// <summary>After another defeat by the Tide Mother, Aidan gives the player food, and shows them where to train.</summary>
internal static class SecondHelping
{
    private const int TideMother = 10135, Aidan = 1, ComeAndDrill = 1303273;

    private const string Had = "SecondHelping";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static Preferences Memory => Game.Current.Preferences;

    /// <summary>Whether Aidan waits at home: the player has just lost that fight, and didn't get the food yet.</summary>
    public static bool IsAwaited =>
        Data.LastQuest == TideMother && !Data.CheckQuestClear(TideMother) && Memory.Get(Had) != Data.playerData.UID;

    public static IEnumerator Offer()
    {
        if (!IsAwaited)
        {
            yield break;
        }
        var ask = new Ask<SecondHelpingClient>(static request => request.Execute()) { IsQuiet = true };
        yield return ask.Run();
        if (ask.Reply is { Food.Count: > 0 })
        {
            Memory.Set(Had, Data.playerData.UID);
            yield return CharacterDialog.Propose(Aidan, ComeAndDrill, KZ_MainButtonBarClass.ToDrill);
        }
    }
}
