namespace Lanterns.App;

/// <summary>
/// The page about a fighter: who it is, its current values, and its skills. A button switches between values and states with
/// percentages.
/// </summary>
public sealed class KZ_DetailCharInfo : BattlePart
{
    private const float AbilitiesBelow = 884;

    [Child("Page")] private readonly UIFadeInOut fader = null!;
    [Child("Page/BG")] private readonly Sprite paper = null!;
    [Child("Page/Top")] private readonly Node top = null!;
    [Child("Page/CharSelect")] private readonly Node charSelect = null!;
    [Child("Page/Top/Who")] private readonly WhoItIs who = null!;
    [Child("Page/Top/Who/BasicParams")] private readonly Node basicParams = null!;
    [Child("Page/Top/StatusDetails")] private readonly StatusIcons statusDetails = null!;
    [Child("Page/Top/StatusDetails/Ground")] private readonly GroundNote ground = null!;
    [Child("Page/Top/ThreeSize")] private readonly ThreeSize threeSize = null!;
    [Child("Page/Top/ToBasicParams")] private readonly Node toBasicParams = null!;
    [Child("Page/Top/ToStatusDetails")] private readonly Node toStatusDetails = null!;
    [Child("Page/Top/SkillHint")] private readonly SkillHint skillHint = null!;
    [Child("Page/Top/DesAbility")] private readonly AbilityRows abilities = null!;

    /// <param name="hasOthers">whether to show the arrows to other characters</param>
    public void SetCharInfo(KZ_BattleCharacterClass one, bool hasOthers)
    {
        who.Show(one);
        threeSize.SetThreeSize(one);
        statusDetails.SetStatusIcons(one.buffState);
        ground.Show(Battle.StateFor(one, one.selfSlotID));
        skillHint.SetSkillHint(one);
        abilities.Node.Y = skillHint.LeaveOutArea(one.terrainSkillID < 1) - AbilitiesBelow;
        float high = abilities.SetAbilityHint(one.charDefine.abilityList);
        paper.Size = paper.Size with { Y = high };
        top.Y = high / 2;
        charSelect.Active = hasOthers;
    }

    public void Show()
    {
        if (!Node.Active)
        {
            OnClickShowBasicParamas();
            Node.Active = fader.Node.Active = true;
            fader.ScaleEffect(0.2f, 1.1f, 8);
        }
    }

    public void Hide()
    {
        if (Node.Active && !fader.IsScaleHide)
        {
            fader.ScaleHideEffect(false);
        }
    }

    protected override void OnFrame()
    {
        if (!fader.Node.Active)
        {
            Game.Stage.FadeOut(Node);
            Node.Active = false;
        }
    }

    private void OnClickCloseInfoPageButton() => Hide();

    private void OnClickPrevCharInfo() => Battle.Info.ShowNeighbour(-1);

    private void OnClickNextCharInfo() => Battle.Info.ShowNeighbour(1);

    private void OnClickShowBasicParamas() => Turn(toStates: false);

    private void OnClickShowStatusDetails() => Turn(toStates: true);

    private void Turn(bool toStates)
    {
        basicParams.Active = toStatusDetails.Active = !toStates;
        statusDetails.Node.Active = toBasicParams.Active = toStates;
        threeSize.Turn(toStates);
    }
}
