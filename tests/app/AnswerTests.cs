using System.Collections;
using System.Reflection;

namespace Lanterns.Tests.App;

/// <summary>Whatever gets lost on the way: in the end the device shows what the server has.</summary>
public sealed class AnswerTests : IDisposable
{
    /// <summary>What the device doesn't learn from the replies to actions: it is asked for when it is needed, only a matter of time, or only counted here.</summary>
    private static readonly string[] NotTold =
    [
        "assistData", "friendData", "favFriendIdList", "charGain", "validCharList", "giftCount", "unreadMail", "raidBossPoint", ".damage", "lifeTime",
        "timeLeft", "serverTSOffset", "Boardings",
    ];

    private static readonly Type[] Requests = [.. typeof(KZ_Client).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(KZ_Client)) && !type.IsAbstract && type.GetConstructor([]) != null)];

    private readonly Port host = Port.Baked();
    private readonly Port port;
    private KZ_ClientCharExchangeTerrain lesson = null!;

    public AnswerTests()
    {
        host.Server.Admit(Path.Combine(LocalGame.Root, "content", "samples", "crew.json"));
        port = Port.At(HomeTarget.CharList, Path.Combine(LocalGame.Root, "tests", "app", "Owner"), beside: host);
    }

    private static KZ_QuestPrediction Quest => KZ_QuestPrediction.Instance;

    /// <summary>
    /// Requests that need something, each with something else of the kind. All others are sent with the number 1, then 2, in each field.
    /// The player has what is in Owner.json.
    /// </summary>
    private Deed[] Prepared =>
    [
        new Deed<KZ_ClientSelectableGachaGift>(static it => it.Execute(1, 1, "", 28), static it => it.Execute(1, 1, "", 43)),
        new Deed<KZ_ClientFirstGacha, KZ_ClientRareGacha>(static it => it.Execute(1), static it => it.Execute(1, true, 1)),
        new Deed<KZ_ClientRareGacha>(static it => it.Execute(1, true, 1), static it => it.Execute(9, false, 1)),
        new Deed<KZ_ClientSellItem>(static it => it.Execute(1, 1), static it => it.Execute(1, 9)),
        new Deed<JX_ClientExchangeGift>(static it => it.Execute(1, 101), static it => it.Execute(1, 102)),
        new Deed<JX_ClientGiftExchangeResfresh>(static it => it.Execute(1), static it => it.Execute(1)),
        new Deed<KZ_ClientBuyQuest>(static it => it.Execute(2, true), static it => it.Execute(3, false)),
        new Deed<KZ_ClientAddExploreLimit, KZ_ClientAddTeamLimit>(static it => it.Execute(), static it => it.Execute()),
        new Deed<KZ_ClientInAppPurchase>(static it => it.Execute(Receipt(1)), static it => it.Execute(Receipt(2))),
        new Deed<KZ_ClientAddMagicStone>(static it => Send(it, 3), static it => Send(it, 4)),
        new Deed<KZ_ClientItemCode>(static it => it.Execute("FIRSTLIGHT", 0), static it => it.Execute("PAPERBOAT", 0)),
        new Deed<KZ_ClientGetAchievementReward>(static it => it.Execute(11000101, 1), static it => it.Execute(11000102, 1)),

        new Deed<KZ_ClientCharSell>(static it => it.Execute([14]), static it => it.Execute([15, 16])),
        new Deed<KZ_ClientCharComposite>(static it => it.Execute(1, [10]), static it => it.Execute(1, [11])),
        new Deed<KZ_ClientCharEvo>(static it => it.Execute(6, 1, [7, 0, 0, 0, 0]), static it => it.Execute(8, 1, [9, 0, 0, 0, 0])),
        new Deed<KZ_ClientCharExchangeTerrain>(static it => it.Execute(1, 12), it => (lesson = it).Execute(2, 13)),
        new Deed<KZ_ClientCharConfirmTerrain, KZ_ClientCharComposite>(
            it => it.Execute(2, lesson.timestamp, lesson.newTerrainSkillID), static it => it.Execute(2, [17])),
        new Deed<JX_ClientAddCharHeart>(static it => it.Execute(1, 1101, 1), static it => it.Execute(1, 1102, 2)),
        new Deed<JX_ClientSmeltWeapon>(static it => it.Execute([1201, 1203, 1206]), static it => it.Execute([1201, 1203, 1203])),
        new Deed<JX_ClientWeaponLevelUp>(static it => it.Execute(1, 2), static it => it.Execute(1, 3)),
        new Deed<JX_ClientCharSetWeapon>(static it => it.Execute(1, 0, 1), static it => it.Execute(1, 0, 2)),
        new Deed<JX_ClientSellWeapon>(static it => it.Execute(3), static it => it.Execute(4)),

        new Deed<KZ_ClientUseInviteCode, KZ_ClientItemCode>(static it => it.Execute(100001), static it => it.Execute("SPRINGCLEANING", 0)),
        new Deed<KZ_ClientRequestFriend>(static it => it.Execute(20), static it => it.Execute(21)),
        new Deed<KZ_ClientConfirmFriend>(static it => it.Execute(18, 1), static it => it.Execute(44, 0)),
        new Deed<KZ_ClientDeleteFriend>(static it => it.Execute(11), static it => it.Execute(14)),
        new Deed<KZ_ClientUpdateFavFriends>(static it => it.Execute([16]), static it => it.Execute([19])),
        new Deed<KZ_ClientSendMail>(static it => it.Execute(16, "Cake", "Now"), static it => it.Execute(19, "Tea", "Later")),

        new Deed<JX_ClientExplore2Open>(static it => it.Execute(1), static it => it.Execute(2)),
        new Deed<JX_ClientExplore2SetZoneChar>(
            static it => it.Execute(1, 10120, JX_ExploreSkillType.MEMBER, 21), static it => it.Execute(1, 10130, JX_ExploreSkillType.MEMBER, 22)),
        new Deed<JX_ClientExplore2Collect>(static it => it.Execute(1), static it => it.Execute(2)),
        new Deed<JX_ClientExplore2Close, JX_ClientExplore2Open>(static it => it.Execute(1), static it => it.Execute(1)),

        new Deed<KZ_ClientSetAirshipParty>(static it => it.Execute(1, [4]), static it => it.Execute(1, [5])),
        new Deed<KZ_ClientAirshipDeviceLevelUp>(static it => it.Execute(1, 5), static it => it.Execute(1, 6)),
        new Deed<KZ_ClientAirshipSkillLevelUp>(static it => it.Execute(11, 5), static it => it.Execute(11, 6)),
        new Deed<KZ_ClientEnterAirshipQuest>(static it => it.Execute(102), static it => it.Execute(101)),
        new Deed<KZ_ClientCompleteAirshipQuest, KZ_ClientEnterAirshipQuest>(static it => it.Execute(101, 1, [3]), static it => it.Execute(102)),
        new Deed<KZ_ClientAirshipAttackWorldBoss>(static it => it.Execute(Beast), static it => it.Execute(Beast)),

        new Deed<KZ_ClientEnterQuest>(static it => it.Execute(10111, 0, 0, 0, 0, 0), static it => it.Execute(10112, 0, 0, 0, 0, 0)),
        new Deed<KZ_ClientRecoverStamina, KZ_ClientEnterQuest>(static it => it.Execute(1), static it => it.Execute(10112, 0, 0, 0, 0, 0)),
        new Deed<KZ_ClientContinueQuest>(static it => it.Execute(Quest.ID, Quest.timestamp, 1), static it => it.Execute(Quest.ID, Quest.timestamp, 0)),
        new Deed<KZ_ClientCompleteQuest, KZ_ClientEnterQuest>(
            static it => it.Execute(new(Quest.ID, Quest.timestamp)), static it => it.Execute(10113, 0, 0, 0, 0, 0)),
        new Deed<KZ_ClientQuestFail, KZ_ClientEnterQuest>(
            static it => it.Execute(Quest.ID, Quest.timestamp, 0, 0, 0, 0, false), static it => it.Execute(30101, 0, 0, Data.playerData.UID, 4, 30)),
        new Deed<KZ_ClientRecoverEnergy, KZ_ClientEnterQuest>(static it => it.Execute(1), static it => it.Execute(10112, 0, 0, 0, 0, 0)),
        new Deed<KZ_ClientShareRaidQuest>(static it => it.Execute(3, [16]), static it => it.Execute(4, [19])),
    ];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static int Beast => Data.airShipBossList[0].eventID;

    public void Dispose()
    {
        port.Dispose();
        host.Dispose();
    }

    /// <param name="findsOut">
    /// the game asks what became of the first request before it sends another; otherwise the server repeats an old reply
    /// </param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Device_and_server_agree_after_any_lost_answer(bool findsOut)
    {
        // By this word the game knows what needn't be remembered.
        Assert.DoesNotContain(port.Server.Actions, static verb => verb.Contains("get"));
        Reload();
        string[] results = findsOut ? ["ok, then lost", "repeated", "ok"] : ["ok, then lost", "ok"];
        var faults = new List<string>();
        Deed[] prepared = Prepared;
        IEnumerable<Deed> usual = Requests.Except(prepared.Select(static deed => deed.Request)).Select(Deed.Usual);
        foreach (Deed deed in prepared.Concat(usual).Where(deed => port.Server.Actions.Contains(deed.Verb)))
        {
            int before = host.Requests.Count;
            deed.Play(port, findsOut);
            faults.AddRange(host.Requests.Skip(before).Take(results.Length).Where((line, i) => !line.EndsWith($"-> {results[i]}")));
            Dictionary<string, object> device = State(port.Data);
            Reload();
            Dictionary<string, object> server = State(port.Data);
            faults.AddRange(device.Keys.Union(server.Keys)
                .Where(name => !Equals(device.GetValueOrDefault(name), server.GetValueOrDefault(name)))
                .Select(name => $"{deed.Verb}: {name} is {server.GetValueOrDefault(name)}, not {device.GetValueOrDefault(name)}"));
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    private static string Receipt(int number) =>
        $$"""{"Store": "TestStore", "TransactionID": "{{number}}", "Payload": {"productId": "lanterns.aloft.chest"} }""";

    private static void Send(KZ_ClientAddMagicStone purchase, int number)
    {
        purchase.receipt = Receipt(number);
        purchase.Execute();
    }

    /// <summary>Logs in again, and asks for everything that can be asked for.</summary>
    private void Reload()
    {
        Data.charDataTS = 0;
        var login = new Login(port.Data);
        port.Data.StartTask(login.Run());
        port.Until(() => login.IsOver);
        KZ_Client[] questions = [.. Requests.Select(AskPlainly).OfType<KZ_Client>()];
        port.Until(() => questions.All(static question => question.CheckReply()));
    }

    /// <summary>Null for a request that needs more than to be sent, or that changes something.</summary>
    private static KZ_Client? AskPlainly(Type type)
    {
        if (type.GetMethod("Execute", []) is not { } execute || Activator.CreateInstance(type) is not KZ_Client { IsQuestion: true } question)
        {
            return null;
        }
        execute.Invoke(question, []);
        return question;
    }

    /// <summary>Everything that the device knows about the account.</summary>
    private static Dictionary<string, object> State(KZ_GlobalData data)
    {
        const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;
        var state = new Dictionary<string, object>();
        Add("", data, 0);
        return state;

        void Add(string name, object? value, int depth)
        {
            if (value == null || (depth > 0 && value is Delegate or Node or Component or DateTime) || depth > 6 || NotTold.Any(name.EndsWith))
            {
                return;
            }
            if (value is string or Enum || value.GetType().IsPrimitive)
            {
                state[name] = value is float or double ? Math.Round(Convert.ToDouble(value)) : value;
            }
            else if (value is IDictionary map)
            {
                foreach (DictionaryEntry one in map)
                {
                    Add($"{name}[{one.Key}]", one.Value, depth + 1);
                }
            }
            else if (value is IEnumerable list)
            {
                foreach ((int i, object? one) in list.Cast<object?>().Index())
                {
                    Add($"{name}[{NameOf(one) ?? i}]", one, depth + 1);
                }
            }
            else
            {
                foreach (FieldInfo field in value.GetType().GetFields(Own))
                {
                    Add($"{name}.{field.Name}", field.GetValue(value), depth + 1);
                }
                foreach (PropertyInfo property in value.GetType().GetProperties(Own).Where(static one => one.GetIndexParameters().Length == 0))
                {
                    Add($"{name}.{property.Name}", property.GetValue(value), depth + 1);
                }
            }
        }
    }

    private static object? NameOf(object? thing) =>
        (thing?.GetType().GetField("UID") ?? thing?.GetType().GetField("itemID"))?.GetValue(thing);

    private abstract class Deed(Type request)
    {
        public Type Request => request;

        public abstract string Verb { get; }

        public static Deed Usual(Type request)
        {
            MethodInfo execute = request.GetMethod("Execute")!;
            return (Deed)Activator.CreateInstance(typeof(Deed<>).MakeGenericType(request), With(1), With(2))!;

            Action<KZ_Client> With(int number) => it => execute.Invoke(it, [.. execute.GetParameters().Select(field => ValueOf(field.ParameterType, number))]);
        }

        public abstract void Play(Port port, bool findsOut);

        private static object ValueOf(Type type, int number) =>
            type == typeof(string) ? $"{number}"
            : type == typeof(bool) ? true
            : type.IsPrimitive ? Convert.ChangeType(number, type, System.Globalization.CultureInfo.InvariantCulture)
            : new[] { number };
    }

    private sealed class Deed<T>(Action<T> first, Action<T> other) : Deed<T, T>(first, other)
        where T : KZ_Client, new();

    private class Deed<T, TOther>(Action<T> first, Action<TOther> other) : Deed(typeof(T))
        where T : KZ_Client, new()
        where TOther : KZ_Client, new()
    {
        public override string Verb => new T().Verb;

        public override void Play(Port port, bool findsOut)
        {
            port.Server.Mischief.Drop(Verb);
            if (findsOut)
            {
                port.Data.StartTask(new Ask<T>(first).Run());
                port.GiveUp();
                var ask = new Ask<TOther>(other) { Refused = static _ => { } };
                port.Data.StartTask(ask.Run());
                port.Until(() => ask.IsAnswered);
            }
            else
            {
                T lost = Prepare(first);
                Send(port, lost, NewNumber());
                Send(port, Prepare(other), NewNumber());
                Send(port, lost, lost.seqNo);
            }
        }

        private static int NewNumber()
        {
            KZ_Client.NewSeqNo();
            return KZ_Client.curSeqNo;
        }

        private static TRequest Prepare<TRequest>(Action<TRequest> execute)
            where TRequest : KZ_Client, new()
        {
            var request = new TRequest();
            request.Prepare(() => execute(request));
            return request;
        }

        private static void Send(Port port, KZ_Client request, int number)
        {
            request.Send(number);
            port.Until(() => request.IsTimeout() || request.CheckReply());
        }
    }
}
