namespace Lanterns.App;

/// <summary>A note that is shown while a character is carried: their skills, and the bonus of the slot below.</summary>
public sealed class KZ_QuickCharInfo : BattlePart
{
    private const float Wide = 960, High = 472, GroundHigh = 68;

    [Child] private readonly UIFadeInOut fader = null!;
    [Child("BG")] private readonly Sprite paper = null!;
    [Child("SkillHint")] private readonly SkillHint hint = null!;
    [Child("Ground")] private readonly GroundNote ground = null!;

    private (KZ_BattleCharacterClass One, int Slot)? shown;

    /// <param name="slot">where the character would land</param>
    public void Show(KZ_BattleCharacterClass targetChar, int slot)
    {
        if (shown == null)
        {
            Node.Active = true;
            fader.ScaleEffect(0.2f, 1.1f, 8);
        }
        if (shown != (targetChar, slot))
        {
            shown = (targetChar, slot);
            hint.SetSkillHint(targetChar);
            ground.Show(Battle.StateFor(targetChar, slot));
            float shorter = hint.ShortenArea(targetChar.terrainSkillID < 1) - (ground.Node.Active ? GroundHigh : 0);
            ground.Node.Y = shorter + GroundHigh - (High / 2);
            (paper.Size, paper.Node.Y) = (new(Wide, High - shorter), shorter / 2);
            hint.SetPlace(targetChar, slot, Battle.RowBonus(slot));
        }
    }

    public void Hide()
    {
        if (shown != null)
        {
            shown = null;
            fader.ScaleHideEffect(false);
        }
    }
}
