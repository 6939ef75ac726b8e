namespace Lanterns.App;

/// <summary>Explains an area skill: where it works, and whether the character stands in the right place for it.</summary>
public sealed class AreaSkillWindow : Component
{
    [Child("AreaName")] private readonly Text AreaName = null!;
    [Child("AreaDes")] private readonly Text AreaDes = null!;
    [Child("Slot3x3/Slot{0}/Good")] private readonly Node[] reached = null!;
    [Child("Slot3x3/Slot{0}/jewel")] private readonly Node[] jewels = null!;
    [Child("Slot3x3/Slot{0}/Face")] private readonly JX_SlotIconClass[] faces = null!;

    /// <param name="uid">0 for a character whom the player doesn't own</param>
    public void Fill(AreaSkill skill, int uid)
    {
        AreaName.Words = skill.Name;
        AreaDes.Words = skill.Description;
        int place = PlaceOf(uid);
        bool isFromElsewhere = skill.Source.Contains(true);
        for (int slot = 0; slot < reached.Length; slot++)
        {
            reached[slot].Active = skill.Target[slot];
            jewels[slot].Active = isFromElsewhere && skill.Source[slot];
            faces[slot].SetIcon(slot == place ? KZ_GlobalData.Instance.FindCharByUID(uid)!.ID : 0);
        }
    }

    /// <summary>The character's slot in the current party; -1 if they aren't in it.</summary>
    private static int PlaceOf(int uid)
    {
        KZ_GlobalData data = KZ_GlobalData.Instance;
        return uid > 0 && data.partyData.ElementAtOrDefault(data.curParty) is { } party ? Array.IndexOf(party.charUID, uid) : -1;
    }
}
