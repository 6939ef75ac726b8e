using System.Numerics;
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public sealed class ListTests : IDisposable
{
    private const string Grid = """
        <layout><scroll name="List" size="800,1000" at="0,500">
          <ListView Step="100" Columns="2" HeadingRoom="40" GroupGap="10" />
          <button size="90,90" at="-50,-50"><text name="Number" /><button name="Take" size="20" at="50,0,-1" /></button>
          <node at="0,-20"><text name="Number" /></node>
        </scroll></layout>
        """;

    private readonly TestGame test = new();
    private readonly List<string> calls = [];

    public ListTests() => new Node("Camera", test.Root).Add<Camera>();

    public void Dispose() => test.Dispose();

    [Fact]
    public void Few_cells_show_thousands_of_entries_and_know_which_one_is_tapped()
    {
        (ListView list, ScrollArea area) = Make(Grid);
        List<int> numbers = [.. Enumerable.Range(0, 3001)];
        list.Tapped = i => calls.Add($"{numbers[i]}");
        list.OnTap("Take", i => calls.Add($"take {numbers[i]}"));
        list.Held = i => calls.Add($"held {numbers[i]}");
        list.Show(numbers, static (cell, number) => cell.Write("Number", number));
        Assert.Equal(150.1f, area.ContentLength, 0.01f);
        Assert.InRange(list.Cells.Count, 22, 24);
        for (int i = 0; i <= 30; i++)
        {
            area.Value = i / 30f;
            test.Step();
            int first = (int)(area.Position * 10) * 2;
            Assert.Empty(Enumerable.Range(first, 20).Where(i => i < 3001).Except(Seen(list)));
        }
        Button last = list.Cells.Single(cell => cell.Index == 3000).Get<Button>()!;
        test.Tap(last);
        last.Get<Cell>()!.CanTap = false;
        test.Tap(last);
        Press(last);
        test.Step(8);
        LetGo();
        test.Tap(last.Node.Find<Button>("ButtonGraphic/Take")!);
        Assert.Equal(["3000", "held 3000", "take 3000"], calls);

        list.GoTo(1500);
        numbers.RemoveAt(1500);
        list.Refresh();
        Assert.Contains(1501, Seen(list));
        Assert.DoesNotContain(1500, Seen(list));
        float place = area.Position;
        list.Show([.. numbers[..1600]], static (cell, number) => cell.Write("Number", number), stays: true);
        Assert.Equal(place, area.Position);
        numbers.RemoveRange(3, 2997);
        list.Show(numbers, static (cell, number) => cell.Write("Number", number), stays: true);
        test.Step(60);
        Assert.Equal([0, 1, 2], Seen(list).Order());
    }

    [Fact]
    public void Groups_have_headings_and_begin_with_a_line_of_their_own()
    {
        (ListView list, ScrollArea area) = Make(Grid);
        int[] kinds = [3, 3, 3, 1, .. Enumerable.Repeat(2, 100)];
        list.GroupOf = i => kinds[i];
        list.FillHeading = (heading, first) => heading.Write("Number", -kinds[first]);
        list.Show(kinds, static (cell, kind) => cell.Write("Number", kind));
        Assert.Equal([-20, -270, -420], Shown().Where(part => part.Number < 0).Select(part => part.Y));
        Assert.Equal([-90, -90, -190, -340, -490, -490], Shown().Where(part => part.Number > 0).Take(6).Select(part => part.Y));
        area.Value = 1;
        test.Step();
        Assert.All(Seen(list), static kind => Assert.Equal(2, kind));
        Assert.Equal(area.ContentLength * -1000 + 50, Shown().Min(part => part.Y), 0.1f);

        IEnumerable<(int Number, float Y)> Shown() =>
            from node in area.Content.Children
            where node.Active
            let number = int.Parse(node.GetAll<Text>().Single().Words)
            let y = MathF.Round(node.Y * 1000)
            orderby -y
            select (number, y);
    }

    [Fact]
    public void Rows_take_the_room_that_they_say_and_come_in_one_after_another()
    {
        (ListView list, ScrollArea area) = Make("""
            <layout><scroll name="List" size="800,1000" at="0,500">
              <ListView Step="110" IsUneven="true" Enters="true" Apart="0.1" />
              <button size="800,100" center="0,-50" at="0,-10"><text name="Number" /></button>
            </scroll></layout>
            """);
        list.Show([200, 50, 3000], static (cell, length) =>
        {
            cell.Write("Number", length);
            cell.Length = length;
        });
        Assert.Equal([-0.01f, -0.22f, -0.28f], list.Cells.Select(static cell => MathF.Round(cell.Node.Y, 3)));
        Assert.Equal(3.29f, area.ContentLength, 0.001f);
        Assert.All(list.Cells, static cell => Assert.True(cell.Node.X > 1));
        test.Step(3);
        Assert.True(list.Cells[0].Node.X < list.Cells[1].Node.X);
        test.Step(30);
        Assert.All(list.Cells, static cell => Assert.Equal(0, cell.Node.X));
    }

    [Fact]
    public void A_cell_is_held_lifted_and_dropped_at_a_place_or_flies_back()
    {
        (ListView list, _) = Make("""
            <layout>
              <node name="Place" at="300,-600"><DropPlace Aimed="Gold" /><node name="Gold" /></node>
              <scroll name="List" size="800,1000" at="0,500">
                <ListView Step="100" />
                <button size="90,90" at="0,-50"><Carry /><text name="Number" /></button>
              </scroll>
            </layout>
            """);
        DropPlace place = list.Node.Parent!.Find<DropPlace>("Place")!;
        list.Show([7, 8, 9, .. new int[50]], static (cell, number) =>
        {
            cell.Write("Number", number);
            cell.Get<Carry>()!.Dropped = place => cell.Write("Number", -number);
        });
        TouchArea second = list.Cells[1].Get<TouchArea>()!;
        Press(second);
        test.Step(6);
        Move(new(0, 0));
        Assert.False(place.Aimed!.Active);
        Assert.Equal(0, list.Get<ScrollArea>()!.Position);
        LetGo();
        test.Step(4);
        Assert.Equal(8, Seen(list).Max(static number => number % 9));

        Press(second);
        test.Step(6);
        Move(new(280, -560));
        Assert.True(place.Aimed!.Active);
        LetGo();
        Assert.Contains(-8, Seen(list));
    }

    [Fact]
    public void A_held_button_goes_on_clicking()
    {
        Node screen = test.Game.Layouts.Make(Write("""<layout><button name="More" size="90"><HoldRepeats /></button></layout>"""), test.Root)!;
        Button more = screen.Find<Button>("More")!;
        more.Clicked += () => calls.Add("more");
        test.Tap(more);
        Press(more);
        test.Step(10);
        LetGo();
        test.Step(5);
        Assert.InRange(calls.Count, 5, 7);
    }

    private static HashSet<int> Seen(ListView list) =>
        [.. list.Cells.Where(cell => cell.Node.Active).Select(cell => int.Parse(cell.Part<Text>("Number").Words))];

    private (ListView List, ScrollArea Area) Make(string xml)
    {
        ListView list = test.Game.Layouts.Make(Write(xml), test.Root)!.Find<ListView>("List")!;
        return (list, list.Get<ScrollArea>()!);
    }

    private string Write(string xml)
    {
        test.Write("layouts/Test.xml", xml);
        return "Test";
    }

    private void Press(TouchArea area)
    {
        test.Game.Input.Post(new(InputKind.Down, Picker.MiddleOf(area)!.Value));
        test.Step();
    }

    private void Move(Vector2 to)
    {
        test.Game.Input.Post(new(InputKind.Move, test.Game.Screen.ToPixels(to)));
        test.Step(2);
    }

    private void LetGo()
    {
        test.Game.Input.Post(new(InputKind.Up, test.Game.Input.Pointer));
        test.Step();
    }
}
