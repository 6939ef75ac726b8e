using System.Numerics;
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public sealed class ControlTests : IDisposable
{
    private readonly TestGame test = new();
    private readonly List<string> calls = [];

    public ControlTests() => new Node("Camera", test.Root).Add<Camera>();

    public void Dispose() => test.Dispose();

    [Fact]
    public void The_nearest_area_answers_unless_a_mask_or_a_switch_takes_it_away()
    {
        TouchArea back = Area("back", 0), front = Area("front", -5), upper = Area("upper", -5);
        Assert.Same(upper, At(0, 0));
        upper.Enabled = false;
        Assert.Same(front, At(0, 0));
        front.Node.Parent!.Add(new Mask { Box = new(0, 0, 50, 50) });
        test.Game.World.SceneRoot.Layer = 0;
        Assert.Same(front, At(10, 10));
        Assert.Same(back, At(-10, 10));
        back.Node.Angles = new(0, 0, 45);
        Assert.Null(At(-48, 48));

        using (test.Game.Input.Lock(back))
        {
            test.Tap(back);
        }
        Assert.Empty(calls);
        test.Tap(back);
        Assert.Equal(["back"], calls);

        back.Held = () => calls.Add("held");
        test.Game.Input.Post(new(InputKind.Down, Picker.MiddleOf(back)!.Value));
        test.Step(8);
        test.Game.Input.Post(new(InputKind.Up, Picker.MiddleOf(back)!.Value));
        test.Step();
        Assert.Equal(["back", "held"], calls);

        TouchArea? At(float x, float y) => Picker.At(test, test.Game.Screen.ToPixels(new(x, y)));
    }

    [Fact]
    public void A_double_tap_doesnt_hit_what_the_first_tap_has_opened()
    {
        TouchArea buy = Area("buy", 0), sure = Area("sure", -5), beside = Area("beside", 0);
        (sure.Enabled, beside.Node.X) = (false, 200);
        buy.Clicked += () => sure.Enabled = true;
        test.Tap(buy);
        test.Tap(sure);
        test.Tap(beside);
        Assert.Equal(["buy", "beside"], calls);
        test.Step(3);
        test.Tap(sure);
        test.Tap(sure);
        Assert.Equal(["buy", "beside", "sure", "sure"], calls);
    }

    [Fact]
    public void A_camera_with_a_part_of_the_window_reads_touches_there_also_behind_a_covered_button()
    {
        var camera = new Camera { Layers = 1 << 10, Order = -1, Viewport = new(0, 0.5f, 0.5f, 0.5f), Zoom = 2 };
        new Node("Field", test.Root) { Position = new(300, 40, 0), Angles = new(0, 0, 90) }.Add(camera);
        Node layer = Make("""
            <layout>
              <area name="Fighter" size="60" at="320,70" layer="10" />
              <button name="Skill" size="900" at="-270,480" click="Nobody" /><area name="Cover" size="4000" />
            </layout>
            """);
        TouchArea fighter = layer.Find<TouchArea>("Fighter")!;
        Vector2 pixels = Picker.MiddleOf(fighter)!.Value;
        Assert.Equal(new(270 + 60, 480 + 40), Round(pixels));
        Assert.Equal(new(-5, -10), Round(Picker.ToUnits(fighter, pixels + new Vector2(-20, -10))!.Value));
        Assert.Same(layer.Find<TouchArea>("Cover"), Picker.At(test, pixels));
        Assert.Same(fighter, Picker.At(test, pixels, camera));
        Assert.Same(fighter, Picker.At(test, pixels, layers: 1 << 10));
        Assert.Null(Picker.At(test, pixels + new Vector2(0, 480), camera));

        static Vector2 Round(Vector2 place) => new(MathF.Round(place.X, 2), MathF.Round(place.Y, 2));
    }

    [Fact]
    public void A_list_follows_the_finger_on_its_rows_runs_on_and_comes_back_from_beyond_its_ends()
    {
        Node screen = Make("""
            <layout><scroll name="List" size="800,1000" length="3000" at="0,500">
              <button name="Row" size="800,100" at="0,-50" />
            </scroll></layout>
            """);
        ScrollArea list = screen.Find<ScrollArea>("List")!;
        TouchArea row = screen.Find<TouchArea>("List/Content/Row")!;
        row.Clicked = () => calls.Add("row");
        test.Tap(row);
        Assert.Equal(["row"], calls);

        Drag(new(0, 440), new(0, 840));
        Assert.InRange(list.Position, 0.35f, 0.9f);
        test.Step(60, 0.05f);
        Assert.InRange(list.Position, 0.45f, 2);
        Assert.Equal(["row"], calls);

        list.Value = 1;
        Assert.Equal(2, list.Position, 0.001f);
        Assert.Null(Picker.MiddleOf(row));
        Drag(new(0, 0), new(0, 300));
        Assert.True(list.Position > 2);
        test.Step(60, 0.05f);
        Assert.Equal(2, list.Position, 0.001f);

        test.Game.Input.Post(new(InputKind.Wheel, new(0, 1)));
        test.Step(60, 0.05f);
        Assert.Equal(1.75f, list.Position, 0.001f);
    }

    [Fact]
    public void A_field_takes_what_is_typed_while_it_is_touched_and_no_more_than_fits()
    {
        TextField field = Make("""<layout><field name="Name" room="8" /></layout>""").Find<TextField>("Name")!;
        field.Done = () => calls.Add(field.Words);
        Type("x");
        test.Tap(field);
        Type("ab", "浮燈", "航", "Left", "Left", "Back", "É", "Escape");
        Assert.Equal("abÉ燈航", field.Words);
        Type("c");
        test.Tap(field);
        Type("Back", "Enter", "z");
        Assert.Equal(["abÉ燈"], calls);
        Assert.True(test.Game.Input.Pressed("Escape") is false && test.Game.Input.Field == null);
    }

    [Fact]
    public void Words_that_are_put_together_are_shown_underlined_and_keep_their_keys()
    {
        TextField field = Make("""<layout><field name="Name" room="8" /></layout>""").Find<TextField>("Name")!;
        test.Tap(field);
        Type("ab", "Left");
        float before = field.Caret!.Node.X;
        Compose("とうろ", 2);
        Type("Back", "Left", "Enter");
        Assert.Equal(("aとうろb", "ab", true), (field.Text.Words, field.Words, field.HasFocus));
        Assert.Equal((before, field.Text.WidthOf("とうろ")), (field.Line!.Node.X, field.Line.Size.X));
        Assert.Equal(before + field.Text.WidthOf("とう"), field.Caret.Node.X, 0.01f);

        Type("灯籠");
        Assert.Equal(("a灯籠b", false), (field.Text.Words, field.Line.Enabled));
        Compose("と", 1);
        field.HasFocus = false;
        Assert.Equal(("a灯籠とb", false), (field.Words, field.Line.Enabled));

        void Compose(string words, int caret)
        {
            test.Game.Input.Post(new(InputKind.Composition, new(caret, 0), words));
            test.Step();
        }
    }

    [Fact]
    public void A_field_with_lines_shows_those_around_the_caret_and_reads_no_tags()
    {
        TextField field = Make("""<layout><field name="Name" size="600,172" /></layout>""").Find<TextField>("Name")!;
        field.BreakLines = static words => string.Join('\n', words.Split(' '));
        test.Tap(field);
        Type("<color=#F00>a");
        Assert.Equal(("<\rcolor=#F00>a", field.Text.Node.X + field.Text.WidthOf("<\rcolor=#F00>a")), (field.Text.Words, field.Caret!.Node.X));
        float first = field.Caret.Node.Y;
        field.BreakLines = static words => words.Replace("b", "b\n");
        Type("Home", "Delete", "b", "cb", "d", "eb");
        Assert.Equal("cb\ndeb", field.Text.Words.TrimEnd()[..6]);
        Assert.True(field.Caret.Node.Y < first);
        Assert.Equal(field.Text.Node.X + field.Text.WidthOf("deb"), field.Caret.Node.X, 0.01f);
    }

    [Fact]
    public void A_clip_moves_children_and_the_next_one_starts_where_they_stood()
    {
        Node box = Make("""
            <layout>
              <node name="Lid" at="10,0" />
              <ClipPlayer>
                <clip name="Open" seconds="1">
                  <move path="Lid" keys="0 0,0; 1 0,100" ease="even" />
                  <show path="Lid" keys="0 true; 0.6 false" />
                </clip>
                <clip name="Turn" seconds="0.5" loops="true"><turn path="Lid" keys="0 0; 0.5 90" ease="even" /></clip>
              </ClipPlayer>
            </layout>
            """);
        Node lid = box.Find("Lid")!;
        IClips clips = box.Get<IClips>()!;
        Assert.Equal(["Open", "Turn"], clips.Names);
        Assert.True(clips.Play("Open"));
        test.Step(5);
        Assert.Equal((new Vector3(10, 50, 0), true), (lid.Position, lid.Active));
        test.Step(6);
        Assert.Equal((new Vector3(10, 100, 0), false, null), (lid.Position, lid.Active, clips.Playing));
        clips.Play("Turn");
        test.Step(6);
        Assert.Equal(new Vector3(10, 0, 0), lid.Position);
        Assert.Equal(18, lid.Angles.Z, 0.1f);
        Assert.Equal("Turn", clips.Playing);
    }

    [Fact]
    public void Tweens_wait_return_pause_and_go_round_corners()
    {
        var coin = new Node("Coin", test.Root);
        Tween there = test.Game.Tweens.Move(coin, new(100, 0, 0), 0.4f).With(Ease.SineInOut).After(0.1f).ThereAndBack();
        test.Step(3);
        Assert.Equal(50, coin.X, 0.01f);
        using (test.Game.Tweens.Pause(coin))
        {
            test.Step(5);
        }
        Assert.Equal(50, coin.X, 0.01f);
        test.Step(2);
        Assert.Equal(100, coin.X, 0.01f);
        test.Step(4);
        Assert.Equal((0, true), (coin.X, there.IsDone));

        test.Game.Tweens.MoveThrough(coin, new(0, 50, 0), new(50, 50, 0), 1, smooth: false).With(Ease.Even);
        test.Step(5);
        Assert.True(Vector3.Distance(new(0, 50, 0), coin.Position) < 0.01f, $"{coin.Position}");
        test.Game.Tweens.MoveBy(coin, Vector3.One, 9);
        coin.Destroy();
        test.Step();
    }

    private TouchArea Area(string name, float z)
    {
        TouchArea area = new Node(name, new("Holder", test.Root)) { Z = z }.Add<TouchArea>();
        area.Size = new(100);
        area.Clicked = () => calls.Add(name);
        return area;
    }

    private Node Make(string xml)
    {
        test.Write("layouts/Test.xml", xml);
        return test.Game.Layouts.Make("Test", test.Root)!;
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        test.Game.Input.Post(new(InputKind.Down, test.Game.Screen.ToPixels(from)));
        test.Step();
        for (int i = 1; i <= 4; i++)
        {
            test.Game.Input.Post(new(InputKind.Move, test.Game.Screen.ToPixels(Vector2.Lerp(from, to, i / 4f))));
            test.Step();
        }
        test.Game.Input.Post(new(InputKind.Up, test.Game.Screen.ToPixels(to)));
        test.Step();
    }

    private void Type(params string[] keys)
    {
        string[] named = ["Left", "Back", "Enter", "Escape"];
        foreach (string key in keys)
        {
            test.Game.Input.Post(new(named.Contains(key) ? InputKind.KeyDown : InputKind.Text, Text: key));
        }
        test.Step();
    }
}
