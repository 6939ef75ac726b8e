namespace Lanterns.App;

/// <content>The rows for stamina, and for more room for characters, items and so on.</content>
public sealed partial class KZ_ShopClass
{
    private const int PartyPrice = 3;

    /// <summary>Texts that say how much room there is now.</summary>
    private const int RoomNow = 1007, PartiesNow = 1027, ExpeditionsNow = 1038;

    /// <summary>The rows, with what each shows as the current amount.</summary>
    private Capacity[] capacities = [];

    private static int FriendRoom => Data.playerData.friendListLimit + Data.playerData.shopFriendLimit;

    public void HPButton() => UseItemDialog.Offer(this);

    public void CharButton() =>
        Offer<KZ_ClientAddCharLimit>("characters", 1, 1004, RoomNow, Data.playerData.characterListLimit, 607, "unitexpand", "cubeuse");

    public void FriendButton() =>
        Offer<KZ_ClientAddFriendLimit>("friends", 1, 1005, RoomNow, FriendRoom, 1016, "friendexpand", "cubeuse");

    public void ItemButton() =>
        Offer<KZ_ClientAddItemLimit>("bag", 1, 1006, RoomNow, Data.playerData.itemListLimit, 1015, "Itemexpand", "cubeuse");

    public void PartyTeamButton() => Offer<KZ_ClientAddTeamLimit>("airship", PartyPrice, 1026, PartiesNow, Data.partyData.Count, 1028);

    public void ExploreButton() => Offer<KZ_ClientAddExploreLimit>(
        "exploration", JX_Explore2Table.Instance.TeamLimitPrice, 1037, ExpeditionsNow, ExploreMaps.Allowed, 1039);

    private void ShowCapacities()
    {
        foreach (Capacity capacity in capacities)
        {
            Node face = area.Content.Find(capacity.Row)!.Find("ButtonGraphic")!;
            capacity.Write(face.Find<Text>("Value")!);
            face.Find<Price>("Cost")!.Show(capacity.Price?.Invoke() ?? 1, Data.playerData.totalMagicStone);
        }
    }

    /// <param name="question">a text, like "says" for the current amount, and "done" for success</param>
    /// <param name="events">names for the statistics</param>
    private void Offer<T>(string icon, int price, int question, int says, int now, int done, params string[] events)
        where T : CapacityClient, new()
    {
        if (Currency.Stones.Suffices(price))
        {
            TradeDialog.Ask(ST.sys(question), "Shop/Expand", () => StartTask(Send<T>(done, events)))?
                .Shows(icon)
                .Note(string.Format(ST.sys(says), now))
                .Costs(Currency.Stones, price);
        }
    }

    private static IEnumerator Send<T>(int done, string[] events)
        where T : CapacityClient, new()
    {
        foreach (string name in events)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, name);
        }
        var ask = new Ask<T>(static request => request.Execute())
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(done);
        }
    }

    /// <param name="Write">writes the current amount</param>
    /// <param name="Price">in magic stones; if null, it is 1</param>
    private sealed record Capacity(string Row, Action<Text> Write, Func<int>? Price = null);
}
