namespace Lanterns.App;

/// <summary>Home itself: the party's leader on deck, in a sky of their element, with the shortcuts around.</summary>
public sealed partial class KZ_MainInfoClass : FeatureScreen<KZ_MainInfoClass>, IWindow
{
    [Child("PlaceBG")] private readonly Node Floor = null!;
    [Child("PlaceBG/CharBG")] private readonly TextureQuad DummyBG = null!;

    private Node? BGEffect;

    public static string Layout => "MainInfoLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The leader of the party that quests use; null when there is none.</summary>
    private static KZ_CharData? Leader
    {
        get
        {
            KZ_PartyData? party = Data.partyData.ElementAtOrDefault(Data.curParty);
            return party == null ? null : Data.FindCharByUID(party.charUID.ElementAtOrDefault(party.charLeader));
        }
    }

    public override void Show()
    {
        base.Show();
        if (Data.curParty >= Data.partyData.Count)
        {
            Data.curParty = 0;
        }
        KZ_CharData? leader = Leader;
        LoadBG(leader == null ? (int)KZ_Element.ELE_LIGHT : (int)KZ_CharacterTable.Instance.GetCharDefine(leader.ID).element1);
        StartTask(LoadBGnChar(leader?.ID ?? 0));
    }

    public void LoadBG(int bgid)
    {
        DummyBG.Texture = Game.Assets.Texture(ElementSky.PathOf(bgid));
        BGEffect?.Destroy();
        BGEffect = ElementSky.MakeEffect(bgid, DummyBG.Node);
    }
}
