namespace Lanterns.App;

/// <summary>Celebrates the upgrade of a device, with a member of its crew.</summary>
public sealed class KZ_AirshipDeviceUpgradeEffectClass : Window<KZ_AirshipDeviceUpgradeEffectClass>, IWindow
{
    /// <summary>When the device jolts and when it is finished, in the layout's clip.</summary>
    private static readonly IReadOnlyList<float> Jolts = [1, 1.35f, 1.65f];

    private const float Done = 2.15f;

    [Child("Card/DeviceIcon")] private readonly TextureQuad DeviceIcon = null!;
    [Child("Card/Rest")] private readonly FigureView waits = null!;
    [Child("Card/Glad")] private readonly FigureView cheers = null!;

    public static string Layout => "AirshipUpgradeEffectLayer";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <param name="airshipDevice">starts at 1</param>
    public void Show(int airshipDevice)
    {
        DeviceIcon.Texture = Game.Assets.Texture($"Airship/airship_Device_{airshipDevice}B") ?? DeviceIcon.Texture;
        if (LeadCrew() is { } lead)
        {
            waits.Figure = cheers.Figure = Game.Assets.Figure(KZ_CharacterTable.Instance.BattleCharFile(lead.ID));
        }
        Node.Active = true;
        StartTask(coEffect());
    }

    public void CloseButtonClick() => DestroyUI();

    /// <summary>The first character who works aboard or, if there is none, the leader of the first party.</summary>
    internal static KZ_CharData? LeadCrew() =>
        Data.airshipData.party.Values.Select(static crew => Data.FindCharByUID(crew.FirstOrDefault())).FirstOrDefault(static lead => lead != null)
        ?? Data.partyData.FirstOrDefault()?.charUID.Select(Data.FindCharByUID).FirstOrDefault(static member => member != null);

    private IEnumerator coEffect()
    {
        float passed = 0;
        foreach (float jolt in Jolts)
        {
            yield return jolt - passed;
            passed = jolt;
            Chime.Play("Forge");
        }
        yield return Done - passed;
        Chime.Play("LevelUp");
    }
}
