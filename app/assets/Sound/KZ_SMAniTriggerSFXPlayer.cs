namespace Lanterns.App;

/// <summary>Plays the sounds that are part of its figure's animations.</summary>
public sealed class KZ_SMAniTriggerSFXPlayer : SoundMaker
{
    private readonly ClipShelf clips = new("Sound");

    protected override float Volume => KZ_GlobalData.instance?.sfxVolume ?? 1;

    protected override void OnStart() => Get<IClips>()?.Triggered += Play;

    private void Play(string tag)
    {
        if (clips.Named(tag) is { } clip)
        {
            Source.PlayOnce(clip);
        }
    }
}
