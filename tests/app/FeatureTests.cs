using System.Collections;

namespace Lanterns.Tests.App;

/// <summary>A feature is complete in its own folder: this one isn't mentioned in any other file.</summary>
public class FeatureTests
{
    private const string Tower = "lighthouseEnabled";

    private static readonly HomeTarget Lighthouse = new("Lighthouse");

    [Fact]
    public void Whoever_closed_the_game_before_they_heard_of_a_room_hears_of_it_at_home()
    {
        using Port port = Port.At(HomeTarget.Volume);
        Game.Own<Features>().Add(new Keeper());
        port.Data.OpenRooms([Tower]);
        port.Data.Save();
        port.Data.Load();
        KZ_MainButtonBarClass.ToHome();

        port.Until(static () => CharacterDialog.instance?.Node.Find("OKButton") is { IsActiveInTree: true });
        CharacterDialog.instance!.OKButtonClick();
        port.Until(() => port.Data.OpenedRooms.Count == 0);
    }

    [Fact]
    public void A_won_quest_opens_a_room_and_somebody_says_so()
    {
        using Port port = Port.At(HomeTarget.Volume);
        var keeper = new Keeper();
        Game.Own<Features>().Add(keeper);
        Assert.False(Leads(port));

        port.Data.achievementEnabled = false;
        new KZ_ClientCompleteQuest().Read(KZ_Client.KZ_RESPOND_TAG +
            KZ_Protect.Encrypt($$"""{"result":1,"opened":["{{Tower}}"]}""", port.Data.e1, port.Data.e2));
        port.Data.StartTask(Game.Own<Features>().TellAfterQuest(new(), isLeaving: false));
        port.Until(static () => CharacterDialog.instance?.Node.Find("OKButton") is { IsActiveInTree: true });
        Assert.Equal(ST.s(1303203), CharacterDialog.instance!.Node.Find<Text>("Text")!.Words);
        CharacterDialog.instance.OKButtonClick();
        port.Until(() => keeper.Said.Count == 1);
        Assert.True(Leads(port));

        KZ_MainButtonBarClass.ToHome();
        port.Until(() => keeper.Said.Count == 2);
        Assert.Equal(["after a quest", "at home"], keeper.Said);
        Node[] charms = [.. KZ_ShortCutClass.instance!.Node.GetAll<Button>().Select(static charm => charm.Node)
            .Where(static charm => charm.Get<UIFadeInOut>() != null && charm is { Active: true, X: <= 0 })];
        Assert.Equal(("ShortCut", -150f), (charms[^1].Name, MathF.Round(charms[^1].Y - charms[^2].Y)));

        KZ_CharStatusClass.Show(port.Data.charData[0].UID, null);
        Assert.Single(KZ_CharStatusClass.instance!.Node.Find("Status/Charms")!.GetAll<CharacterFace>());

        // Each login sends all switches, and overrides what the client had.
        port.Data.ParseSystemEnabledFlag(Json.Parse($$"""{"{{Tower}}":0}"""));
        Assert.False(Leads(port));
    }

    /// <summary>Whether a newly made button to the feature is visible.</summary>
    private static bool Leads(Port port)
    {
        var node = new Node("Door");
        node.Add<Button>();
        node.Add<LeadsTo>().Target = Lighthouse;
        port.Game.World.SceneRoot.Add(node);
        return node.Active;
    }

    private sealed class Keeper : Feature
    {
        public List<string> Said { get; } = [];

        public override string Switch => Tower;

        public override (int Character, int Text) Opening => (3, 1303203);

        public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
            [(Lighthouse, new HomeScreen<KZ_CommunicationClass>())];

        public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings =>
            [(GreetingTurn.Features, () => Say("at home"))];

        public override IEnumerable<(ResultTurn Turn, Func<QuestOutcome, IEnumerator> Tell)> AfterQuest =>
            [(ResultTurn.Features, _ => Say("after a quest"))];

        public override IEnumerable<(string Place, string Layout)> Parts => [("Charms", "Shared/Face"), ("ShortCuts", "Home/ShortCut")];

        private IEnumerator Say(string words)
        {
            Said.Add(words);
            yield break;
        }
    }
}
