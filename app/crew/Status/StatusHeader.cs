namespace Lanterns.App;

/// <summary>Name, stars, element and cost, with the character's area skill and abilities beside them.</summary>
public sealed class StatusHeader : Component
{
    private const float StarStep = 46, CharmStep = 150;

    /// <summary>From this rarity on, the stars look different.</summary>
    private const int Royal = 6;

    [Child("FrameBG")] private readonly Node FrameBG = null!;
    [Child("FrameBG2")] private readonly Node FrameBG2 = null!;
    [Child("Name")] private readonly Text Name = null!;
    [Child("Star")] private readonly Node Star = null!;
    [Child("Star/Star_{0}")] private readonly Sprite[] stars = null!;
    [Child("Element")] private readonly Sprite Element = null!;
    [Child("No")] private readonly Text No = null!;
    [Child("Cost")] private readonly Text Cost = null!;
    [Child("AreaSkill")] private readonly Node AreaSkill = null!;
    [Child("AreaSkill/ButtonGraphic/AreaName")] private readonly Text AreaName = null!;
    [Child("Ability")] private readonly Node Ability = null!;
    [Child("Ability/ButtonGraphic/Name")] private readonly Text AbilityNames = null!;

    private bool hasMovedUp;

    /// <param name="area">null if the character has none</param>
    /// <param name="abilities">the names of the character's abilities</param>
    public void Show(KZ_CharacterDefine design, AreaSkill? area, IReadOnlyCollection<string> abilities)
    {
        bool isSpecial = design.spCard == 1;
        (FrameBG.Active, FrameBG2.Active) = (!isSpecial, isSpecial);
        Name.Id = ST.CHAR_NAME + design.ID;
        No.Words = $"No. {design.ID:000}";
        Cost.Words = $"{design.cost}";
        Element.Picture = Game.Layouts.PictureOf(ElementSky.SignOf((int)design.element1));
        Picture? star = Game.Layouts.PictureOf(isSpecial || design.rare >= Royal ? "Filter_icon_star04" : "star");
        for (int i = 0; i < stars.Length; i++)
        {
            (stars[i].Node.Active, stars[i].Picture) = (i < design.rare, star);
        }
        Star.X = 10 - StarStep / 2 * (Math.Clamp(design.rare, 1, stars.Length) - 1);

        AreaSkill.Active = area != null;
        AreaName.Words = area?.Name ?? "";
        Ability.Active = abilities.Count > 0;
        AbilityNames.Words = string.Join('\n', abilities);
        if (hasMovedUp != (area == null))
        {
            hasMovedUp = area == null;
            Ability.Y += hasMovedUp ? CharmStep : -CharmStep;
        }
    }
}
