namespace Lanterns.App;

/// <summary>Loads a sound effect.</summary>
public sealed class KZ_AssetsBundleSoundClass : SoundLoader
{
    protected override string Folder => "Sound";
}
