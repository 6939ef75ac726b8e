namespace Lanterns.App;

/// <summary>Fetches an effect.</summary>
public sealed class KZ_AssetsBundleSoundClass : SoundLoader
{
    protected override string Folder => "Sound";
}
