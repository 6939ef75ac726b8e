/*
 * Plays written tours, line by line, against a small game with a counter, two buttons and a cover.
 * Run throws a TourFault at the first step that fails, while Follow writes the mistake down and
 * goes on. The tour calls Start for each game it needs, and the games of one test share a folder,
 * so what Counter saves on a normal quit is there for the next game.
 */
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public sealed class TourTests : IDisposable
{
    /// <summary>
    /// Cover lies in front of the second Row only: it spans -150 to -50 in height, and the first
    /// Row 60 to 140. Both rows have the same name, so a tour tells them apart by an index that
    /// begins at 0.
    /// </summary>
    private const string Layout = """
        <layout>
          <Counter />
          <text name="Count" at="0,300" />
          <node name="List">
            <button name="Row" size="300,80" at="0,100" click="Add(1)" />
            <button name="Row" size="300,80" at="0,-100" click="Add(10)" />
          </node>
          <button name="Cover" size="400,100" at="0,-100,-5" active="false" />
        </layout>
        """;

    private readonly string folder = Directory.CreateTempSubdirectory("lanterns").FullName;
    private readonly StringWriter output = new();

    [Fact]
    public void A_tour_plays_as_a_person_does_and_starts_the_game_again()
    {
        // The count goes 0, 10, 11. The tap on the covered row adds nothing and is only reported.
        // The restart saves 11; the next tap makes 21, but the kill loses it, so the last game
        // begins with 11 again.
        Run("""
            # Nothing here needs a window.
            until Count 0
            tap Row[1]
            tap List/Row
            expect Count "11 in all"
            key Escape
            until Cover
            tap Row[1]
            expect Count "11 in all"
            restart
            until Count "11 in all"
            tap Row[1]
            kill
            until Count "11 in all"
            clock 2024-05-10T12:30:00
            print
            print Count
            """);

        Assert.StartsWith("Row[1] is covered by Scene/Layout/Cover", output.ToString());
        Assert.Contains("\nScene/Layout/List/Row shows no text", output.ToString());
        Assert.EndsWith("shows \"11 in all\"", output.ToString().TrimEnd());
    }

    [Theory]
    [InlineData("\n\nexpect Count 7", "line 3: expect Count 7: Scene/Layout/Count shows \"0\"")]
    [InlineData("tap List/Row[2]", "line 1: tap List/Row[2]: Scene/Layout/List shows Row, Row, but no Row[2]")]
    [InlineData("fly away", "line 1: fly away: there is no such step")]
    [InlineData("hold List/Row", "line 1: hold List/Row: a word is missing")]
    public void A_tour_that_fails_names_its_line_and_what_it_saw(string text, string message) =>
        Assert.StartsWith(message, Assert.Throws<TourFault>(() => Run(text)).Message);

    [Fact]
    public void A_mistake_in_a_typed_step_doesnt_end_the_tour()
    {
        new Tour(Start) { Output = output }.Follow(new StringReader("tap List/Row[2]\ntap List/Row\nprint Count"));

        Assert.StartsWith("line 1: tap List/Row[2]", output.ToString());
        Assert.EndsWith("shows \"1 in all\"", output.ToString().TrimEnd());
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private void Run(string text) => new Tour(Start) { Output = output }.Run(text);

    private Game Start(Clock clock)
    {
        // The layout names Counter as an element, so the game is given the assembly that holds it.
        var game = new Game(new(Folders.Below(folder)) { Clock = clock, ComponentAssemblies = [typeof(TourTests).Assembly] });
        game.Folders.BuiltIn.Write("layouts/Layout.xml", Layout);
        new Node("Camera", game.World.SceneRoot).Add<Camera>();
        game.Layouts.Make("Layout", game.World.SceneRoot);
        return game;
    }
}

/// <summary>Counts taps, and saves the count when the game is closed in the normal way.</summary>
public sealed class Counter : Component
{
    private int count;

    protected override void OnStart()
    {
        count = Game.Preferences.Get("Count");
        Show();
    }

    /// <summary>
    /// Once shown, the cover stays until the next game, because |= never sets Active back to false.
    /// </summary>
    protected override void OnFrame() => Node.Find("Cover")!.Active |= Game.Input.Pressed("Escape");

    protected override void OnQuit() => Game.Preferences.Set("Count", count);

    private void Add(int number)
    {
        count += number;
        Show();
    }

    /// <summary>
    /// The tour's steps compare the text as a person sees it, "11 in all", without the color tags.
    /// </summary>
    private void Show() => Node.Find<Text>("Count")!.Words = count == 0 ? "0" : $"<color=#FF0000FF>{count}</color> in all";
}
