using System.Numerics;

namespace Lanterns.Tests.App;

public class PartyEditTests
{
    [Fact]
    public void A_member_dropped_on_the_helpers_cell_swaps_with_it()
    {
        using Port port = Open(4, [11, 12, 0, 0, 13, 0, 0, 0, 0]);
        KZ_PartyEditClass screen = KZ_PartyEditClass.instance!;
        Carry(port, Middle(screen, 5), Middle(screen, 9));
        Assert.Equal("row-gold", screen.Node.Find<Sprite>("Member3x3/Slot_9/BG/Frame")!.Picture!.Name);
        Assert.Equal("Slot_5", Tag(screen).Parent!.Parent!.Parent!.Name);
        Drop(port);
        Assert.Equal([11, 12, 0, 0, 0, 0, 0, 0, 13], port.Data.partyData[0].charUID);
        port.Wait(1);
        Assert.Equal("Slot_9", Tag(screen).Parent!.Parent!.Parent!.Name);

        KZ_MainButtonBarClass.ToHome();
        port.Wait(2);
        Assert.Contains(
            """partyList=[{"charLeader":8,"friendSlot":4,"charUID":[11,12,0,0,0,0,0,0,13]},""",
            port.Requests.Last(static line => line.Contains("set_party")));
        Assert.Null(KZ_PartyEditClass.instance);
    }

    [Fact]
    public void A_member_dropped_beside_the_grid_goes_back()
    {
        using Port port = Open(4, [11, 12, 0, 0, 13, 0, 0, 0, 0]);
        KZ_PartyEditClass screen = KZ_PartyEditClass.instance!;
        Node figure = screen.Node.Find("Member3x3/Slot_5/CharDraggableButton/AnimationIcon/Feet/Icon")!.Children[0];
        Vector3 home = figure.WorldPosition;
        Carry(port, Middle(screen, 5), new(3, 3));
        Assert.NotEqual(home, figure.WorldPosition);
        Drop(port);
        port.Wait(0.5);
        Assert.Equal(home, figure.WorldPosition);
        Assert.Equal([11, 12, 0, 0, 13, 0, 0, 0, 0], port.Data.partyData[0].charUID);
    }

    [Fact]
    public void A_party_keeps_a_leader_and_the_first_party_a_member()
    {
        using Port port = Open(4, [0, 12, 0, 0, 13, 0, 14, 0, 0]);
        KZ_PartyEditClass screen = KZ_PartyEditClass.instance!;
        KZ_PartyData party = port.Data.partyData[0];
        Choose(port, screen, 5, 13);
        Assert.Equal((1, 0), (party.charLeader, party.charUID[4]));
        Choose(port, screen, 7, 14);
        Choose(port, screen, 2, 12);
        Assert.Equal([0, 12, 0, 0, 0, 0, 0, 0, 0], party.charUID);
        Assert.Equal(ST.sys(204), KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);

        port.Data.partyData[1].Reset();
        port.Tap(screen.Node.Find<TouchArea>("TeamButtonBar/Paper/Tabs/TeamEx2")!);
        port.Wait(2);
        Choose(port, screen, 6, 12);
        Assert.Equal((5, 12), (port.Data.partyData[1].charLeader, port.Data.partyData[1].charUID[5]));
        KZ_MainButtonBarClass.ToHome();
        port.Wait(2);
        Assert.Equal(1, port.Data.curParty);
    }

    [Fact]
    public void Nobody_stands_in_two_cells_and_five_are_enough()
    {
        using Port port = Open(0, [11, 12, 13, 14, 0, 0, 0, 0, 0]);
        KZ_PartyEditClass screen = KZ_PartyEditClass.instance!;
        port.Tap(screen.Node.Find<TouchArea>("Member3x3/Slot_5/SlotButton")!);
        port.Wait(1);
        Assert.Equal([11, 12, 13, 14], Faces().Where(static face => !face.CanSelect).Select(static face => face.charUID).Order());
        port.Tap(Faces().Single(static face => face.charUID == 15).Get<TouchArea>()!);
        port.Wait(1);
        Assert.Equal(15, port.Data.partyData[0].charUID[4]);
        Assert.All(Enumerable.Range(6, 3), slot => Assert.False(screen.Node.Find($"Member3x3/Slot_{slot}/SlotButton")!.Active));
    }

    [Fact]
    public void Parties_lie_three_a_page_in_a_circle()
    {
        using Port port = Port.At(HomeTarget.Volume);
        port.Data.SetPartyLimit(7);
        port.Data.partyData[6].charUID[3] = 11;
        port.Data.curParty = 6;
        KZ_MainButtonBarClass.To(HomeTarget.PartyEdit);
        port.Wait(2);
        PartyTabs tabs = KZ_PartyEditClass.instance!.Node.GetAll<PartyTabs>().Single();
        Assert.Equal("7", Shown());
        tabs.TeamSetPage(1);
        Assert.Equal("123", Shown());
        tabs.TeamSetPage(-1);
        Assert.Equal("7", Shown());
        port.Data.partyTeamLimitEnabled = false;
        tabs.TeamSetPage(0);
        Assert.Equal("12345", Shown());

        string Shown() => string.Concat(tabs.Node.Children.Where(static tab => tab.Active && tab.Name.StartsWith("Team"))
            .Select(static tab => tab.Find<Text>("ButtonGraphic/SelectButton/No")!.Words));
    }

    /// <summary>Opens the party editor; the first party has these members.</summary>
    private static Port Open(int leader, int[] members)
    {
        Port port = Port.At(HomeTarget.Volume);
        KZ_PartyData party = port.Data.partyData[0];
        (party.charLeader, party.friendSlot, party.charUID) = (leader, 8, members);
        KZ_MainButtonBarClass.To(HomeTarget.PartyEdit);
        port.Until(static () => KZ_PartyEditClass.instance is { Loaded: true });
        port.Wait(1);
        return port;
    }

    private static Node Tag(Component screen) => screen.Node.FindDeep("LeaderMark")!;

    private static Vector2 Middle(Component screen, int slot) => Picker.MiddleOf(
        screen.Node.Find($"Member3x3/Slot_{slot}")!.GetAll<TouchArea>().First(static area => area.Node.IsActiveInTree))!.Value;

    private static void Carry(Port port, Vector2 from, Vector2 to)
    {
        port.Game.Input.Post(new(InputKind.Down, from));
        port.Step();
        port.Game.Input.Post(new(InputKind.Move, to));
        port.Wait(0.3);
    }

    private static void Drop(Port port)
    {
        port.Game.Input.Post(new(InputKind.Up, port.Game.Input.Pointer));
        port.Step();
    }

    /// <summary>Taps a cell, then the character in the list who should stand there.</summary>
    private static void Choose(Port port, KZ_PartyEditClass screen, int slot, int uid)
    {
        Vector2 middle = Middle(screen, slot);
        Carry(port, middle, middle);
        Drop(port);
        if (KZ_CharacterListPartyClass.instance is not { Node.Active: true })
        {
            port.Tap(screen.Node.Find<TouchArea>("PartyCardInfo/ButtonChange")!);
        }
        port.Wait(1);
        port.Tap(Faces().Single(face => face.charUID == uid).Get<TouchArea>()!);
        port.Wait(1);
    }

    private static IEnumerable<KZ_CharacterBoxButtonClass> Faces() => KZ_CharacterListPartyClass.instance!.Node.GetAll<Cell>()
        .Where(static cell => cell.Node.IsActiveInTree).Select(static cell => cell.Get<KZ_CharacterBoxButtonClass>()!);
}
