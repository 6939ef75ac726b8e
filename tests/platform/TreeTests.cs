/*
 * Checks the tree of nodes: the order of callbacks, speed, copies, pools, new parents, scenes and
 * components of which a game has one. Each test changes the tree of a TestGame, lets frames pass
 * with Step where the change needs them, and looks at the result. The private components at the
 * end only record what the game does to them, so a test can compare calls and references.
 */
using System.Numerics;
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public class TreeTests
{
    [Fact]
    public void Callbacks_come_in_order_and_end_with_the_object()
    {
        using var test = new TestGame();
        // The node is inactive at first, so the step after it joins the tree brings neither start
        // nor frame. Two active steps then give start once and frame and late twice.
        var node = new Node("Probe") { Active = false };
        Probe probe = node.Add<Probe>();
        test.Root.Add(node);
        test.Step();
        node.Active = true;
        test.Step(2);
        node.Active = false;
        test.Step();
        Assert.Same(probe, Probe.instance);
        node.Destroy();
        // The instance is gone at once, without waiting for the next step.
        Assert.Null(Probe.instance);
        test.Step();
        Assert.Equal("created enabled start frame late frame late disabled destroyed", string.Join(' ', probe.Calls));
    }

    [Fact]
    public void Only_live_components_are_called_and_a_fault_ends_only_its_own_call()
    {
        using var test = new TestGame();
        var calls = new List<int>();
        // The components are called in the order they were added, and number is the place of each
        // in it. Only 3, 70 and 130 are enabled at first.
        Turn[] turns = [.. Enumerable.Range(0, 200).Select(number =>
        {
            Turn turn = new Node($"{number}", test.Root).Add<Turn>();
            turn.Enabled = number is 3 or 70 or 130;
            turn.Called = () => calls.Add(number);
            return turn;
        })];
        // This is added to the call that notes the 3, so both run in the first frame. The last
        // line in it replaces them for the second frame, which is why 3 is missing there: the
        // fault is thrown before anything is noted.
        turns[3].Called += () =>
        {
            // Components later in the order notice it in this frame, earlier ones in the next.
            (turns[1].Enabled, turns[199].Enabled, turns[130].Enabled) = (true, true, false);
            turns[20].Node.Destroy();
            new Node("new", test.Root).Add<Turn>().Called = () => calls.Add(200);
            turns[3].Called = () => throw new InvalidOperationException("broken");
        };
        test.Step();
        // 199 was enabled in time, 130 was disabled before its turn, and 1 had already been
        // passed. The new component, 200, waits for the next frame.
        Assert.Equal([3, 70, 199], calls);
        calls.Clear();
        test.Step();
        Assert.Equal([1, 70, 199, 200], calls);
    }

    [Fact]
    public void Time_runs_as_fast_as_all_parents_together_let_it()
    {
        using var test = new TestGame();
        var (outer, middle) = (new Node("outer", test.Root), new Node("middle"));
        var inner = new Node("inner", middle) { Speed = 0.5f };
        // One speed is set before the nodes are joined and one after, so the pace must follow both
        // changes: 4 × 3 × 0.5 = 6. Without the outer node it is 3 × 0.5 = 1.5.
        outer.Speed = 4;
        outer.Add(middle);
        middle.Speed = 3;
        Assert.Equal((6, 6), (inner.Pace, outer.Copy().Children[0].Children[0].Pace));
        test.Root.Add(middle);
        Assert.Equal(1.5f, inner.Pace);
    }

    [Fact]
    public void A_copy_refers_to_its_own_parts_and_shares_nothing_that_changes()
    {
        using var test = new TestGame();
        var row = new Node("Dummy", test.Root);
        Holder holder = row.Add<Holder>();
        holder.Inside = new Node("Icon", row);
        holder.Outside = test.Root;
        holder.List.Add(holder.Inside);
        // The delegate is bound to holder. The copy's delegate must be bound to the copy instead,
        // or the click below would be counted by the wrong one.
        holder.Clicked = holder.Count;

        Node copy = row.Copy(test.Root);
        Holder twin = copy.Get<Holder>()!;
        twin.List.Add(test.Root);
        twin.Clicked!();

        // References to nodes inside the copied row lead to their copies, also within the list. A
        // reference to a node outside stays as it is.
        Assert.Same(copy.Find("Icon"), twin.Inside);
        Assert.Same(test.Root, twin.Outside);
        Assert.Same(copy.Find("Icon"), twin.List[0]);
        // The copy has a list of its own, so what was added to it doesn't appear here.
        Assert.Single(holder.List);
        Assert.Equal((0, 1), (holder.Clicks, twin.Clicks));
    }

    [Fact]
    public void Pooled_objects_are_reset_and_need_no_new_memory()
    {
        using var test = new TestGame();
        test.Write("layouts/Coin.xml", """
            <layout at="5,6">
              <ClipPlayer start="Turn"><clip name="Turn" seconds="1"><turn path="Face" keys="0 0; 1 90" /></clip></ClipPlayer>
              <quad name="Face" size="10" color="#FF0000" /><text name="Worth" sample="5" /><node name="Shine" active="false" />
            </layout>
            """);
        var pool = new Pool(test.Game.Layouts.Make("Coin")!, test.Root);
        pool.Prepare(2);
        // Both prepared coins are taken, so the one given back later is the only one waiting in
        // the pool.
        Node coin = pool.Take(), face = coin.Find("Face")!;
        string asNew = Describe();
        Assert.NotSame(coin, pool.Take());

        // From here on the coin is changed in as many ways as possible: parent, place, speed,
        // color, words, an extra child, a part moved below another, and a tween that is still
        // running.
        var purse = new Node("Purse", test.Root);
        purse.Add(coin);
        (coin.Position, coin.Speed, face.Scale, coin.Find("Shine")!.Active) = (Vector3.One, 3, Vector3.Zero, true);
        (face.Get<Visual>()!.Color, coin.Find<Text>("Worth")!.Words) = (Color.Clear, "100");
        new Node("Dust", face);
        face.SetParent(coin.Find("Shine")!);
        test.Game.Tweens.Move(face, new(99), 9);
        test.Step(3);
        // Switching a pooled object off is what gives it back. The next Take hands out the same
        // coin in its first state.
        coin.Active = false;
        Assert.Same(coin, pool.Take());
        Assert.Equal(asNew, Describe());
        // The old tween would have moved the face by now, so it must have ended with the coin's
        // former use. The clip has begun anew: 0.5 of its 1 second gives about 45 of the 90
        // degrees.
        test.Step(5);
        Assert.Equal(Vector3.Zero, face.Position);
        Assert.InRange(face.Angles.Z, 40, 50);

        // The smallest of 50 rounds counts, so rounds that still allocate, such as the first, do
        // no harm as long as one needs nothing.
        Assert.Equal(0, Enumerable.Range(0, 50).Min(_ => Reuse()));
        purse.Add(coin);
        // A coin that is destroyed along with its parent must not be handed out again.
        purse.Destroy();
        Assert.NotSame(coin, pool.Take());

        long Reuse()
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            coin.Active = false;
            pool.Take().X = 3;
            test.Game.Step(0.1f);
            test.Game.Stage.Draw();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        // Shine has no component and is therefore added by hand. The path shows a wrong parent,
        // and the number of children a leftover such as Dust.
        string Describe() => string.Join('\n', coin.GetAll<Component>().Select(static one => one.Node).Append(coin.Find("Shine")!)
            .Select(static node => $"{node.Path} {node.Position} {node.Scale} {node.Angles} {node.Pace} {node.Active} {node.Children.Count} " +
                $"{node.Get<Visual>()?.Color} {node.Get<Text>()?.Words}"));
    }

    [Fact]
    public void A_new_parent_keeps_the_place_when_asked_even_below_a_flat_one()
    {
        using var test = new TestGame();
        var flat = new Node("Flat", test.Root) { Position = new(100, 50, 7), Scale = new(40, 40, 0), Angles = new(0, 0, 90) };
        var child = new Node("Child", test.Root) { Position = new(10, 20, 7), Angles = new(0, 0, 30) };

        // The child is (-90, -30) away from its new parent. Turned back by 90 degrees that is
        // (-30, 90), and divided by the scale of 40 it is (-0.75, 2.25). The depth can't be
        // divided by its scale of 0, but both lie at 7. The angle becomes 30 - 90 = -60.
        child.SetParent(flat, keepPlace: true);

        Assert.True(Vector3.Distance(new(10, 20, 7), child.WorldPosition) < 1e-3f, $"{child.WorldPosition}");
        Assert.Equal(-60, child.Angles.Z, 0.01f);
        // Without keepPlace the local position stays as it is, so -0.75 can be read from it here.
        child.SetParent(test.Root);
        Assert.Equal(-0.75f, child.Position.X, 0.001f);
    }

    [Fact]
    public void Only_what_is_kept_survives_the_next_scene()
    {
        using var test = new TestGame();
        var table = new Node("Table", test.Root);
        table.Keep();
        var screen = new Node("Screen", test.Root);
        test.Game.World.LoadScene("Home");
        // The scene changes with the next step, not within the call, so code that is still running
        // keeps its objects.
        Assert.False(screen.IsDestroyed);
        test.Step();

        Assert.True(screen.IsDestroyed);
        Assert.Same(table, test.Game.World.Find("Table"));
        Assert.Equal("Home", test.Game.World.Scene);
    }

    [Fact]
    public void Two_games_run_side_by_side_and_share_nothing()
    {
        using var one = new TestGame();
        Probe first = one.Root.Add<Probe>();
        using var two = new TestGame();
        // Which instance is seen depends on the game at work: making a game or stepping it brings
        // its own to the front.
        Assert.Null(Probe.instance);
        Probe second = two.Root.Add<Probe>();
        one.Step();
        Assert.Same(first, Probe.instance);
        two.Step(3);
        Assert.Same(second, Probe.instance);
        Assert.Equal((1, 3), (one.Game.Clock.Frame, two.Game.Clock.Frame));
    }

    [Fact]
    public void The_games_one_table_makes_itself_outlives_scenes_and_drives_a_second_one_out()
    {
        using var test = new TestGame();
        // Nothing has added a Table yet, so asking for Instance makes one, on a node of the same
        // name.
        Table table = Table.Instance;
        test.Game.World.LoadScene("Home");
        test.Step();
        var group = new Node("Group", test.Root);
        // The second Table goes at once and takes its node along, which leaves the group empty
        // without a step.
        new Node("Other", group).Add<Table>();

        Assert.Same(table, Table.instance);
        Assert.Equal(("Table", 1, 0), (table.Node.Name, table.Beginnings, group.Children.Count));
    }

    private sealed class Table : Lasting<Table>
    {
        public int Beginnings { get; private set; }

        protected override void OnFirst() => Beginnings++;
    }

    private sealed class Probe : Single<Probe>
    {
        public List<string> Calls { get; } = [];

        protected override void OnCreated()
        {
            // The base class does its part first here and in OnDestroyed, so the notes are written
            // after it.
            base.OnCreated();
            Calls.Add("created");
        }

        protected override void OnEnabled() => Calls.Add("enabled");

        protected override void OnStart() => Calls.Add("start");

        protected override void OnFrame() => Calls.Add("frame");

        protected override void OnLateFrame() => Calls.Add("late");

        protected override void OnDisabled() => Calls.Add("disabled");

        protected override void OnDestroyed()
        {
            base.OnDestroyed();
            Calls.Add("destroyed");
        }
    }

    private sealed class Turn : Component
    {
        public Action? Called { get; set; }

        protected override void OnFrame() => Called?.Invoke();
    }

    private sealed class Holder : Component
    {
        public Node? Inside { get; set; }

        public Node? Outside { get; set; }

        public List<Node> List { get; set; } = [];

        public Action? Clicked { get; set; }

        public int Clicks { get; private set; }

        public void Count() => Clicks++;
    }
}
