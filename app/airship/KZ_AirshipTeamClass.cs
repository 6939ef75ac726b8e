namespace Lanterns.App;

/// <summary>A device of the ship: its crew, its effect, and the button to upgrade it.</summary>
public sealed class KZ_AirshipTeamClass : Window<KZ_AirshipTeamClass>, IWindow
{
    /// <summary>Texts of the layout: the word for an element, and the devices' names, which begin after 80.</summary>
    private const int ElementCaption = 10, DeviceNames = 80;

    private const int Elements = 340;

    /// <summary>The scale of the glasses: at least this, then the next multiple of the step.</summary>
    private const int LeastScale = 2500, ScaleStep = 5000;

    private const float GrowSeconds = 0.3f, Smallest = 0.28f, RisesFrom = -700;

    [Child] private readonly UITextMeshClass texts = null!;
    [Child("Head/Ribbon/TitleText")] private readonly Text TitleText = null!;
    [Child("Room/View")] private readonly Node view = null!;
    [Child("Room/View/DeviceIcon")] private readonly TextureQuad DeviceIcon = null!;
    [Child("Room/View/Dark")] private readonly Node night = null!;
    [Child("Paper")] private readonly Node paper = null!;
    [Child("Foot")] private readonly Node foot = null!;
    [Child("Paper/Crew/CharSlot{0}")] private readonly KZ_CharacterBoxButtonClass[] CharSlot = null!;
    [Child("Paper/Buttons/ClearButton")] private readonly Button ClearButton = null!;
    [Child("Paper/Buttons/ClearButton/ButtonGraphic/Off")] private readonly Node clearIsOff = null!;
    [Child("Paper/Value")] private readonly StrengthGlasses strength = null!;
    [Child("Paper/Value/Level")] private readonly Text Level = null!;
    [Child("Foot/Element")] private readonly Sprite Element = null!;
    [Child("Foot/ElementNone")] private readonly Node ElementNone = null!;
    [Child("Foot/ElementCaption")] private readonly Text caption = null!;
    [Child("Foot/ElementText")] private readonly Text ElementText = null!;

    public static string Layout => "AirshipTeamLayer";

    /// <summary>The device; starts at 1.</summary>
    public int Slot { get; private set; }

    protected override bool KeepsBackKey => true;

    protected override string OpeningSound => "";

    /// <summary>All screens take the devices' names from here.</summary>
    public static string NameOf(int slot) => ST.s(2306000 + DeviceNames + slot);

    public void Show(int slot)
    {
        Slot = slot;
        Node.Active = true;
        DeviceIcon.Texture = Game.Assets.Texture($"Airship/airship_Device_{slot}") ?? DeviceIcon.Texture;
        BuildData();
        view.Scale = new(Smallest, Smallest, 1);
        Game.Tweens.Scale(view, Vector3.One, GrowSeconds).With(Ease.SineOut);
        foreach (Node part in new[] { paper, foot })
        {
            Vector3 place = part.Position;
            part.Y += RisesFrom;
            Game.Tweens.Move(part, place, GrowSeconds).With(Ease.SineOut);
        }
    }

    /// <summary>Called after an upgrade.</summary>
    public void Refeach() => BuildData();

    public void EditButton()
    {
        KZ_AirshipCharListClass.Show(Slot);
        DestroyUI();
    }

    public void LevelUpButtonClick() => KZ_AirshipDeviceUpgradeDlgClass.CreateUI()?.Show(Slot);

    public void ClearButtonClick() => StartTask(SendClientClearAirshipParty());

    public void OnBackButtonClick() => DestroyUI();

    private static int ScaleFor(int most) => most < LeastScale ? LeastScale : most + ScaleStep - most % ScaleStep;

    private void BuildData()
    {
        TitleText.Words = ST.s(texts.GetStartID() + DeviceNames + Slot);
        Level.Write($"Lv {AirshipStrength.LevelOf(Slot) + 1}");
        KZ_CharData[] crew = [.. AirshipStrength.CrewOf(Slot)];
        for (int i = 0; i < CharSlot.Length; i++)
        {
            CharSlot[i].Node.Active = i < crew.Length;
            if (i < crew.Length)
            {
                CharSlot[i].SetInfoOfOther(crew[i], Node);
                CharSlot[i].ShowRare();
            }
        }
        bool isEmpty = crew.Length == 0;
        (night.Active, clearIsOff.Active, ClearButton.Enabled) = (isEmpty, isEmpty, !isEmpty);

        int element = AirshipStrength.ElementOf(Slot);
        (Element.Node.Active, ElementNone.Active) = (element != 0, element == 0);
        Element.Picture = Game.Layouts.PictureOf(KZ_Define.ElementSpriteName[element]);
        caption.Words = ST.s(texts.GetStartID() + ElementCaption);
        ElementText.Words = ST.sys(Elements + element);
        strength.Show(AirshipStrength.OfDevice(Slot), AirshipStrength.OfCrew(Slot), ScaleFor);
    }

    private IEnumerator SendClientClearAirshipParty()
    {
        Ask<KZ_ClientSetAirshipParty> ask = ShipAsk.For<KZ_ClientSetAirshipParty>(
            "ClientSetAirshipParty Fail", request => request.Execute(Slot, [0, 0, 0, 0, 0]));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            BuildData();
            KZ_AirshipClass.instance?.RefreshShipDevice(Slot);
        }
    }
}
