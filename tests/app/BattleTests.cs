namespace Lanterns.Tests.App;

public class BattleTests
{
    /// <summary>Two fixed steps, as where fights are tried out.</summary>
    private const float Frame = 0.04f;

    /// <summary>What is shown must not change what happens: pictures, sounds and the way to them draw, wait and decide nothing.</summary>
    [Theory]
    [InlineData(15)]
    [InlineData(21)]
    [InlineData(43)]
    [InlineData(52)]
    public void The_scene_tells_the_same_story_as_a_fight_that_nobody_sees(ulong seed)
    {
        using var hall = new Hall();
        string seen = string.Join('\n', hall.FightInScene(FightHall.Draw(hall.Game, seed)));
        using var other = new Hall();
        string unseen = string.Join('\n', FightHall.Run(other.Game, FightHall.Draw(other.Game, seed)).Log!.Lines);

        Assert.Contains("calls on its skill", unseen, StringComparison.Ordinal);
        Assert.StartsWith(seen, unseen, StringComparison.Ordinal);
        // Only the last line is missing there, which counts the turns.
        Assert.Equal(seen.Length, unseen.LastIndexOf('\n'));
    }

    /// <summary>A game with all that a battle needs, and nobody on the server's side.</summary>
    private sealed class Hall : IDisposable
    {
        private readonly string folder = Directory.CreateTempSubdirectory("lanterns").FullName;

        public Hall()
        {
            string baked = Path.Combine(Port.Root, "baked");
            Game = new(new(new(new(folder), new(Path.Combine(baked, "data")),
                new(Path.Combine(baked, "builtin"), Path.Combine(baked, "bundles"), Path.Combine(Port.Root, "content"))))
            {
                Rooms = [typeof(KZ_BattleMainClass).Assembly, typeof(KZ_GlobalData).Assembly],
            });
            new Node("GlobalData", Game.World.Root).Add<KZ_GlobalData>();
            FightHall.Open(Game);
        }

        public Game Game { get; }

        /// <summary>The last of the party is lent by a friend, as where fights are tried out.</summary>
        public string[] FightInScene(IReadOnlyList<KZ_CharData?> party)
        {
            KZ_GlobalData player = KZ_GlobalData.Instance;
            int[] there = [.. Enumerable.Range(0, party.Count).Where(slot => party[slot] != null)];
            KZ_PartyData places = player.partyData[player.curParty];
            places.Reset();
            (places.charLeader, places.friendSlot) = (there[0], there[^1]);
            foreach (int slot in there.SkipLast(1))
            {
                places.charUID[slot] = party[slot]!.UID = slot + 1;
                player.charData.Add(party[slot]!);
            }
            player.curAssist = new();
            player.curAssist.data.leaderChar = party[there[^1]]!;

            Game.World.LoadScene(KZ_BattleMainClass.SceneName);
            Game.Step(Frame);
            KZ_BattleMainClass battle = Game.World.FindAny<KZ_BattleMainClass>()!;
            battle.Log = new(battle);
            battle.isAuto = battle.UsesSkills = true;
            for (int i = 0; i < 100000 && battle.battleState is not (KZ_BattleState.BATTLE_PLAYER_WIN
                or KZ_BattleState.BATTLE_PLAYER_LOSE or KZ_BattleState.BATTLE_PLAYER_TIMEOVER); i++)
            {
                Game.Step(Frame);
            }
            return [.. battle.Log.Lines];
        }

        public void Dispose()
        {
            Game.Dispose();
            Directory.Delete(folder, recursive: true);
        }
    }
}
