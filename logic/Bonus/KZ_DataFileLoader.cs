using System.Globalization;

namespace Lanterns.Logic;

/// <summary>Fetches a file of the event server and keeps it on the device. If that fails, the old file stays.</summary>
public static class KZ_DataFileLoader
{
    /// <param name="name">the file's path on the device: "/Data/KZ_NoticeTable.json"</param>
    /// <param name="done">called once the new file is there</param>
    public static IEnumerator Load(string name, Action done)
    {
        // The random number keeps caches from answering with an old copy.
        string number = Game.Current.Random.Between(0, 1).ToString(CultureInfo.InvariantCulture);
        Transfer transfer = Game.Current.Web.Get($"{KZ_GlobalData.Instance.eventDataPath}{name}?t={number}");
        yield return new Func<bool>(() => transfer.IsDone);
        if ((transfer.Error ?? (transfer.Bytes.Length == 0 ? "It is empty." : null)) is { } error)
        {
            KZ_Log.Error($"{name} didn't come: {error}");
            yield break;
        }
        try
        {
            Game.Current.Folders.Saved.Write(name, transfer.Bytes);
        }
        catch (Exception refused) when (refused is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error("Exception:" + refused.Message);
            yield break;
        }
        KZ_Log.Log("### updated:" + name);
        done();
    }
}
