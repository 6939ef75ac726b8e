namespace Lanterns.App;

/// <summary>Fetches what a story needs and the device doesn't have yet.</summary>
internal static class StageFiles
{
    /// <param name="name">a bundle's path: "DramaBG/Deck"</param>
    public static IEnumerator Fetch(string name)
    {
        Game game = Game.Current;
        name = name.TrimStart('/');
        if (name.Length == 0 || game.Assets.Saved.Has(name) || game.Assets.BuiltIn.Has(name))
        {
            yield break;
        }
        string file = name + Bundle.Extension, address = $"{KZ_GlobalData.Instance.patchPath}/{file}";
        KZ_Log.Log("Story, Path = " + address);
        Transfer transfer = game.Web.Get(address);
        yield return new Func<bool>(() => transfer.IsDone);
        if (transfer.Error is { } error)
        {
            KZ_Log.Warning($"{address}: {error}");
            yield break;
        }
        try
        {
            game.Folders.Saved.Write(file, transfer.Bytes);
        }
        catch (Exception refused) when (refused is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error("Exception:" + refused.Message);
        }
    }
}
