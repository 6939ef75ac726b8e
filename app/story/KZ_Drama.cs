using System.Text.RegularExpressions;

namespace Lanterns.App;

/// <summary>
/// Plays a scene of the main story. Its script consists of pages, divided by "/p". Each page has commands for the stage, and a text
/// that appears letter by letter.
/// </summary>
public sealed partial class KZ_Drama : Component
{
    private const int Quests = 1500000;

    /// <summary>How many letters appear in a frame while the player presses.</summary>
    private const int Hurry = 32;

    /// <summary>The voices of a page start with this letter.</summary>
    private const int voiceWait = 3;

    private readonly List<string> voiceQueue = [];
    private readonly List<(string Name, int Letter)> sfxQueue = [];
    private DramaStage stage = null!;
    private DramaFigures figures = null!;
    private Text TextMeshStory = null!;
    private Text nameText = null!;
    private Node NameSlot = null!;
    private Node TextCursor = null!;
    private TextureQuad Matt = null!;
    private TextureQuad FSMatt = null!;
    private Action? scb;
    private bool storyScriptWaitButton;
    private bool isHurried;

    /// <summary>The parent of everything that is visible.</summary>
    public Node StoryLayer { get; set; } = null!;

    public void StartDrama(int id, Action? cb) => StartDrama(Quests, id, cb);

    /// <summary>Plays what happens after a quest.</summary>
    public void StartEndDrama(int id, Action? cb) => StartDrama(QuestStory.After, id, cb);

    /// <param name="cb">called once, at the end or when the player skips the scene</param>
    public void StartDrama(int offset, int id, Action? cb) => Play(ST.s(offset + id), cb);

    public void StartDramaByString(string str, Action? cb) => Play(str.Replace("\n", ""), cb);

    public void StoryButtonDown() => (storyScriptWaitButton, isHurried) = (false, true);

    public void StoryButtonUp() => isHurried = false;

    public void SkipButtonDown() => End();

    protected override void OnCreated()
    {
        TextMeshStory = StoryLayer.Find<Text>("Text")!;
        NameSlot = StoryLayer.Find("NameSlot")!;
        nameText = NameSlot.Find<Text>("NameText")!;
        TextCursor = StoryLayer.Find("TextCursor")!;
        Matt = StoryLayer.Find<TextureQuad>("Matt")!;
        FSMatt = StoryLayer.Find<TextureQuad>("FSMatt")!;
        stage = new(StoryLayer);
        figures = new(StoryLayer, stage.Files);
    }

    private void Play(string script, Action? cb)
    {
        StopTasks();
        scb = cb;
        StoryLayer.Active = true;
        StartTask(Run(script.Replace("\\n", "\n").Split("/p")));
    }

    /// <summary>Calls back, but only once.</summary>
    private void End()
    {
        StopTasks();
        Action? ended = scb;
        scb = null;
        ended?.Invoke();
    }

    private IEnumerator Run(string[] pages)
    {
        foreach (string script in pages)
        {
            TextMeshStory.Words = nameText.Words = "";
            NameSlot.Active = TextCursor.Active = false;
            Game.Assets.ReleaseUnused();
            var page = new Page(script);
            yield return Obey(page);
            figures.Light(nameText.Words);
            string words = page.Words.Replace("\\\"", "\"");
            figures.Speaks = true;
            yield return Type(words);
            figures.Speaks = false;
            TextCursor.Active = storyScriptWaitButton = words.Length > 0;
            yield return new Func<bool>(() => !storyScriptWaitButton);
        }
        TextCursor.Active = false;
        yield return Game.Tweens.Color(FSMatt, Color.Black, 1);
        End();
    }

    private IEnumerator Type(string words)
    {
        (TextMeshStory.Words, TextMeshStory.Shown) = (words, 0);
        int typed = 0;
        foreach (int letters in Steps(words))
        {
            typed += letters;
            TextMeshStory.Shown = typed;
            PlayDue(typed);
            if (!isHurried || typed % Hurry == 0)
            {
                yield return null;
            }
        }
        TextMeshStory.Shown = int.MaxValue;
    }

    /// <summary>How many letters appear at a time: one, or a whole coloured passage.</summary>
    private static IEnumerable<int> Steps(string words)
    {
        for (int at = 0; at < words.Length;)
        {
            Match colored = ColoredWords().Match(words, at);
            if (colored.Success && colored.Index == at)
            {
                at += colored.Length;
                yield return colored.Groups[1].Value.EnumerateRunes().Count();
                continue;
            }
            at += char.IsHighSurrogate(words[at]) && at + 1 < words.Length ? 2 : 1;
            yield return 1;
        }
    }

    private void PlayDue(int typed)
    {
        if (typed >= voiceWait)
        {
            voiceQueue.ForEach(stage.Say);
            voiceQueue.Clear();
        }
        sfxQueue.RemoveAll(effect =>
        {
            bool isDue = effect.Letter <= typed;
            if (isDue)
            {
                stage.PlayEffect(effect.Name);
            }
            return isDue;
        });
    }

    [GeneratedRegex("<color[^>]*>([^<]*)</color>")]
    private static partial Regex ColoredWords();

    /// <summary>The text of a page while its commands are removed from it.</summary>
    private sealed class Page(string words)
    {
        public string Words { get; set; } = words;
    }
}
