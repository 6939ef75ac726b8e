/*
 * Supplies the folder for SoundLoader.Load, which turns "a" into "Voice/a".
 */
namespace Lanterns.App;

/// <summary>Loads a voice.</summary>
public sealed class KZ_AssetsBundleVoiceClass : SoundLoader
{
    protected override string Folder => "Voice";
}
