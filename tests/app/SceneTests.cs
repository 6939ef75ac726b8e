namespace Lanterns.Tests.App;

public class SceneTests
{
    private const string Thirty = "123456789012345678901234567890";

    /// <summary>The scene has English texts, but no Japanese ones.</summary>
    [Theory]
    [InlineData(KZ_Localization.English, "Hello Bob")]
    [InlineData(KZ_Localization.Japanese, "Hi")]
    public void A_line_is_said_in_the_players_language_and_by_name(KZ_Localization language, string said)
    {
        using var port = new Port();
        port.Data.playerData.playerName = "Bob";
        KZ_ProjectSetting.Instance.localization = language;
        JX_DramaClass scene = Open("""{"content":"Hi","contentEN":"Hello {0}"}""");
        Assert.Equal(said, Words(scene).Words);
    }

    [Theory]
    [InlineData("""{"drama":[{},{"npc1":{"moveX":[1]}}]}""", "File:Ann, section 2")]
    [InlineData("""{"drama":[{},{},3]}""", "File:Ann, section 3")]
    [InlineData("drama", "JSON file:Ann")]
    [InlineData(null, "not exist:Drama/Ann")]
    public void A_mistake_costs_the_scene_and_the_log_says_where_it_is(string? script, string place)
    {
        using var test = new TestGame();
        if (script != null)
        {
            test.Game.Folders.BuiltIn.Write(Baker.Bundle(("main.json", System.Text.Encoding.UTF8.GetBytes(script))), "Drama/Ann");
        }
        JX_DramaTableClass table = JX_DramaTableClass.Instance;
        table.LoadDrama("Ann");
        Assert.Equal((true, true), (table.loaded, table.notExist));
        Assert.Contains(test.Game.Log.Lines, line => line.Contains(place, StringComparison.Ordinal));
    }

    [Fact]
    public void Auto_fast_and_skip_follow_each_other_in_any_order_and_wait_for_a_choice()
    {
        using var port = new Port();
        int ends = 0;
        JX_DramaClass scene = Open("""{"choose":"Yes"},{"content":"a"},{"content":"b"},{"choose":"No"},{"content":"c"}""", () => ends++);
        Action[] modes = [scene.FastButtonClick, scene.SkipButtonClick, scene.AutoButtonClick, scene.OnBGButtonClick, scene.MenuButtonClick];
        for (int choice = 0; choice < 2; choice++)
        {
            port.Until(() => scene.Node.Find("ChooseLayer")!.Active);
            Array.ForEach(modes, static mode => mode());
            port.Wait(20);
            Assert.Equal((choice == 0 ? "Yes" : "No", true, 0),
                (scene.Node.FindDeep("ChooseText")!.Get<Text>()!.Words, scene.Node.Find("ChooseLayer")!.Active, ends));
            scene.ChooseButtonClick();
            scene.AutoButtonClick();
            scene.FastButtonClick();
            scene.AutoButtonClick();
        }
        port.Until(() => ends == 1);
    }

    [Fact]
    public void A_tap_brings_back_the_hidden_text_and_menu()
    {
        using var port = new Port();
        JX_DramaClass scene = Open("""{"frame":1},{"content":"Good evening"},{"content":"b"}""");
        port.Wait(0.6);
        Text words = Words(scene);
        int shown = words.Shown;
        scene.HideButtonClick();
        port.Wait(1);
        Node menu = scene.Node.Find("MenuLayout")!;
        Assert.Equal((false, false, shown), (words.Node.IsActiveInTree, menu.Active, words.Shown));
        scene.OnBGButtonClick();
        Assert.Equal((true, true, shown), (words.Node.IsActiveInTree, menu.Active, words.Shown));
    }

    /// <summary>One script introduces every new member of the crew.</summary>
    [Theory]
    [InlineData(false, 12, "Aboard!")]
    [InlineData(true, 12, "Won!")]
    [InlineData(true, 13, "ID : 13")]
    public void A_scene_can_be_about_anybody(bool won, int skin, string said)
    {
        using Port port = Port.Baked();
        KZ_CharacterFullPosTable.Instance.PosMTable[12] = new() { Pos = new(10, -300, 0), Scale = new(1) };
        Dictionary<int, string> lines = JX_CharDramaStringTable.Instance.stringMap;
        (lines[100012], lines[200012]) = ("Aboard!", "Won!");
        JX_DramaClass scene = Begin("""
            {"drama":[{"name":"GainChar","content":"GainChar","npc3":{"name":"BattleChar/BattleChar00{0}Prefab"}}]}
            """);
        scene.ShowDrama(null, 99999, skin, won);
        port.Step();
        Assert.Equal((said, "ID : 99999"), (Words(scene).Words, scene.Node.Find<Text>("Portrait/Paper/Words/NameBar/Name")!.Words));
        Node figure = scene.Node.FindDeep("Npc3")!;
        Assert.Equal($"BattleChar/BattleChar00{skin}Prefab", Assert.Single(figure.Children).Name);
        Assert.Equal(skin == 12 ? new(10, -300 + 70 - 620) : new(0, -500 - 620), new System.Numerics.Vector2(figure.X, figure.Y));
    }

    [Fact]
    public void Letters_come_in_time_and_a_tap_brings_the_rest()
    {
        using var port = new Port();
        int ends = 0;
        JX_DramaClass scene = Open($$"""{"content":"{{Thirty}}"},{"content":"{{Thirty}}"},{"content":"{{new string('a', 60)}}"}""", () => ends++);
        Text words = Words(scene);
        int frames = FramesUntilWhole(port, words, 0.05f);
        Assert.InRange(frames * 0.05f, 2.95f, 3.1f);

        scene.OnBGButtonClick();
        port.Wait(1);
        Assert.InRange(words.Shown, 8, 12);
        scene.OnBGButtonClick();
        Assert.Equal(int.MaxValue, words.Shown);

        scene.OnBGButtonClick();
        scene.FastButtonClick();
        Assert.Equal(21, FramesUntilWhole(port, words, 1 / 60f));
        port.Until(() => ends == 1);
        scene.SkipButtonClick();
        Assert.Equal(1, ends);
    }

    /// <summary>Even in a game's first frame, whose duration is 0.</summary>
    [Fact]
    public void A_paper_is_open_before_anything_stands_on_it()
    {
        using var port = new Port();
        JX_DramaClass scene = Open("""{"frame2":1},{"content":"Dear captain"}""");
        port.Game.Step(0);
        port.Until(() => Words(scene).Words.Length > 0);
        Assert.Equal(1, scene.Node.Find("Portrait/Paper/Frame2")!.Scale.Y);
    }

    [Fact]
    public void Figures_walk_and_windows_stand_where_the_script_says()
    {
        using var port = new Port();
        JX_DramaClass scene = Open("""{"npc2":{"moveX":[0,300,2]},"miniDrama":1,"miniDramaPos":1},{"miniDramaPos":9}""");
        Node figure = scene.Node.FindDeep("Npc2")!, window = scene.Node.FindDeep("MiniDramaLayer")!;
        Assert.Equal((-450f, 275f), (window.X, window.Y));
        foreach (float x in new[] { -75f, 0f })
        {
            for (int i = 0; i < 5; i++)
            {
                port.Game.Step(0.05f);
            }
            Assert.Equal(x, figure.X, 0.1f);
        }
        port.Step();
        scene.OnBGButtonClick();
        Assert.Equal((450f, -275f), (window.X, window.Y));
    }

    [Fact]
    public void A_present_opens_an_episode_and_what_was_read_and_set_is_known_after_a_restart()
    {
        using Port port = Port.At(HomeTarget.CharList, "training");
        port.Data.charHeartList[39] = 0;
        KZ_CharStatusClass.Show(1, null);
        port.Wait(1);
        KZ_CharStatusClass.instance!.ShowHeartUI();
        port.Wait(1);
        KZ_CharHeartItemClass presents = KZ_CharHeartItemClass.instance!;
        TouchArea episode = presents.Node.Find<TouchArea>("Foot/DramaButton")!;
        Node unread = episode.Node.FindDeep("New")!;
        port.Tap(episode);
        port.Wait(1);
        Assert.Equal((false, null), (unread.Active, JX_DramaClass.instance));

        port.Tap(presents.Node.GetAll<KZ_CharHeartItemButtonClass>().Find(static one => one.ItemID == 1102)!.Get<TouchArea>()!);
        port.Until(() => unread.Active);
        port.Tap(episode);
        port.Until(static () => JX_DramaClass.instance != null);
        Assert.Null(KZ_CharStatusClass.instance);

        JX_DramaClass scene = JX_DramaClass.instance!;
        scene.OptionButtonClick();
        scene.Node.Find<Slider>("OptionLayout/Panel/SpeedSlider")!.Value = 0.2f;
        scene.Node.Find<JX_OptionDramaClass>("OptionLayout")!.changeSpeed();
        port.Game.Input.Post(new(InputKind.KeyDown, Text: "Escape"));
        port.Step();
        scene.SkipButtonClick();
        Assert.Null(JX_DramaClass.instance);

        (port.Data.dramaTextSpeed, port.Data.dramaRead) = (0.5f, []);
        Assert.True(port.Data.Load());
        KZ_CharacterDefine clara = KZ_CharacterTable.Instance.GetCharDefine(40);
        Assert.Equal((0.2f, true, false), (port.Data.dramaTextSpeed, Episode.Has(clara), Episode.IsNew(clara)));

        // Many presents at once open two: a later one doesn't hide the first.
        KZ_CharacterDefine aidan = KZ_CharacterTable.Instance.GetCharDefine(1);
        port.Data.charHeartList[aidan.syncGroup] = 4000;
        port.Data.dramaRead = [102];
        Assert.True(Episode.IsNew(aidan));
        port.Data.dramaRead = [101, 102];
        Assert.False(Episode.IsNew(aidan));
    }

    /// <summary>
    /// Whatever is tapped, all choices get answered, nothing waits forever, and the caller is told exactly once that the scene is
    /// over.
    /// </summary>
    [Fact]
    public void Every_script_ends_however_it_is_tapped()
    {
        using Port port = Port.Baked();
        var chance = new Random(7);
        string[] scripts = [.. Directory.EnumerateFiles(Path.Combine(Port.Root, "content"), "*.json", SearchOption.AllDirectories)
            .Where(static file => Path.GetFileName(Path.GetDirectoryName(file)) == "drama").Order(StringComparer.Ordinal)];
        foreach (string script in scripts.Select(File.ReadAllText).Append($$"""
            {"drama":[{"wait":0.5,"content":"{{Thirty}}"},{"areaButton":"Nowhere"},{"content":"a","miniDramaContent":"b"},{"choose":"c"}]}
            """))
        {
            int ends = 0;
            JX_DramaClass scene = Play(script, () => ends++);
            Assert.False(JX_DramaTableClass.Instance.notExist, script);
            Button[] buttons = [.. scene.Node.GetAll<Button>()];
            for (int tap = 0; tap < 1000 && ends == 0; tap++)
            {
                Button button = buttons[chance.Next(buttons.Length)];
                // Tapping "skip" earlier would end most scripts before they have begun.
                if (button.Node.IsActiveInTree && (button.Node.Name != "SkipButton" || tap > 900))
                {
                    button.Click();
                }
                if (tap % 50 == 0)
                {
                    (port.Data.dramaTextSpeed, port.Data.dramaAutoTime) = (chance.NextSingle(), chance.NextSingle());
                }
                port.Game.Step(0.05f);
            }
            for (int frame = 0; frame < 20_000 && ends == 0; frame++)
            {
                scene.OnBGButtonClick();
                scene.ChooseButtonClick();
                scene.Node.Find<Button>("Pointer/AreaButton")!.Click();
                port.Game.Step(0.1f);
            }
            port.Wait(1);
            Assert.True(ends == 1, $"{ends} ends: {script[..Math.Min(300, script.Length)]}");
            JX_DramaClass.DestroyUI();
        }
    }

    private static Text Words(JX_DramaClass scene) => scene.Node.Find<Text>("Portrait/Paper/Words/Content")!;

    private static JX_DramaClass Open(string sections, Action? ended = null) => Play($$"""{"drama":[{{sections}}]}""", ended);

    private static JX_DramaClass Begin(string script)
    {
        JX_DramaTableClass.Instance.Reset();
        JX_DramaTableClass.Instance.LoadFromString(script);
        return JX_DramaClass.CreateUI()!;
    }

    private static JX_DramaClass Play(string script, Action? ended)
    {
        JX_DramaClass scene = Begin(script);
        scene.ShowDrama(ended ?? (static () => { }));
        return scene;
    }

    private static int FramesUntilWhole(Port port, Text words, float seconds)
    {
        int frames = 0;
        for (; words.Shown != int.MaxValue; frames++)
        {
            port.Game.Step(seconds);
        }
        return frames;
    }
}
