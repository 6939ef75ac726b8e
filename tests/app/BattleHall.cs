using System.Numerics;

namespace Lanterns.Tests.App;

/// <summary>A game with everything that the battle scene needs, but without a server.</summary>
internal sealed class BattleHall : IDisposable
{
    public const string Friend = "Bram";

    /// <summary>Every frame takes two steps of the rules, as in the program that tries out fights.</summary>
    private const float Frame = 0.04f;

    private readonly string folder = Directory.CreateTempSubdirectory("lanterns").FullName;

    public BattleHall()
    {
        string baked = Path.Combine(Port.Root, "baked");
        Game = new(new(new(new(folder), new(Path.Combine(baked, "data")),
            new(Path.Combine(baked, "builtin"), Path.Combine(baked, "bundles"), Path.Combine(Port.Root, "content"))))
        {
            ComponentAssemblies = [typeof(KZ_BattleMainClass).Assembly, typeof(KZ_GlobalData).Assembly],
        });
        new Node("GlobalData", Game.World.Root).Add<KZ_GlobalData>();
        FightHall.Open(Game);
    }

    public Game Game { get; }

    /// <summary>Opens a battle with this party. Its last member is a friend's, as in the program that tries out fights.</summary>
    public KZ_BattleMainClass Open(IReadOnlyList<KZ_CharData?> party)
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
        player.curAssist = new() { data = { playerName = Friend, leaderChar = party[there[^1]]! } };
        Game.World.LoadScene(Scenes.Battle);
        Game.Step(Frame);
        return Game.World.FindAny<KZ_BattleMainClass>()!;
    }

    public void Until(Func<bool> holds)
    {
        for (int frame = 0; !holds(); frame++)
        {
            Assert.True(frame < 100000, string.Join('\n', Game.Log.Lines.TakeLast(10)));
            Game.Step(Frame);
        }
    }

    public void Wait(float seconds)
    {
        double end = Game.Clock.Time + seconds;
        Until(() => Game.Clock.Time >= end);
    }

    /// <summary>Taps a card or swipes it up.</summary>
    /// <param name="up">how far the finger moves, in units; 0 for a tap</param>
    public void Swipe(KZ_BattleButtonClass card, float up = 0)
    {
        Vector2 from = MiddleOf(card), to = from - new Vector2(0, up * Game.Screen.Scale);
        Game.Input.Post(new(InputKind.Down, from));
        Game.Input.Post(new(InputKind.Move, to));
        Game.Input.Post(new(InputKind.Up, to));
        Game.Step(Frame);
        Game.Step(Frame);
    }

    /// <summary>Drags a character and drops them.</summary>
    /// <param name="way">the distance in units, y upwards</param>
    /// <param name="held">seconds before the finger moves</param>
    public void Carry(KZ_BattleButtonClass card, Vector2 way, float held = 1.1f)
    {
        Vector2 from = MiddleOf(card), to = from + (way * new Vector2(1, -1) * Game.Screen.Scale);
        Game.Input.Post(new(InputKind.Down, from));
        Wait(held);
        Game.Input.Post(new(InputKind.Move, to));
        Game.Step(Frame);
        Game.Input.Post(new(InputKind.Up, to));
        Game.Step(Frame);
    }

    public void Dispose()
    {
        Game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private static Vector2 MiddleOf(KZ_BattleButtonClass card) => Picker.MiddleOf(card.Node.Find<TouchArea>("Touch")!)!.Value;
}
