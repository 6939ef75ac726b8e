namespace Lanterns.App;

/// <summary>Whoever loses to the Mother of Tides again gets food from Aidan, and is shown where crews grow.</summary>
internal static class SecondHelping
{
    private const int MotherOfTides = 10135, Aidan = 1, ComeAndDrill = 1303273;

    private const string Had = "SecondHelping";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static Preferences Memory => Game.Current.Preferences;

    /// <summary>The player comes from a fight that was lost: home is where somebody waits.</summary>
    public static bool IsAwaited =>
        Data.LastQuest == MotherOfTides && !Data.CheckQuestClear(MotherOfTides) && Memory.Get(Had) != Data.playerData.UID;

    public static IEnumerator Offer()
    {
        if (!IsAwaited)
        {
            yield break;
        }
        var ask = new Ask<SecondHelpingClient>(static request => request.Execute()) { IsQuiet = true, Once = "second helping" };
        yield return ask.Run();
        if (ask.Reply is { Food.Count: > 0 })
        {
            Memory.Set(Had, Data.playerData.UID);
            yield return RoomDialog.Propose(Aidan, ComeAndDrill, KZ_MainButtonBarClass.ToDrill);
        }
    }
}
