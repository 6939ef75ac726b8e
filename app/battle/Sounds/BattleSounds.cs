namespace Lanterns.App;

/// <summary>Music, blows and voices of a fight.</summary>
public sealed class BattleSounds : BattlePart
{
    private const string Usual = "WindElement";

    /// <summary>Each place has its music, unless the quest brings its own.</summary>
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

    private string curBGMName = "";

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

    /// <summary>Goes on with what was played last.</summary>
    public void ResumeBGM() => JX_BGMClass.instance?.Play(curBGMName, force: true);

    public void PlaySound(string resName)
    {
        if (!KZ_GlobalData.Instance.isDebugNoHitSound)
        {
            SoundPlayer.Play(resName);
        }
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
}
