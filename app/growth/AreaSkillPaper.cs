namespace Lanterns.App;

/// <summary>Shows an area skill: its name, a grid of the cells it reaches, and a sentence that says the same.</summary>
public sealed class AreaSkillPaper : Component
{
    [Child("AreaName")] private readonly Text AreaName = null!;
    [Child("AreaDes")] private readonly Text AreaDes = null!;
    [Child("Slot3x3/Slot{0}/Good")] private readonly Node[] reached = null!;
    [Child("Slot3x3/Slot{0}/jewel")] private readonly Node[] jewels = null!;

    /// <param name="id">0 for none</param>
    public void Show(int id, int level)
    {
        var skill = new AreaSkill(id, level);
        AreaName.Words = skill.Name;
        AreaDes.Words = id > 0 ? skill.Description : "";
        for (int slot = 0; slot < reached.Length; slot++)
        {
            reached[slot].Active = id > 0 && skill.Target[slot];
            jewels[slot].Active = id > 0 && skill.WorksAt(slot);
        }
    }
}
