namespace Lanterns.App;

/// <summary>The music, effects and voices of a fight.</summary>
public sealed class BattleSounds : BattlePart
{
    private const string Usual = "WindElement";

    /// <summary>The least time between two equal sounds, in seconds. Closer together, they would only be louder.</summary>
    private const double Apart = 0.05;

    /// <summary>If the same sound follows within this many seconds, it is softer each time.</summary>
    private const double InRow = 0.25;

    private const float Softer = 0.8f;

    private const int Softest = 4;

    private const string Coin = "coindrop";

    /// <summary>The greatest number of sounds at once. Beyond it, the oldest ends.</summary>
    private const int AtOnce = 10;

    private const double BetweenCries = 1.2;

    private const float CryShare = 0.5f;

    /// <summary>Seconds from a skill's announcement to the character's voice.</summary>
    private const float Breath = 0.1f;

    /// <summary>The pitch of coins in a row, in octaves: up a fourth, a fifth, an octave. These notes fit the music.</summary>
    private static readonly float[] Ladder = [0, 5 / 12f, 7 / 12f, 1];

    /// <summary>The music for each background, unless the quest has its own.</summary>
    private static readonly Dictionary<int, string> bgid2Bgm = new()
    {
        [1] = "FireElement",
        [20] = "FireElement",
        [2] = "EarthElement",
        [7] = "EarthElement",
        [24] = "EarthElement",
        [3] = "WindElement",
        [6] = "WindElement",
        [22] = "WindElement",
        [4] = "WaterElement",
        [10] = "WaterElement",
        [21] = "WaterElement",
        [5] = "MetalElement",
        [23] = "MetalElement",
        [16] = "ExtraBGM",
        [25] = "ExtraBGM",
    };

    [Child] private readonly KZ_SoundPlayer SoundPlayer = null!;
    [Child] private readonly KZ_VoicePlayer VoicePlayer = null!;

    private readonly Dictionary<string, (double Time, int Row)> heard = [];
    private string curBGMName = "";
    private double nextCry;

    private static KZ_QuestPrediction Quest => KZ_QuestPrediction.Instance;

    public void PlayQuestMusic() =>
        PlayBGM(Quest.BGM.Length > 0 ? Quest.BGM : bgid2Bgm.GetValueOrDefault(Quest.BGID, Usual));

    public void PlayBossMusic() =>
        PlayBGM(Quest.bossBGM.Length > 0 ? Quest.bossBGM : Quest.exBossBGM != 0 ? "ExtraBGM" : "BigBoss");

    public void PlayBGM(string name)
    {
        curBGMName = "BGM/" + name;
        JX_BGMClass.instance?.Play(curBGMName);
    }

    public void StopBGM() => JX_BGMClass.instance?.Play(false);

    /// <summary>Continues the last music.</summary>
    public void ResumeBGM() => JX_BGMClass.instance?.Play(curBGMName, force: true);

    /// <summary>Loads a sound in advance.</summary>
    public SoundClip? LoadSound(string resName)
    {
        SoundClip? clip = resName.Length > 0 ? Game.Assets.Sound("Sound/" + resName) : null;
        if (clip != null)
        {
            SoundPlayer.AddPreLoadAudioClip(resName, clip);
        }
        return clip;
    }

    public void PlaySound(string resName)
    {
        double now = Game.Clock.Time;
        (double time, int row) = heard.GetValueOrDefault(resName, (-1, 0));
        if (KZ_GlobalData.Instance.isDebugNoHitSound || now - time < Apart)
        {
            return;
        }
        row = now - time < InRow ? row + 1 : 0;
        heard[resName] = (now, row);
        SoundPlayer.Play(resName, MathF.Pow(Softer, Math.Min(row, Softest)), resName == Coin ? Ladder[row % Ladder.Length] : 0);
    }

    /// <summary>Plays the cry of a fighter who is hurt or falls. If there are many, only one is heard.</summary>
    public void Cry(string resName)
    {
        if (KZ_GlobalData.Instance.CharVoiceEnabled && Game.Clock.Time > nextCry)
        {
            nextCry = Game.Clock.Time + BetweenCries;
            SoundPlayer.Play(resName, CryShare);
        }
    }

    /// <summary>Plays the sound and the voice for a skill.</summary>
    public void CallSkill(int CharID)
    {
        PlaySound("CutIn");
        StartTask(SpeakSoon(CharID));
    }

    /// <summary>The leader speaks when the party arrives.</summary>
    public void Greet() => PlayVoice(Battle.leaderBattleChar ?? Battle.assistBattleChar, KZ_VoiceType.APPEAR);

    /// <summary>
    /// After a victory, one of the party speaks: the leader, the friend who helps, or any of the player's own characters.
    /// </summary>
    public void Cheer()
    {
        KZ_BattleCharacterClass[] party = [.. Battle.All(KZ_Side.PLAYER_SIDE).Where(static one => !one.isAssist)];
        PlayVoice(
            Game.RandomForShow.Whole(0, 3) switch
            {
                2 => Battle.assistBattleChar,
                1 => Battle.leaderBattleChar,
                _ => party.Length > 0 ? party[Game.RandomForShow.Whole(0, party.Length)] : null,
            },
            KZ_VoiceType.WIN);
    }

    public void PlayVoice(int CharID, KZ_VoiceType type)
    {
        KZ_CharacterVoiceDefine voices = KZ_CharacterTable.Instance.GetCharDefine(CharID).Voice;
        List<string> list = type switch
        {
            KZ_VoiceType.APPEAR => voices.Appear,
            KZ_VoiceType.SKILL => voices.Skill,
            KZ_VoiceType.WIN => voices.Win,
            _ => voices.Attack,
        };
        if (KZ_GlobalData.Instance.CharVoiceEnabled && list.Count > 0)
        {
            VoicePlayer.Play(list[Game.RandomForShow.Whole(0, list.Count)], alway: true);
        }
    }

    public void Forget()
    {
        SoundPlayer.ClearAudioClip();
        VoicePlayer.ClearAudioClip();
    }

    protected override void OnStart() => SoundPlayer.Source.Most = AtOnce;

    private void PlayVoice(KZ_BattleCharacterClass? one, KZ_VoiceType type)
    {
        if (one != null)
        {
            PlayVoice(one.charID, type);
        }
    }

    private IEnumerator SpeakSoon(int CharID)
    {
        yield return Breath;
        PlayVoice(CharID, KZ_VoiceType.SKILL);
    }
}
