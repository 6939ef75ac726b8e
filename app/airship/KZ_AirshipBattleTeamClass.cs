namespace Lanterns.App;

/// <summary>
/// The whole ship in figures: what her rooms and her people make of her, and of what element she is. Before a voyage it also asks
/// whether she is to set out.
/// </summary>
public sealed partial class KZ_AirshipBattleTeamClass : Window<KZ_AirshipBattleTeamClass>, IWindow
{
    /// <summary>How much fills a glass: the next step above the largest sum.</summary>
    private const int ScaleStep = 10000;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("All/Sheet")] private readonly StrengthGlasses strength = null!;
    [Child("All/Sheet/View/Ship")] private readonly OpenShip ship = null!;
    [Child("All/Sheet/Lamps/Lamp{0}")] private readonly Node[] lamps = null!;
    [Child("All/Sheet/Medal/Level")] private readonly Text Level = null!;
    [Child("All/Sheet/ShipElement")] private readonly Sprite ShipElement = null!;
    [Child("All/Sheet/ShipElementNone")] private readonly Node ShipElementNone = null!;

    public static string Layout => "AirshipBattleTeamLayer";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Only to look at, with the level of every room.</summary>
    public void ShowInfoOnly()
    {
        ShowInfo();
        for (int device = 1; device <= lamps.Length; device++)
        {
            lamps[device - 1].Find<Text>("Level")!.Write($"Lv {AirshipStrength.LevelOf(device) + 1}");
        }
    }

    public void CloseButtonClick() => DestroyUI();

    private static void Show(Sprite sign, Node none, int element)
    {
        (sign.Node.Active, none.Active) = (element != 0, element == 0);
        sign.Picture = Game.Current.Layouts.PictureOf(KZ_Define.ElementSpriteName[element]);
    }

    private void ShowInfo()
    {
        Node.Active = true;
        fade.ScaleEffect(0.2f, 1.15f, 5, true);
        ship.Show();
        for (int device = 1; device <= lamps.Length; device++)
        {
            DeviceElement(device);
        }
        Level.Write($"{OpenShip.Level}");
        Show(ShipElement, ShipElementNone, AirshipStrength.Element);
        strength.Show(AirshipStrength.OfDevices, AirshipStrength.OfCrews, static most => most / ScaleStep * ScaleStep + ScaleStep);
    }

    private void DeviceElement(int device)
    {
        Node lamp = lamps[device - 1];
        lamp.Find("Lit")!.Active = AirshipStrength.CrewOf(device).Any();
        Show(lamp.Find<Sprite>("Element")!, lamp.Find("None")!, AirshipStrength.ElementOf(device));
    }
}
