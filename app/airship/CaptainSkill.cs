namespace Lanterns.App;

/// <summary>What somebody can do as the ship's captain, on the page about them. Most can't, and it isn't there.</summary>
public sealed class CaptainSkill : Component, ICharacterPart
{
    [Child("ButtonGraphic/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("ButtonGraphic/Level")] private readonly Text level = null!;

    private KZ_AirShipSkillDefine? shipSkill;

    public void Fill(KZ_CharData character, int uid)
    {
        KZ_AirShipSkillTable skills = KZ_AirShipSkillTable.Instance;
        shipSkill = skills.FindCaptainSkill(character.ID) is > 0 and int id ? skills.Find(id) : null;
        RefrechShipSkill();
    }

    public void ShipSkillButtonClick()
    {
        if (shipSkill != null)
        {
            KZ_AirshipSkillInfoClass.CreateUI()?.Show(shipSkill, RefrechShipSkill);
        }
    }

    private void RefrechShipSkill()
    {
        Node.Active = shipSkill != null;
        if (shipSkill != null)
        {
            icon.SetItemIcon(shipSkill.icon);
            level.Write($"{AirshipSkillTexts.LevelOf(shipSkill)}");
        }
    }
}
