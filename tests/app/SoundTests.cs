namespace Lanterns.Tests.App;

public class SoundTests
{
    private readonly Ear ear = new();

    [Fact]
    public void Sounds_follow_the_players_volumes_while_they_play()
    {
        using var test = new TestGame(ear);
        test.Game.Folders.BuiltIn.Write(Baker.Sound, "BGM/A", "Sound/Bell", "Voice/Ann");
        KZ_GlobalData data = test.Root.Add<KZ_GlobalData>();
        test.Root.Add<JX_BGMClass>().Play("BGM/A");
        test.Root.Add<KZ_SoundPlayer>().Play("Bell");
        test.Root.Add<KZ_VoicePlayer>().Play("Ann");
        (data.mainVolume, data.bgmVolume, data.sfxVolume, data.voiceVolume) = (0.5f, 0, 0.25f, 0.75f);
        test.Step();
        Assert.Equal(0.5f, ear.Volume);
        Assert.Equal([0, 0.25f, 0.75f], ear.Heard.Select(static one => one.Volume));
    }

    [Fact]
    public void Music_goes_on_until_another_track_is_there()
    {
        using var test = new TestGame(ear);
        test.Game.Folders.BuiltIn.Write(Baker.Sound, "BGM/A", "BGM/B");
        JX_BGMClass music = test.Root.Add<JX_BGMClass>();
        music.Play("BGM/A");
        music.Play("BGM/A");
        music.Play("BGM/Missing");
        Assert.True(Assert.Single(ear.Heard).IsPlaying);

        music.SaveOldBG();
        music.Play("BGM/B");
        Assert.Equal((false, true), (ear.Heard[0].IsPlaying, ear.Heard[1].IsPaused));
        test.Step(6);
        Assert.True(ear.Heard[1].IsPlaying);
        music.PlayOld();
        Assert.Equal("BGM/A", music.curBGM);
    }

    [Fact]
    public void The_next_scene_goes_on_with_the_music()
    {
        using var test = new TestGame(ear);
        test.Game.Folders.BuiltIn.Write(Baker.Sound, "BGM/A");
        for (int scene = 0; scene < 2; scene++)
        {
            test.Game.World.SceneRoot.Add<JX_BGMClass>().Play("BGM/A");
            test.Game.World.LoadScene("Next");
            test.Step();
        }
        Assert.True(Assert.Single(ear.Heard).IsPlaying);
        test.Game.World.SceneRoot.Add<JX_BGMClass>().Play(false);
        Assert.DoesNotContain(ear.Heard, static one => one.IsPlaying);
    }

    [Fact]
    public void Each_room_has_music_that_there_is()
    {
        using Port port = Port.At(HomeTarget.Friend);
        Assert.Equal("BGM/Postcards", JX_BGMClass.instance!.curBGM);
        KZ_MainButtonBarClass.ToHome();
        port.Until(static () => KZ_MainInfoClass.instance != null);
        Assert.Equal(JX_BGMClass.Home, JX_BGMClass.instance.curBGM);

        IEnumerable<Feature> rooms = typeof(Feature).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Feature)))
            .Select(static type => (Feature)Activator.CreateInstance(type)!);
        Assert.All(rooms.SelectMany(static room => room.Screens), screen => Assert.NotNull(port.Game.Assets.Sound(screen.Screen.Music)));
    }

    [Fact]
    public void A_missing_sound_is_silence_and_one_line_in_the_log()
    {
        using var test = new TestGame(ear);
        KZ_SoundPlayer player = test.Root.Add<KZ_SoundPlayer>();
        player.Play("Bell");
        player.Play("Bell");
        Assert.Empty(ear.Heard);
        Assert.Single(test.Game.Log.Lines);
    }

    [Fact]
    public void One_voice_at_a_time_unless_it_is_forced()
    {
        using var test = new TestGame(ear);
        test.Game.Folders.BuiltIn.Write(Baker.Sound, "Voice/Ann", "Voice/Bo");
        KZ_VoicePlayer voices = test.Root.Add<KZ_VoicePlayer>();
        voices.Play("Ann");
        voices.Play("Bo");
        Assert.Single(ear.Heard);
        voices.Play("Bo", alway: true);
        Assert.Equal(2, ear.Heard.Count(static one => one.IsPlaying));
        voices.Play("Ann", alway: false, stop: true);
        Assert.Single(ear.Heard, static one => one.IsPlaying);
    }

    [Fact]
    public void Of_too_many_sounds_the_oldest_gives_way()
    {
        using var test = new TestGame(ear);
        test.Game.Folders.BuiltIn.Write(Baker.Sound, "Sound/Bell");
        KZ_SoundPlayer player = test.Root.Add<KZ_SoundPlayer>();
        player.Source.Most = 2;
        for (int i = 0; i < 3; i++)
        {
            player.Play("Bell");
        }
        Assert.Equal([false, true, true], ear.Heard.Select(static one => one.IsPlaying));
    }

    private sealed class Ear : ISpeaker
    {
        public List<IPlayback> Heard { get; } = [];

        public float Volume { get; set; } = 1;

        public IPlayback Play(SoundClip clip, float volume, float pitch, bool loops)
        {
            Heard.Add(new SilentSpeaker().Play(clip, volume, pitch, loops));
            return Heard[^1];
        }
    }
}
