namespace Lanterns.App;

/// <summary>Fetches the figure of a character that fights.</summary>
public sealed class KZ_AssetsBundleBattleCharLoaderClass : Loader
{
    /// <summary>A new copy, which belongs to whoever asked for it. It stays when the loader is reset.</summary>
    public Node? newChar { get; private set; }

    public void LoadAndResolvingAlias(int charId) => (newChar, Loaded) =
        (Templates.Copy(KZ_CharacterTable.Instance.BattleCharFile(charId)), true);
}
