namespace Lanterns.App;

/// <summary>Loads a character's animated figure.</summary>
public sealed class KZ_AssetsBundleBattleCharLoaderClass : Loader
{
    /// <summary>A new copy, which belongs to the caller. It is kept when the loader is reset.</summary>
    public Node? newChar { get; private set; }

    public void LoadAndResolvingAlias(int charId) => (newChar, Loaded) =
        (Templates.Copy(KZ_CharacterTable.Instance.BattleCharFile(charId)), true);
}
