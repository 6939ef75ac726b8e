namespace Lanterns.App;

/// <summary>
/// The strength of the ship: what its devices and its crew contribute, and its element. Before a voyage, it also asks whether to start.
/// </summary>
public sealed partial class KZ_AirshipBattleTeamClass : Window<KZ_AirshipBattleTeamClass>, IWindow
{
    /// <summary>The scale of the glasses: the next multiple above the largest value.</summary>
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

    /// <summary>Shows only the strength, with the level of each device.</summary>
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
        Level.Write($"{AirshipStrength.LevelOf(AirshipStrength.Ship) + 1}");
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
