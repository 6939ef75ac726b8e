namespace Lanterns.App;

/// <summary>The character's skill, and the one that helps the party when they lead it. It is visible on every page.</summary>
public sealed class SkillPaper : Component
{
    private const float Deeper = 300;

    /// <summary>A text that is longer than its line scrolls to its end and starts again, with pauses.</summary>
    private const float Wait = 2, UnitsASecond = 100, FadeSeconds = 0.33f, Room = 974;

    [Child("Paper")] private readonly Node paper = null!;
    [Child("Paper/NormalBG")] private readonly Node NormalBG = null!;
    [Child("Paper/SpecialBG")] private readonly Node SpecialBG = null!;
    [Child("Paper/SkillName")] private readonly Text SkillName = null!;
    [Child("Paper/SkillLevel")] private readonly Text SkillLevel = null!;
    [Child("Paper/SkillLine/SkillDes")] private readonly Text SkillDes = null!;
    [Child("Paper/LeaderSkillName")] private readonly Text LeaderSkillName = null!;
    [Child("Paper/LeaderSkillLine/LeaderSkillDes")] private readonly Text LeaderSkillDes = null!;

    private Vector3 place;

    public void Fill(KZ_CharData character, KZ_CharacterDefine design, KZ_SyncRateDefine growth)
    {
        bool isSpecial = design.spCard == 1;
        (NormalBG.Active, SpecialBG.Active) = (!isSpecial, isSpecial);
        int skill = SkillOf(character, design, growth);
        SkillName.Id = ST.SUPER_SKILL_NAME + skill;
        SkillDes.Id = ST.SUPER_SKILL_DESC + skill;
        SkillLevel.Words = design.SP < 1 ? ""
            : $"Lv.{character.skillLevel}/{design.maxSkillLevel}   SP {design.SP - character.skillLevel + 1}";
        // Characters who never lead have a text here, too, which says what they are for.
        LeaderSkillName.Id = ST.SKILL_NAME + design.leaderSkill;
        LeaderSkillDes.Id = ST.SKILL_DESC + design.leaderSkill;
        StopTask(nameof(startSkillTextHints));
        StartTask(startSkillTextHints());
    }

    /// <summary>Moves below the window's edge, or back.</summary>
    public void MakeWay(bool isAway, float seconds) =>
        Game.Tweens.Move(paper, isAway ? place - new Vector3(0, Deeper, 0) : place, seconds);

    protected override void OnCreated() => place = paper.Position;

    /// <summary>Breaking a character's limit can change the skill.</summary>
    private static int SkillOf(KZ_CharData character, KZ_CharacterDefine design, KZ_SyncRateDefine growth) =>
        KZ_GlobalData.Instance.syncRateUIEnabled && character.breakMaxSync > 0
            ? growth.breakSkill.ElementAtOrDefault(character.breakMaxSync - 1) is > 0 and int skill ? skill : design.skill
            : design.skill;

    private IEnumerator startSkillTextHints()
    {
        Text[] lines = [SkillDes, LeaderSkillDes];
        float start = SkillDes.Node.X;
        Array.ForEach(lines, line => (line.Node.X, line.Color) = (start, line.Color with { A = 1 }));
        Text[] longOnes = [.. lines.Where(static line => line.Extent.X > Room)];
        float farthest = longOnes.Length == 0 ? 0 : longOnes.Max(static line => line.Extent.X) - Room;
        while (farthest > 0)
        {
            yield return Wait;
            for (float way = 0; way < farthest; way += UnitsASecond * Delta)
            {
                Array.ForEach(longOnes, line => line.Node.X = start - way);
                yield return null;
            }
            yield return Wait;
            yield return Fade(longOnes, 0);
            Array.ForEach(longOnes, line => line.Node.X = start);
            yield return Fade(longOnes, 1);
        }
    }

    private Tween Fade(Text[] lines, float alpha) =>
        lines.Select(line => Game.Tweens.Fade(line, alpha, FadeSeconds)).ToArray()[^1];
}
