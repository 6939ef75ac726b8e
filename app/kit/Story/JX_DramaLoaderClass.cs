namespace Lanterns.App;

/// <summary>Brings a scene's script, and all that it names, onto the device. The table then holds the script, if there is one.</summary>
public sealed class JX_DramaLoaderClass : Component
{
    private const string Tick = "Sound/KZ_se_Count_digit";

    public bool Loaded { get; private set; }

    public void LoadDrama(int drama, int skinID = 0) => LoadDrama($"{JX_DramaTableClass.FILENAME}{drama}", skinID);

    /// <param name="skinID">stands in for "{0}" in the names of figures; 0 for none</param>
    public void LoadDrama(string name, int skinID = 0)
    {
        KZ_Log.Log("#LoadDrama " + name);
        Loaded = false;
        StopTasks();
        StartTask(Load(name, skinID));
    }

    private IEnumerator Load(string name, int skinID)
    {
        using (Game.Input.Lock(this))
        using (KZ_ConnectingMsgClass.Show(this))
        {
            // Whoever has read it before gets what has changed since. Without an answer the scene does with what is there.
            JX_DownLoadPatchClass engine = Node.GetOrAdd<JX_DownLoadPatchClass>();
            engine.IsQuiet = true;
            yield return engine.DownLoad(["Drama/" + name]);
            JX_DramaTableClass table = JX_DramaTableClass.Instance;
            table.LoadDrama(name);
            if (!table.notExist)
            {
                yield return engine.DownLoad(table.GetPatchList(skinID).Append(Tick));
            }
        }
        Loaded = true;
    }
}
