namespace Lanterns.App;

/// <summary>On a character's page: the skill they have as the ship's captain. Hidden if they have none.</summary>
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
