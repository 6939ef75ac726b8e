namespace Lanterns.Logic;

/// <summary>All tables of design data that the game has used so far.</summary>
public static class GameTables
{
    /// <summary>Reads them again: new files have come.</summary>
    /// <param name="files">only those that read one of these; left out, all</param>
    public static IEnumerator Reload(IReadOnlyCollection<string>? files = null)
    {
        IGameTable[] tables = [.. Game.Current.World.Root.GetAll<IGameTable>()
            .Where(table => files == null || files.Any(table.Reads))];
        // All are emptied before the first is read: tables that refer to others wait for them, and must not find the old ones.
        foreach (IGameTable table in tables)
        {
            table.Reset();
        }
        IGameTable[] reloaded = [.. tables.Where(static table => table.LoadsByItself)];
        int begun = 0;
        try
        {
            while (begun < reloaded.Length)
            {
                reloaded[begun++].LoadData();
                yield return null;
            }
        }
        finally
        {
            // The screen that wanted it may go before the end; whoever waits for a table then would wait forever.
            Array.ForEach(reloaded[begun..], static table => table.LoadData());
        }
        yield return new Func<bool>(() => Array.TrueForAll(reloaded, static table => table.loaded));
    }
}
