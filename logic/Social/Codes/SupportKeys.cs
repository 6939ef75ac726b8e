using System.Text.RegularExpressions;

namespace Lanterns.Logic;

/// <summary>
/// What the game's support can change on a player's device by a code: other servers, another folder of patches, a notice.
/// </summary>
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

    /// <summary>True when the game has to go back to its title. Only for replies that the server has agreed to.</summary>
    public static bool Apply(Json reply)
    {
        uint checksum = Data.playerData.checksum;
        bool isForTitle = Fields.Read(reply, new()).IsForTitle;
        if (Data.playerData.checksum != checksum)
        {
            // The next start reads it from this file. With the old one, the server would no longer know the player.
            Data.SaveBaseData(Data.GetBaseDataPath());
        }
        return isForTitle;
    }

    private static void SetServer(Outcome outcome, string host)
    {
        // A name and perhaps a port: anything more would be an address of somebody else's making.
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
