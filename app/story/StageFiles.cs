namespace Lanterns.App;

/// <summary>Downloads files for the main story that the device doesn't have yet.</summary>
internal sealed class StageFiles(Node owner)
{
    /// <param name="name">a bundle's path: "DramaBG/Deck"</param>
    public IEnumerator Fetch(string name)
    {
        Assets assets = Game.Current.Assets;
        if (name.Length > 0 && !assets.Saved.Has(name) && !assets.BuiltIn.Has(name))
        {
            // A story doesn't stop for a missing file; it shows something else.
            JX_DownLoadPatchClass engine = owner.GetOrAdd<JX_DownLoadPatchClass>();
            engine.IsQuiet = true;
            yield return engine.DownLoad([name]);
        }
    }
}
