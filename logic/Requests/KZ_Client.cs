namespace Lanterns.Logic;

/// <summary>
/// One request to the game server, and its reply. Each kind of request is a class of its own: its <c>Execute</c> says what is
/// sent, and its fields say what the reply's members change. After <c>Execute</c>, check once a frame
/// <see cref="IsTimeout"/>, <see cref="CheckReply"/> and <see cref="ParseError"/>.
/// </summary>
/// <param name="verb">what to do; part of the address</param>
public abstract class KZ_Client(string verb)
{
    public const string KZ_RESPOND_TAG = "KZ_SERVER_RESPOND:";

    /// <summary>Stands before a reply that is always encrypted.</summary>
    public const string KZ_REPLY_1_TAG = "_REPLY1_:";

    /// <summary>Seconds after which a request is given up.</summary>
    public const float KZ_SERVER_TIMEOUT = 30;

    /// <summary>The start of 2024, in the server's seconds.</summary>
    private const long FirstEvening = 1704067200;

    private static readonly (string Name, Action<KZ_Client, Json> Set)[] Common =
    [
        ("result", static (client, value) => client.result = value.Flag),
        ("promptMsg", static (client, value) => client.promptMsg = value.Word),
        ("UID", static (client, value) => client.UID = value.Int),
        ("serverParseError", static (client, value) => client.serverParseError = value.Flag),
        ("versionFail", static (client, value) => client.versionFail = value.Flag),
        ("backTitle", static (client, value) => client.backTitle = value.Flag),
        ("androidURL", static (client, value) => client.androidURL = value.Word),
        ("iosURL", static (client, value) => client.iosURL = value.Word),
    ];

    /// <summary>The server has carried out the request.</summary>
    public bool result;

    /// <summary>The server's message for the player.</summary>
    public string promptMsg = "";
    public int UID;
    public string url = "";
    public int seqNo = 1;

    /// <summary>The server couldn't read the request.</summary>
    public bool serverParseError;

    /// <summary>The reply couldn't be read.</summary>
    public bool clientParseError;

    /// <summary>This version of the game is too old; the store has a newer one.</summary>
    public bool versionFail;
    public string androidURL = "";
    public string iosURL = "";

    /// <summary>The game has to go back to the title.</summary>
    public bool backTitle;

    /// <summary>The player gave it up before it arrived, so it will never be carried out under this number.</summary>
    public bool isUndone;

    private Json fields;
    private Transfer? www;
    private float elapsedTime;
    private bool isWaiting;
    private bool isError;

    /// <summary>The number of the player's current action. A request that is sent again for the same action keeps it.</summary>
    public static int curSeqNo
    {
        get => Game.Own<Numbering>().Last;
        set => Game.Own<Numbering>().Last = value;
    }

    public string Verb => verb;

    /// <summary>Equal for all requests that ask for the same.</summary>
    public string Wish => verb + string.Concat(fields.Members.Where(static one => one.Name != "pad").Select(static one => $" {one.Name}:{one.Value}"));

    /// <summary>It changes nothing on the server: no action has this word in its name.</summary>
    public bool IsQuestion => verb.Contains("get", StringComparison.Ordinal);

    protected static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Its replies are encrypted.</summary>
    protected virtual bool NeedsDecoding => false;

    /// <summary>Renames the last run's log of requests, if there is one, to make room for a new one.</summary>
    public static void ResetClientLog()
    {
        const string Now = "/client_log.htm", Last = "/client_log_last.htm";
        Folder saved = Game.Current.Folders.Saved;
        try
        {
            if (saved.Read(Now) is { } log)
            {
                saved.Write(Last, log);
                saved.Delete(Now);
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error("ResetClientLog Exception:" + error.Message);
        }
    }

    /// <summary>Call it once for each action of the player, before the request is sent.</summary>
    public static void NewSeqNo() => curSeqNo++;

    /// <summary>
    /// The server also remembers the numbers of earlier sessions. So each login starts above all of them, as long as nobody does
    /// more than four things a second.
    /// </summary>
    protected static void NumberFrom(long serverTS) =>
        curSeqNo = Math.Max(curSeqNo, (int)Math.Min((serverTS - FirstEvening) * 4, int.MaxValue - 1_000_000));

    public bool IsTimeout() => isError || elapsedTime >= KZ_SERVER_TIMEOUT;

    public bool IsError() => isError;

    public float GetElapsedTime() => elapsedTime;

    public bool ParseError()
    {
        if (clientParseError || serverParseError)
        {
            KZ_Log.Error("Parse Reply Fail : url : " + url);
            return true;
        }
        return false;
    }

    /// <summary>True once the reply has been read.</summary>
    public bool CheckReply()
    {
        if (!isWaiting)
        {
            return true;
        }
        elapsedTime += Game.Current.Clock.RealDelta;
        if (www is not { IsDone: true })
        {
            return false;
        }
        if (www.Error is { } error)
        {
            isError = true;
            KZ_Log.Error("www error : url: " + url);
            KZ_Log.Error("error : " + error);
            return false;
        }
        KZ_Log.Log("Elapased Time: " + elapsedTime);
        Read(www.Text);
        isWaiting = false;
        return true;
    }

    /// <summary>Fills the request in, but leaves it to <see cref="Send"/> to send it.</summary>
    /// <param name="execute">calls its <c>Execute</c></param>
    public void Prepare(Action execute)
    {
        Numbering shared = Game.Own<Numbering>();
        shared.IsPreparing = true;
        try
        {
            execute();
        }
        finally
        {
            shared.IsPreparing = false;
        }
    }

    /// <summary>Sends it, for the first time or again.</summary>
    /// <param name="isGivenUp">
    /// The player doesn't want it any more. If the server has carried it out already, it repeats its reply, otherwise it never will.
    /// </param>
    public void Send(int number, bool isGivenUp = false)
    {
        seqNo = number;
        (isWaiting, isError, clientParseError, serverParseError, result, elapsedTime) = (true, false, false, false, false, 0);
        KZ_ProjectSetting setting = KZ_ProjectSetting.Instance;
        string body = BuildData(body =>
        {
            foreach ((string name, Json value) in fields.Members)
            {
                body.Add(name, value);
            }
            if (isGivenUp)
            {
                body.Add("givenUp", 1);
            }
        });
        www = Game.Current.Web.Post(
            url,
            [
                new("data1", KZ_Protect.Encrypt(body, Data.e1, Data.e2)),
                new("buildLang", ((int)setting.buildLocalization).ToString()),
                new("clientLang", ((int)setting.localization).ToString()),
            ],
            2 * KZ_SERVER_TIMEOUT);
    }

    /// <summary>Reads a reply as the server has sent it.</summary>
    public void Read(string reply)
    {
        Json json = Json.Parse(PayloadOf(reply));
        if (!json.IsObject)
        {
            clientParseError = true;
            return;
        }
        if (isUndone = json["undone"].Flag)
        {
            return;
        }
        try
        {
            ParseReply(json);
        }
        catch (Exception error)
        {
            // The server has done its part, but only some of it has reached the account here: ask for the same reply again.
            KZ_Log.Error("ERROR: respond result parsing error");
            KZ_Log.Error("Exception:" + error);
            (result, clientParseError) = (false, true);
        }
        finally
        {
            Data.isDirty = true;
        }
    }

    /// <summary>The text of the request, before it is encrypted.</summary>
    public string BuildData(Action<JsonWriter>? fields) => JsonWriter.Write(
        body =>
        {
            KZ_ProjectSetting setting = KZ_ProjectSetting.Instance;
            body.Add("deviceID", Data.DeviceID)
                .Add("UID", Data.playerData.UID)
                .Add("checksum", Data.playerData.checksum.ToString())
                .Add("clientVer", setting.buildLocalization == KZ_Localization.Japanese
                    ? KZ_Define.CLIENT_VERSION_JP : KZ_Define.CLIENT_VERSION)
                .Add("buildLang", (int)setting.buildLocalization)
                .Add("clientLang", (int)setting.localization)
                .Add("platform", Settings.Current.Platform)
                .Add("seqNo", seqNo);
            fields?.Invoke(body);
        },
        decimals: 4);

    /// <summary>The fields that every reply can have, including what the player has now. Classes add their own.</summary>
    /// <param name="isPresent">in the reply to a present, "magicStone" and some tickets tell what was in it</param>
    protected static IEnumerable<(string Name, Action<T, Json> Set)> Shared<T>(bool isPresent = false)
        where T : KZ_Client =>
        Common.Concat(Balance.Totals).Concat(isPresent ? [] : Balance.Others)
            .Select(static field => (field.Name, (Action<T, Json>)field.Set));

    /// <summary>The fields with new characters and tickets.</summary>
    protected static IEnumerable<(string Name, Action<T, Json> Set)> Gains<T>()
        where T : KZ_Client =>
    [
        ("newCharacter", static (_, value) =>
            {
                foreach (Json character in value.Objects)
                {
                    Data.StoreNewCharacter(Data.ParseCharDataJSONObject(character, new()));
                }
            }
        ),
        ("charDataTS", static (_, value) => Data.charDataTS = value.Long),
        ("newGacha", static (_, value) => Data.systemItem.gachaTicket = value.Int),
        ("newStamina", static (_, value) => Data.systemItem.staminaTicket = value.Int),
        ("newContinue", static (_, value) => Data.systemItem.continueTicket = value.Int),
        ("newEnergy", static (_, value) => Data.systemItem.energyTicket = value.Int),
        ("newQuest", static (_, value) => Data.systemItem.questTicket = value.Int),
    ];

    /// <summary>A random number that makes every request different.</summary>
    protected static int Pad() => Game.Current.Random.Whole(100000, 999999);

    /// <summary>For lists that stay unchanged if the reply holds something else in their place.</summary>
    protected static void IfArray(Json value, Action<Json> read)
    {
        if (value.IsArray)
        {
            read(value);
        }
    }

    /// <inheritdoc cref="IfArray"/>
    protected static void IfObject(Json value, Action<Json> read)
    {
        if (value.IsObject)
        {
            read(value);
        }
    }

    /// <summary>Reads the members of the reply, in their order.</summary>
    protected abstract void ParseReply(Json reply);

    /// <param name="write">writes the fields of this request, after the common ones</param>
    protected void SendRequest(Action<JsonWriter>? write = null)
    {
        url = $"{Data.serverPath}/kz_{verb}.php";
        fields = Json.Parse(JsonWriter.Write(write ?? (static _ => { }), decimals: 4));
        if (!Game.Own<Numbering>().IsPreparing)
        {
            Send(curSeqNo);
        }
    }

    private string PayloadOf(string reply)
    {
        int encrypted = reply.IndexOf(KZ_REPLY_1_TAG, StringComparison.Ordinal);
        if (encrypted >= 0)
        {
            return Decrypt(reply[(encrypted + KZ_REPLY_1_TAG.Length)..]);
        }
        int plain = reply.IndexOf(KZ_RESPOND_TAG, StringComparison.Ordinal);
        string payload = plain < 0 ? "" : reply[(plain + KZ_RESPOND_TAG.Length)..];
        return NeedsDecoding && payload.Length > 0 ? Decrypt(payload) : payload;
    }

    private static string Decrypt(string payload) => KZ_Protect.Decrypt(payload, Data.e1, Data.e2);

    /// <summary>Starts with a random number, so that two runs of the game don't repeat each other's.</summary>
    private sealed class Numbering
    {
        public int Last { get; set; } = Game.Current.Random.Whole(1, 999999);

        public bool IsPreparing { get; set; }
    }
}
