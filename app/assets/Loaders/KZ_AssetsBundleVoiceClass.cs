namespace Lanterns.App;

/// <summary>Fetches a voice.</summary>
public sealed class KZ_AssetsBundleVoiceClass : SoundLoader
{
    protected override string Folder => "Voice";
}
