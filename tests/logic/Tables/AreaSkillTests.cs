/*
 * Checks an area skill on the grid of party cells: which cells it reaches, which it works from,
 * and how its level shows in its text. Both tests start a device, fill the shared tables and only
 * then make the skill, which finds its design there by ID.
 */
namespace Lanterns.Tests.Logic;

public class AreaSkillTests
{
    /// <summary>Cells are numbered column by column: 0 to 2 stand behind.</summary>
    [Theory]
    [InlineData("""{"condition":{"col":2}}""", "345", "345")]
    [InlineData("""{"condition":{"row":1}}""", "036", "036")]
    [InlineData("""{"condition":{"row":1,"col":2}}""", "03456", "03456")]
    [InlineData("""{"source":{"pos":5},"condition":{"row":3}}""", "258", "4")]
    [InlineData("""{"condition":{"HPUnder":50}}""", "012345678", "012345678")]
    [InlineData("""{"condition":{"race":3}}""", "", "")]
    public void An_area_skill_reaches_cells_and_works_from_cells(string skill, string reached, string works)
    {
        using var device = new Device();
        device.Start();
        // The slice drops the row's opening brace, so its fields join the ID in one object, which
        // the row's own closing brace ends. Positions count from 1: pos 5 works from cell 4.
        KZ_SkillTable.Instance.ParseSkillTable(Json.Parse($$"""{"terrain":[{"id":3001,{{skill[1..]}}]}"""));
        var area = new AreaSkill(3001, 1);
        Assert.Equal(reached, Cells(slot => area.Target[slot]));
        Assert.Equal(works, Cells(area.WorksAt));
    }

    /// <summary>
    /// Each level adds 1 to the displayed 2.5, so level 3 shows 5.5 in colour. Level 0 leaves name
    /// and figure plain, and level 5 reads Max.
    /// </summary>
    [Theory]
    [InlineData(0, "Nook", "HP +2.5%")]
    [InlineData(3, "Nook Lv.3", "HP +<color=#3E8F3AFF>5.5</color>%")]
    [InlineData(5, "Nook Lv.Max", "HP +<color=#3E8F3AFF>7.5</color>%")]
    public void Its_level_stands_behind_its_name_and_in_its_figure(int level, string name, string description)
    {
        using var device = new Device();
        device.Start();
        KZ_SkillTable.Instance.ParseSkillTable(Json.Parse("""{"terrain":[{"id":3001,"displayValue":2.5}]}"""));
        KZ_StringTable.Instance.stringMap[803001] = "Nook";
        KZ_StringTable.Instance.stringMap[903001] = "HP +{0}%";
        var area = new AreaSkill(3001, level);
        Assert.Equal((name, description), (area.Name, area.Description));
    }

    private static string Cells(Func<int, bool> holds) => string.Concat(Enumerable.Range(0, KZ_Define.MAX_PARTY_SLOT).Where(holds));
}
