namespace Lanterns.App;

/// <summary>Chooses the crew of a device.</summary>
public static class KZ_AirshipCharListClass
{
    /// <summary>The cost of characters who can't work, such as those that only serve as material.</summary>
    private const int NoWorker = 999;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <param name="slot">the device, whose window opens again afterwards</param>
    public static void Show(int slot)
    {
        var busy = new Dictionary<int, int>();
        foreach ((int device, List<int> crew) in Data.airshipData.party.Where(one => one.Key != slot))
        {
            crew.ForEach(uid => busy[uid] = device);
        }
        PeoplePicker? picker = PeoplePicker.Open(
            KZ_AirshipTeamClass.NameOf(slot),
            AirshipStrength.CrewSize,
            AirshipStrength.CrewOf(slot).Select(static one => one.UID),
            crew => PeoplePicker.instance?.StartTask(SendClientSetAirshipParty(slot, crew)),
            entry =>
            {
                entry.CanSelect = !busy.TryGetValue(entry.UID, out int device);
                (entry.Note, entry.Tag) = (entry.CanSelect ? null : KZ_AirshipTeamClass.NameOf(device), "tag-indigo");
            },
            Data.charData.Where(static one => KZ_CharacterTable.Instance.GetCharDefine(one.ID).cost != NoWorker));
        picker?.Left = () => KZ_AirshipTeamClass.CreateUI()?.Show(slot);
    }

    private static IEnumerator SendClientSetAirshipParty(int slot, int[] crew)
    {
        Ask<KZ_ClientSetAirshipParty> ask = ShipAsk.For<KZ_ClientSetAirshipParty>(
            "ClientSetAirshipParty Fail", request => request.Execute(slot, crew));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_AirshipClass.instance?.RefreshShipDevice(slot);
            PeoplePicker.instance?.ButtonBack();
        }
    }
}
