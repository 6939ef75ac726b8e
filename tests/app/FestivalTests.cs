using Lanterns.Server;

namespace Lanterns.Tests.App;

public sealed class FestivalTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("festival").FullName;
    private readonly GameServer server;

    public FestivalTests() =>
        server = GameServer.Start(new() { Data = folder, Content = Path.Combine(Port.Root, "content"), Now = static () => Port.Noon, IsFestival = true });

    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_visitor_plays_on_their_own_ship_or_has_the_time_on_the_festivals_recorded(bool isOwnShip)
    {
        using var home = new Port(server);
        home.Join();
        int visitor = home.Data.playerData.UID;
        using var machine = new Port(server);
        machine.Join();
        int own = machine.Data.playerData.UID;
        KZ_ProjectSetting.Instance.liveEventUID = own;
        machine.Data.itemCarryID[0] = 3;

        KZ_LiveEventDialogClass dialog = KZ_LiveEventDialogClass.CreateUI()!;
        dialog.Show();
        machine.Step();
        Assert.Equal(0, machine.Data.itemCarryID[0]);
        TextField id = dialog.Node.Find<TextField>("InputID")!;
        id.Words = "999999";
        Choose();
        machine.Wait(1);
        Assert.Equal((own, 0), (machine.Data.playerData.UID, machine.Data.recordPlayerUID));

        id.Words = $"{visitor}";
        Choose();
        machine.Until(() => machine.Data.recordPlayerUID == visitor);
        machine.Until(() => machine.Data.playerData.checksum != 0); // The login has been answered.
        Assert.Equal(isOwnShip ? visitor : own, machine.Data.playerData.UID);

        void Choose() => (isOwnShip ? (Action)dialog.UseSelfAccountClick : dialog.UseDefalutAccountClick)();
    }

    [Fact]
    public void A_visitor_who_takes_too_long_gets_the_rest_of_the_party_at_random()
    {
        using Port port = Port.At(HomeTarget.PartyEdit);
        KZ_ProjectSetting.Instance.liveEventUID = port.Data.playerData.UID;
        port.Data.validCharList = [.. port.Data.charData.Select(static one => one.ID).Take(12)];
        KZ_PartyData party = port.Data.partyData[0];
        int[] stay = [party.charUID[0], party.charUID[1]];
        party.Reset();
        (party.charUID[0], party.charUID[1]) = (stay[0], stay[1]);
        KZ_PartyTimeClass time = KZ_PartyTimeClass.CreateUI()!;
        time.StartCountDown();
        time.TimeCount = 65.4f;
        port.Step();
        Assert.Contains("01:05", time.Node.Find<Text>("Time")!.Words);
        time.TimeCount = 0.5f;
        port.Wait(2.5);
        Assert.Equal(5, party.charUID.Count(static uid => uid > 0));
        Assert.Equal((0, 5), (party.charUID[party.friendSlot], party.charUID.Where(static uid => uid > 0).Distinct().Count()));
        port.Until(static () => KZ_PartyEditClass.instance == null);
    }
}
