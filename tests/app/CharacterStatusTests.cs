namespace Lanterns.Tests.App;

/// <summary>The sample account "growth": 1 is Starharp Clara, 2 Tide Empress Nerissa, 3 Dragonlamp Aidan, 9 an Ember Wickling.</summary>
public sealed class CharacterStatusTests : IDisposable
{
    private readonly Port port = Port.At(HomeTarget.CharList, "growth");

    public void Dispose() => port.Dispose();

    [Theory]
    [InlineData(1, "Skill/Paper/SkillLevel", "Lv.4/7   SP 10")]
    [InlineData(1, "Status/Paper/Stat0/Value", "2,797")]
    [InlineData(1, "Status/Paper/Stat0/SyncRate", "+350")]
    [InlineData(1, "Status/Paper/Stat0/SyncRateBreak", "+260")]
    [InlineData(2, "Status/Paper/Stat1/SyncRate", "+1,520")]
    [InlineData(2, "Header/AreaSkill/ButtonGraphic/AreaName", "營火 Lv.Max")]
    [InlineData(3, "Header/AreaSkill/ButtonGraphic/AreaName", "火花欄杆")]
    [InlineData(3, "Status/Paper/Series", "人類 / 龍族")]
    [InlineData(9, "Skill/Paper/LeaderSkillName", "—")]
    public void A_characters_attributes_and_skills_are_shown(int uid, string path, string expected) =>
        Assert.Equal(expected, Open(uid).Node.Find<Text>(path)!.Words);

    [Fact]
    public void Pages_turn_by_arrow_and_finger_and_the_back_key_closes_one_thing_at_a_time()
    {
        KZ_CharStatusClass screen = Open(1);
        screen.LastButton();
        screen.NextButton();
        screen.NextButton();
        Assert.Equal((1, 2), (screen.curPage, screen.MaxPage));
        port.Wait(0.5);
        Pull(-0.4f);
        Assert.Equal(2, screen.curPage);
        Pull(-0.4f);
        Pull(0.05f);
        Assert.Equal(2, screen.curPage);
        Pull(0.4f);
        Assert.Equal(1, screen.curPage);

        port.Tap(screen.Node.Find<TouchArea>("Header/Ability")!);
        port.Wait(0.5);
        PressEscape();
        Assert.Equal((false, screen), (screen.Node.Find("DesAbility")!.Active, KZ_CharStatusClass.instance));
        PressEscape();
        Assert.Null(KZ_CharStatusClass.instance);
        Assert.NotNull(KZ_CharacterListMainClass.instance);
    }

    [Fact]
    public void Unknown_characters_arent_shown_and_those_of_others_cant_be_locked()
    {
        port.Data.syncRateUIEnabled = false;
        KZ_CharStatusClass.Show(99, null);
        KZ_CharStatusClass.Show(new KZ_CharData { ID = 9999, level = 1 });
        Assert.Null(KZ_CharStatusClass.instance);

        KZ_CharStatusClass.Show(new KZ_CharData { ID = 28, level = 1, skillLevel = 1 });
        KZ_CharStatusClass screen = KZ_CharStatusClass.instance!;
        Assert.Equal((0, 28, 1), (screen.charUID, screen.charID, screen.MaxPage));
        Assert.All(["Status/Charms/LockButton", "Header/AreaSkill", "Status/Paper/SyncRateBG"], path => Assert.False(screen.Node.Find(path)!.Active));
    }

    [Fact]
    public void Locks_are_sent_on_the_next_return_home_and_again_until_they_arrive()
    {
        List<int> told = [];
        KZ_CharStatusClass.Show(5, told.Add);
        KZ_CharStatusClass.instance!.LockButton();
        Open(1).LockButton();
        // The game may be killed before that.
        port.Data.Load();
        Assert.Equal([5, 5, 1], [.. told, .. port.Data.charLockDirty, .. port.Data.charUnlockDirty]);

        for (int i = 0; i < 3; i++)
        {
            port.Server.Mischief.Garble("update_char_lock_list");
        }
        KZ_CharStatusClass.DestroyUI();
        KZ_MainButtonBarClass.ToHome();
        port.Until(() => port.Data.charLockDirty.Count + port.Data.charUnlockDirty.Count == 0);
        // The first request is part of the login.
        Assert.Equal(1 + 4, port.Requests.Count(static line => line.Contains("update_char_lock_list")));
        port.Data.charLockData.Clear();
        port.Data.StartTask(new Ask<KZ_ClientGetCharLockList>(static request => request.Execute()).Run());
        port.Until(() => port.Data.charLockData.Count > 0);
        Assert.Equal([5], port.Data.charLockData);
    }

    [Theory]
    [InlineData(true, "OK", "Hello!", 1)]
    [InlineData(true, "Cancel", "", 0)]
    [InlineData(false, "OK", "", 0)]
    public void Only_pictures_that_were_saved_are_reported(bool hasFilm, string choice, string copied, int reports)
    {
        port.Game.Stage.Darkroom = hasFilm ? new Film() : null;
        KZ_CharStatusClass screen = Open(1);
        Share(screen, choice);
        Assert.Equal(reports, ((NoPictures)port.Game.Pictures).Shared.Count);
        Assert.Equal(reports, port.Requests.Count(static line => line.Contains("fb_share_char")));
        Assert.Equal(copied, string.Concat(((NoClipboard)port.Game.Clipboard).Copied));
        Assert.True(screen.Node.Find("Header/ButtonBack")!.Active);
    }

    [Theory]
    [InlineData(false, "photo Hello!", "sharesend")]
    [InlineData(true, "photo Hello!")]
    public void On_a_phone_only_pictures_that_were_posted_are_reported(bool isFull, params string[] asked)
    {
        port.Game.Stage.Darkroom = new Film();
        var phone = new Phone(port.Game) { IsInitialized = true, IsLoggedIn = true, IsFull = isFull };
        Share(Open(1), "OK");
        Assert.Equal(asked, phone.Asked);
        Assert.Equal(asked.Length - 1, port.Requests.Count(static line => line.Contains("fb_share_char")));
        Assert.Empty(((NoPictures)port.Game.Pictures).Shared);
    }

    private void Share(KZ_CharStatusClass screen, string choice)
    {
        port.Tap(screen.Node.Find<TouchArea>("Status/Charms/ShareButton")!);
        port.Wait(0.5);
        KZ_MessageDialogClass.instance!.OKButtonClick();
        port.Wait(2);
        screen.Node.Find<TextField>("FBCaption/CaptionText")!.Words = "Hello!";
        port.Tap(screen.Node.Find<TouchArea>("FBCaption/" + choice)!);
        port.Wait(1);
    }

    private KZ_CharStatusClass Open(int uid)
    {
        KZ_CharStatusClass.Show(uid, null);
        port.Wait(1);
        return KZ_CharStatusClass.instance!;
    }

    /// <param name="way">how far to the right, as a fraction of the window's width</param>
    private void Pull(float way)
    {
        var start = new System.Numerics.Vector2(port.Game.Screen.Width / 2f, port.Game.Screen.Height / 3f);
        port.Game.Input.Post(new(InputKind.Down, start));
        port.Step();
        port.Game.Input.Post(new(InputKind.Move, start with { X = start.X + way * port.Game.Screen.Width }));
        port.Step();
        port.Game.Input.Post(new(InputKind.Up, port.Game.Input.Pointer));
        port.Wait(0.5);
    }

    private void PressEscape()
    {
        port.Game.Input.Post(new(InputKind.KeyDown, Text: "Escape"));
        port.Step();
        port.Game.Input.Post(new(InputKind.KeyUp, Text: "Escape"));
        port.Step();
    }

    private sealed class Film : IDarkroom
    {
        public byte[] Develop(DrawList list, int width, int height) => [1];
    }
}
