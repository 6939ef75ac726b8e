using System.Globalization;

namespace Lanterns.App;

/// <summary>Sets the four volumes, which take effect at once.</summary>
public sealed class KZ_AudioOptionLayer : FeatureScreen<KZ_AudioOptionLayer>, IWindow
{
    [Child("MainVolumeScroll")] private readonly Slider MainSlider = null!;
    [Child("BGMScroll")] private readonly Slider BGMSlider = null!;
    [Child("SFXScroll")] private readonly Slider SFXSlider = null!;
    [Child("VoiceScroll")] private readonly Slider VoiceSlider = null!;
    [Child("Main Text")] private readonly Text mainText = null!;
    [Child("BGM Text")] private readonly Text bgmText = null!;
    [Child("SFX Text")] private readonly Text sfxText = null!;
    [Child("Voice Text")] private readonly Text voiceText = null!;
    [Child("Title2")] private readonly Node title2 = null!;

    public static string Layout => "AudioOptionLayer";

    /// <summary>A second copy of the title, which the battle menu shows on its own bar.</summary>
    public Node Title2Layer => title2;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>In a battle it has to lie in front of the battle's own options.</summary>
    public void Show(Vector3 pos)
    {
        Node.Position = pos;
        Show();
    }

    public bool IsHide() => !Node.Active;

    protected override IEnumerator Leave()
    {
        Data.Save();
        yield return base.Leave();
        title2.SetParent(Node);
        title2.Active = false;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        title2.Destroy();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (MainSlider.Value, BGMSlider.Value) = (Data.mainVolume, Data.bgmVolume);
        (SFXSlider.Value, VoiceSlider.Value) = (Data.sfxVolume, Data.voiceVolume);
        Write();
    }

    private void ChangeVolume()
    {
        (Data.mainVolume, Data.bgmVolume) = (MainSlider.Value, BGMSlider.Value);
        (Data.sfxVolume, Data.voiceVolume) = (SFXSlider.Value, VoiceSlider.Value);
        Write();
    }

    private void Write()
    {
        mainText.Words = Percent(Data.mainVolume);
        bgmText.Words = Percent(Data.bgmVolume);
        sfxText.Words = Percent(Data.sfxVolume);
        voiceText.Words = Percent(Data.voiceVolume);
    }

    private static string Percent(float volume) => ((int)(volume * 100)).ToString(CultureInfo.InvariantCulture);
}
