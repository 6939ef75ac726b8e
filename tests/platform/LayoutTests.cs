using System.Numerics;
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public class LayoutTests
{
    private const string Page = """
        <layout at="0,100">
          <PageClass start="5" Rows="List/Row0; List/Row1" />
          <text name="Title" text="12" at="0,300,-2" />
          <button name="OKButton" size="200,100" click="Confirm" down="Choose(3)">
            <node name="Text" />
          </button>
          <node name="List" at="0,-200">
            <include layout="Row" name="Row{i}" repeat="0..2" step="0,-50" words="{i}" />
          </node>
        </layout>
        """;

    private const string Row = """<button size="300,40" click="Choose({words})"><text name="Count" text="{words|none}" /></button>""";

    [Fact]
    public void A_layout_binds_its_children_and_its_buttons_call_their_handlers()
    {
        using var test = new TestGame();
        test.Write("layouts/Page.xml", Page);
        test.Write("layouts/Row.xml", Row);
        new Node("Camera", test.Root).Add<Camera>();
        Assert.Empty(test.Game.Layouts.Check("layouts/Page.xml"));

        Node first = test.Game.Layouts.Make("Page", test.Root)!;
        Node second = test.Game.Layouts.Make("Page", test.Root, active: false)!;
        PageClass page = first.Get<PageClass>()!, other = second.Get<PageClass>()!;

        Assert.Equal((5, 100, -200), (page.Start, first.Y, first.Find("List/Row2")!.WorldPosition.Y));
        Assert.Same(first.Find<Text>("Title"), page.Title);
        Assert.Same(second.Find("List/Row1"), other.Rows[1]);
        Assert.Equal("2", first.Find<Text>("List/Row2/ButtonGraphic/Count")!.Words);
        test.Tap(first.Find<TouchArea>("OKButton")!);
        test.Tap(first.Find<TouchArea>("List/Row1")!);
        Assert.Equal("3 ok 1", string.Join(' ', page.Calls));
        Assert.Empty(other.Calls);
    }

    /// <summary>Also inside a list, whose own scale is a thousand times as large.</summary>
    [Fact]
    public void Parts_that_move_in_a_low_window_move_equally_far_everywhere()
    {
        using var test = new TestGame();
        const string giver = "<node name='{0}' at='0,-100'><InLowWindow Moved='0,40' /></node>";
        test.Write("layouts/Test.xml",
            $"<layout>{string.Format(giver, "Out")}<scroll size='800,1000'>{string.Format(giver, "Row")}<fixed>{string.Format(giver, "Fixed")}</fixed></scroll></layout>");
        Node screen = test.Game.Layouts.Make("Test", test.Root)!;
        test.Game.Screen.Resize(1080, 1440);
        test.Step();
        Assert.Equal([-60, -60, -60], new[] { "Out", "Row", "Fixed" }.Select(name => MathF.Round(screen.FindDeep(name)!.WorldPosition.Y)));
    }

    [Theory]
    [InlineData("<layout><node at='1,x'/></layout>", "no Vector3")]
    [InlineData("<layout><node layer='top'/></layout>", "no Int32")]
    [InlineData("<layout><node turn='left'/></layout>", "no Vector3")]
    [InlineData("<layout><node repeat='0..1' name='{i:Q}'/></layout>", "can't be written")]
    [InlineData("<layout><sprite sprite='nothing'/></layout>", "no such sprite")]
    [InlineData("<layout><text text='Hello'/></layout>", "same in every language")]
    [InlineData("<layout><text id='7'/></layout>", "text 7 is missing in en, tc, jp, sc")]
    [InlineData("<layout><label text='Common/YES'/></layout>", "no label")]
    [InlineData("<layout><button click='Confirm'/></layout>", "method \"Confirm\"")]
    [InlineData("<layout><button size='400,400'><text sample='Go' anchor='bottom'/></button></layout>", "misses their button")]
    [InlineData("<layout><PageClass/></layout>", "Text at \"Title\"")]
    [InlineData("<layout><Unknown/></layout>", "no component")]
    [InlineData("<layout><node colour='red'/></layout>", "\"colour\" means nothing")]
    [InlineData("<layout><include layout='Bad'/></layout>", "includes itself")]
    [InlineData("<layout><node></layout>", "line 1")]
    public void A_mistake_in_a_layout_is_named_and_only_affects_its_own_part(string xml, string problem)
    {
        using var test = new TestGame();
        test.Write("layouts/Bad.xml", xml);

        Assert.Contains(problem, string.Join('\n', test.Game.Layouts.Check("layouts/Bad.xml")));
        test.Game.Layouts.Make("Bad", test.Root);
        test.Step();
    }
}

public sealed class PageClass : Component
{
    [Child("Title")]
    private readonly Text title = null!;

    public List<string> Calls { get; set; } = [];

    public int Start { get; set; }

    public Node[] Rows { get; set; } = [];

    public Text Title => title;

    private void Confirm() => Calls.Add("ok");

    private void Choose(int row) => Calls.Add($"{row}");
}
