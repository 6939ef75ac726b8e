using System.Text.RegularExpressions;

namespace Lanterns.Logic;

/// <summary>What the support team can change on a device with a code: the servers, the folder for patches, a notice.</summary>
internal static class SupportKeys
{
    private static readonly JsonFields<Outcome> Fields = new()
    {
        { "debugServer", static (outcome, value) => SetServer(outcome, value.Word) },
        { "debugAndroidPatchPath", static (outcome, value) => SetPatchPath(outcome, value.Word) },
        { "debugResetPatchPath", static (outcome, _) =>
            {
                Data.debugPatchPath = "";
                ResetPaths();
                outcome.IsForTitle = Data.loaded = true;
            }
        },
        { "debugNotice", static (outcome, value) => (outcome.IsForTitle, Data.debugNotice) = (true, value.Word) },
        { "debugPanel", static (_, value) => Data.isShowBattleDebugPanel = value.ExactFlag },
        { "debugReset", static (outcome, _) =>
            {
                Data.debugServerPath = Data.debugEventDataPath = Data.debugPatchPath = Data.debugNotice = "";
                Data.isShowBattleDebugPanel = false;
                Data.InitServerPath();
                outcome.IsForTitle = Data.loaded = true;
            }
        },
        { "RecoverSavePath", static (outcome, _) => outcome.IsForTitle = true },
        { "clearQuestNew", static (outcome, _) =>
            {
                Data.questNewData.Clear();
                outcome.IsForTitle = true;
            }
        },
        { "clearUID", static (_, _) => Data.playerData.UID = 0 },
        { "changedUID", static (_, value) => Data.playerData.UID = value.Int },
        { "updatedChecksum", static (_, value) => Data.playerData.checksum = (uint)value.Long },
    };

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Only for replies with which the server has agreed. Returns true if the game has to return to the title screen.</summary>
    public static bool Apply(Json reply)
    {
        uint checksum = Data.playerData.checksum;
        bool isForTitle = Fields.Read(reply, new()).IsForTitle;
        if (Data.playerData.checksum != checksum)
        {
            // The next start reads this file. With the old one, the server wouldn't recognise the player.
            Data.SaveBaseData(Data.GetBaseDataPath());
        }
        return isForTitle;
    }

    private static void SetServer(Outcome outcome, string host)
    {
        // A host name with an optional port. Anything else could lead to somebody else's server.
        if (host.Length > 0 && !Regex.IsMatch(host, @"^[\w.-]+(:\d+)?\z"))
        {
            KZ_Log.Error("debugServer is no host");
            return;
        }
        Data.debugServerPath = host.Length > 0 ? $"https://{host}/kzserver" : "";
        Data.debugEventDataPath = host.Length > 0 ? $"https://{host}/kzevent" : "";
        ResetPaths();
        outcome.IsForTitle = Data.loaded = true;
    }

    private static void SetPatchPath(Outcome outcome, string address)
    {
        address = address.Replace("\\/", "/");
        if (address.Length > 0 && !WebAddress.IsSafe(address))
        {
            KZ_Log.Error("debugAndroidPatchPath is no address");
            return;
        }
        Data.debugPatchPath = address;
        ResetPaths();
        outcome.IsForTitle = Data.loaded = true;
    }

    private static void ResetPaths()
    {
        Data.InitServerPath();
        Data.CheckUsingDebugServerPath();
    }

    private sealed class Outcome
    {
        public bool IsForTitle { get; set; }
    }
}
