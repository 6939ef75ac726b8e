using System.Globalization;
using System.Text.RegularExpressions;

namespace Lanterns.App;

/// <content>The commands of a page. They run in the order of the list, which is repeated until no command is left.</content>
public sealed partial class KZ_Drama
{
    private const int MostPasses = 100;

    /// <summary>Replaces the player's name until all commands have run, because a name may look like a command.</summary>
    private const string Player = "\uE000";

    private const string Number = @"([+-]?[0-9]*\.?[0-9]+)", Slot = "([+-]?[0-9])";

    private Command[] Commands => field ??=
    [
        new(@"/nm\[([^\]]*)\]", ShowSpeaker),
        new("\u3010([^\u3011]*)\u3011", ShowSpeaker),
        new($@"/tachiY\[{Number}\]", found => figures.Height = Of(found, 1)),
        new($@"/fade\[([^\],]*),{Number}\]", Fade) { IsForAll = true },
        new(@"/v\[([^\]]*)\]", QueueVoice) { IsForAll = true },
        new(@"/sfx\[([^\],]*),([0-9]*)\]", QueueEffect) { IsForAll = true },
        new(@"/m\[([^\]]*)\]", found => stage.ChangeMusic(found.Groups[1].Value)),
        new($@"/bg\[([^\],]*),{Number}\]", found => stage.ShowBackground(found.Groups[1].Value, Of(found, 2))),
        new($@"/c\[([^\],]*),{Slot},?{Number}?,?{Number}?,?([0-9])?\]", found => figures.ShowPicture(
            found.Groups[1].Value, (int)Of(found, 2), Of(found, 3, 1), Maybe(found, 4), (int)Of(found, 5))),
        new(@"/clear\[([0-9]),?([0-9])?\]", found => figures.Clear((int)Of(found, 1), (int)Of(found, 2))) { IsForAll = true },
        new($@"/ss\[([^\],]*),{Slot},([^\],]*),?{Number}?,?{Number}?,?([0-9])?,?([0-9])?\]", found => figures.ShowFigure(
            found.Groups[1].Value, (int)Of(found, 2), found.Groups[3].Value, Of(found, 4, 1), Maybe(found, 5), (int)Of(found, 6),
            Of(found, 7) == 1)),
        new(@"/t\[([0-9])\]", found => figures.Shake((int)Of(found, 1))) { IsForAll = true },
        new($@"/ssani\[{Slot},([^\],]*),?([0-9])?\]", found => figures.Animate(
            (int)Of(found, 1), found.Groups[2].Value, Of(found, 3) == 1)) { IsForAll = true },
        new($@"/tfade\[{Number}\]", found => figures.FadeSeconds = Of(found, 1)) { IsForAll = true },
        new(@"/stars\[([^\],]*)\]", found => stage.ShowStars(found.Groups[1].Value)) { IsForAll = true },
        new($@"/wait\[{Number}\]", found => Wait(Of(found, 1))) { IsForAll = true },
    ];

    /// <summary>Runs the commands of a page and removes them from its text.</summary>
    private IEnumerator Obey(Page page)
    {
        // The slash of a closing tag doesn't begin a command.
        page.Words = page.Words.Replace("</", "<<").Replace("/Name", Player);
        string before = "";
        for (int pass = 0; pass < MostPasses && page.Words != before; pass++)
        {
            before = page.Words;
            foreach (Command command in Commands)
            {
                Match found = command.Pattern.Match(page.Words);
                while (found.Success)
                {
                    yield return command.Run(found);
                    page.Words = page.Words.Replace(found.Value, "");
                    found = command.IsForAll ? command.Pattern.Match(page.Words) : Match.Empty;
                }
            }
        }
        if (page.Words.Contains('/'))
        {
            KZ_Log.Error("Script dead looped, breaking");
        }
        page.Words = WithName(page.Words.Replace("<<", "</"));
    }

    private static string WithName(string words) => words.Replace(Player, KZ_GlobalData.Instance.playerData.playerName);

    private static float Of(Match found, int group, float otherwise = 0) => Maybe(found, group) ?? otherwise;

    private static float? Maybe(Match found, int group) =>
        float.TryParse(found.Groups[group].Value, CultureInfo.InvariantCulture, out float number) ? number : null;

    private static IEnumerator Wait(float seconds)
    {
        yield return seconds;
    }

    private IEnumerator QueueVoice(Match found)
    {
        string name = DramaStage.VoiceFolder + found.Groups[1].Value;
        yield return stage.Files.Fetch(name);
        voiceQueue.Add(name);
    }

    private IEnumerator QueueEffect(Match found)
    {
        string name = found.Groups[1].Value;
        yield return stage.Files.Fetch(name);
        sfxQueue.Add((name, (int)Of(found, 2)));
    }

    private void ShowSpeaker(Match found)
    {
        nameText.Words = WithName(found.Groups[1].Value);
        NameSlot.Active = true;
        NameSlot.Find<Sprite>("Tag")?.Size = new(nameText.Extent.X + 88, 72);
    }

    private void Fade(Match found)
    {
        if (Color.TryParse(found.Groups[1].Value, out Color color))
        {
            // For a quick reader the fade before may still be running, and would win.
            Game.Tweens.Stop(Matt);
            Game.Tweens.Color(Matt, color, Of(found, 2)).With(Ease.Even);
        }
    }

    /// <param name="pattern">how the command is written</param>
    /// <param name="run">what it does; the page waits for it</param>
    private sealed class Command(string pattern, Func<Match, IEnumerator?> run)
    {
        public Command(string pattern, Action<Match> act)
            : this(pattern, found =>
            {
                act(found);
                return null;
            })
        {
        }

        public Regex Pattern { get; } = new(pattern, RegexOptions.CultureInvariant);

        /// <summary>Runs all commands of this kind before those of the next kind. Otherwise only one runs in each pass.</summary>
        public bool IsForAll { get; init; }

        public IEnumerator Run(Match found)
        {
            if (run(found) is { } work)
            {
                yield return work;
            }
        }
    }
}
