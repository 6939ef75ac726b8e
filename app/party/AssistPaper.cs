namespace Lanterns.App;

/// <summary>Shows who helps in the quest, if anybody does, and their leader skill.</summary>
public sealed class AssistPaper : Component
{
    private const int NotAdmitted = 303, Nobody = 202;

    private const float Room = 690, Gap = 16;

    private static readonly Color Usual = Color.Parse("A8661A"), Refused = Color.Parse("D2402E");

    [Child("Paper")] private readonly Button paper = null!;
    [Child("Paper/ButtonGraphic/Face")] private readonly KZ_CharacterBoxButtonClass face = null!;
    [Child("Paper/ButtonGraphic/Words/Name")] private readonly Text Name = null!;
    [Child("Paper/ButtonGraphic/Words/StateF")] private readonly Node StateF = null!;
    [Child("Paper/ButtonGraphic/Words/StateT")] private readonly Node StateT = null!;
    [Child("Paper/ButtonGraphic/Words/LeaderSkillName")] private readonly Text LeaderSkillName = null!;
    [Child("Paper/ButtonGraphic/LeaderSkillDes")] private readonly Text LeaderSkillDes = null!;
    [Child("Paper/ButtonGraphic/Rank")] private readonly Text Rank = null!;
    [Child("Paper/ButtonGraphic/Rank/Word")] private readonly Node RankWord = null!;
    [Child("Paper/ButtonGraphic/Arrow")] private readonly Node Arrow = null!;

    private KZ_CharData held = new();

    /// <param name="isAdmitted">whether the quest's conditions admit the helper</param>
    /// <param name="canChange">whether the quest allows help, so that the player can choose another helper</param>
    public void Show(KZ_AssistData? assist, KZ_CharData? leader, bool isAdmitted, bool canChange)
    {
        paper.Enabled = Arrow.Active = canChange;
        face.Node.Active = Rank.Node.Active = LeaderSkillName.Node.Active = LeaderSkillDes.Node.Active = assist != null;
        (StateF.Active, StateT.Active) = (assist?.friend == true, assist?.friend == false);
        Name.Words = assist?.data.playerName ?? ST.sys(Nobody);
        if (assist == null || leader == null)
        {
            return;
        }
        StateF.X = StateT.X = Name.Extent.X + Gap;
        Rank.Write($"{assist.data.playerRank}");
        RankWord.X = -Rank.Extent.X - Gap / 2;
        face.SetInfoOfOther(leader, Node);
        held = leader;
        face.ShowLevel();
        int skill = KZ_CharacterTable.Instance.GetCharDefine(leader.ID).leaderSkill;
        // If the helper isn't admitted, the reason replaces the skill.
        LeaderSkillName.Words = isAdmitted ? ST.s(ST.SKILL_NAME + skill) : ST.sys(NotAdmitted);
        LeaderSkillName.Color = isAdmitted ? Usual : Refused;
        LeaderSkillDes.WriteLine(isAdmitted ? ST.s(ST.SKILL_DESC + skill) : "", Room);
    }

    /// <summary>A tap on the face counts as one on the paper. Holding it opens the page about the character.</summary>
    protected override void OnCreated() => face.BelongsToAnother(() => held, () =>
    {
        if (paper.Enabled)
        {
            paper.Click();
        }
    });
}
