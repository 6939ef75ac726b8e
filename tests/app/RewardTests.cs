using System.Collections;
using Lanterns.Server;

namespace Lanterns.Tests.App;

public class RewardTests
{
    /// <summary>Kinds of achievements that only the client counts.</summary>
    private const int Struck = KZ_AchievementType.OVERKILL, Certain = KZ_AchievementType.QUEST_TYPE;

    /// <summary>
    /// The first needs 6 strikes, the second 4 wins of one quest; the third needs these two, and the last one needs the third.
    /// </summary>
    private const string Feats = """
        [{"id":10000001,"type":21,"cd":{"count":6},"subject":"A"}, {"id":10000002,"type":8,"cd":{"id":[101],"count":4},"subject":"B"},
         {"id":10000003,"type":10,"cd":{"id":[10000001,10000002],"count":2},"subject":"M1"},
         {"id":10000004,"type":10,"cd":{"id":[10000003],"count":1},"txt":"M2"}]
        """;

    [Fact]
    public void Achievements_of_a_fight_are_sent_one_by_one_and_shown_together()
    {
        string folder = Directory.CreateTempSubdirectory("lanterns").FullName;
        Directory.CreateDirectory(Path.Combine(folder, "data"));
        File.Copy(Path.Combine(Port.Root, "content", "settings.json"), Path.Combine(folder, "settings.json"));
        File.WriteAllText(
            Path.Combine(folder, "data", "KZ_AchievementsDefine.json"), $$"""{"schedule":[{"time":{},"data":{{Feats}}}]}""");
        using (GameServer server = GameServer.Start(new() { Data = folder, Content = folder }))
        using (var port = new Port(server))
        {
            port.Join();
            port.Data.achievementEnabled = true;
            KZ_AchievementsTable table = KZ_AchievementsTable.Instance;
            table.Reset();
            table.normal.AddRange(Json.Parse(Feats).Objects.Select(KZ_AchievementDefine.ParseJSONObject));
            table.downLoadState = true;
            KZ_QuestPrediction.Instance.ParsePredictionJSONObject(Json.Parse(
                """{"section":[{"enemy":[{"id":101},{"id":101},{"id":102}]},{"enemy":[{"id":101},{"id":101},{"id":103}]}]}"""));
            port.Data.StartTask(Report(KZ_QuestPrediction.Instance.EnemyCounts));
            port.Until(() => KZ_AchievementResultClass.instance != null);

            ListView list = KZ_AchievementResultClass.instance!.Node.GetAll<ListView>().Single();
            Assert.Equal(["A", "B", "M1", "M2"], Reads(list, "Name"));
            port.Game.Input.Post(new(InputKind.KeyDown, Text: "Escape"));
            port.Wait(0.5);
            Assert.NotNull(KZ_AchievementResultClass.instance);
        }
        Assert.Equal(
            ["10000001 6, 10000002 4", "10000003 2", "10000004 1"],
            File.ReadLines(Path.Combine(folder, "requests.log"))
                .Where(static line => line.Contains("set_achievements")).Select(Told));
        Directory.Delete(folder, recursive: true);

        static IEnumerator Report(Dictionary<int, int> enemies)
        {
            var state = new KZ_AchievementState();
            yield return state.Report(
                group => KZ_AchievementsCheck.getUpdateByAdd(group, Struck, enemies.Values.Sum()),
                group => KZ_AchievementsCheck.getUpdateByCdID(group, Certain, enemies));
            yield return state.ReportComplete();
            state.Show();
        }

        static string Told(string line)
        {
            string values = line[line.IndexOf('[')..(line.LastIndexOf(']') + 1)];
            return string.Join(", ", Json.Parse(values).Objects.Select(static one => $"{one["id"].Int} {one["count"].Int}"));
        }
    }

    [Fact]
    public void Presents_come_once_each_until_the_harbour_says_no()
    {
        using var port = new Port();
        port.Join();
        Run(new Ask<KZ_ClientEnterGame>(static request => request.Execute()).Run());
        Run(new Ask<KZ_ClientGetGiftAfterID>(static request => request.Execute(0)).Run());
        int[] waiting = [.. port.Data.giftList.Select(static gift => gift.giftUID)];
        Assert.True(waiting.Length > 3);

        port.Server.Mischief.Drop("receive_gift");
        var seen = new List<int>();
        var taking = new TakePresents(new PresentChoice(PresentKind.All).Gifts)
        {
            Taken = gift =>
            {
                seen.Add(gift.giftUID);
                if (seen.Count == 2)
                {
                    port.Server.Mischief.Refuse("receive_gift", "The lid is stuck.");
                }
            },
        };
        Run(taking.Run(), () =>
        {
            if (KZ_ConnectingMsgClass.IsConnection() && port.Game.Input.IsOpen)
            {
                KZ_ConnectingMsgClass.instance!.TryAgainButtonClick();
            }
        });
        Assert.Equal(waiting[..2], seen);
        Assert.Equal(waiting[2..], port.Data.giftList.Select(static gift => gift.giftUID));
        Assert.Equal(4, port.Requests.Count(static line => line.Contains("receive_gift")));

        void Run(IEnumerator task, Action? each = null)
        {
            bool isOver = false;
            port.Data.StartTask(Watch());
            port.Until(() =>
            {
                each?.Invoke();
                return isOver;
            });

            IEnumerator Watch()
            {
                yield return task;
                isOver = true;
            }
        }
    }

    [Fact]
    public void A_single_reward_is_shown_large_and_several_in_rows()
    {
        using var port = new Port();
        KZ_PresentDialogClass.Show(new KZ_Gift { friendPoint = 1200 });
        KZ_PresentDialogClass.SetMsg("From a friend");
        KZ_PresentDialogClass dialog = KZ_PresentDialogClass.instance!;
        Assert.Equal(("1,200 Pt", "From a friend"), (Words("Single/Count"), Words("Single/Title")));

        port.Data.charData = [new() { UID = 1, ID = 9 }, new() { UID = 2, ID = 3 }];
        KZ_PresentDialogClass.Show(
            [new KZ_Gift { energyTicket = 1, exTicketID = 1001, exTicketCount = 2, charID = 3, charCount = 1 }]);
        port.Step();
        ListView list = dialog.Node.GetAll<ListView>().Single(static list => list.Node.IsActiveInTree);
        Assert.Equal(["1,200 Pt", "", "x 1", "x 2"], Reads(list, "Count"));
        Assert.False(dialog.Node.Find("Single")!.Active);
        dialog.OKButtonClick();
        dialog.OKButtonClick();
        port.Until(() => KZ_PresentDialogClass.instance == null);

        string Words(string path) => dialog.Node.Find<Text>(path)!.Words;
    }

    [Fact]
    public void Nonsense_from_the_server_is_given_up_at_the_third_time()
    {
        using var port = new Port();
        port.Join();
        KZ_AchievementState state = new();
        bool isOver = false;
        int tries = 0;
        port.Server.Mischief.Garble("set_achievements");
        port.Data.StartTask(Send());
        port.Until(() =>
        {
            if (KZ_ConnectingMsgClass.IsConnection() && port.Game.Input.IsOpen)
            {
                tries++;
                port.Server.Mischief.Garble("set_achievements");
                KZ_ConnectingMsgClass.instance!.TryAgainButtonClick();
            }
            return isOver;
        });
        Assert.Equal((2, false), (tries, KZ_ConnectingMsgClass.IsConnection()));

        IEnumerator Send()
        {
            yield return state.SetAchievement([new() { id = 10000001, curCount = 1 }]);
            isOver = true;
        }
    }

    private static IEnumerable<string> Reads(ListView list, string path) =>
        list.Cells.OrderBy(static row => row.Index).Select(row => row.Part<Text>(path).Words);
}
