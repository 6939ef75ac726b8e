namespace Lanterns.App;

/// <summary>The weapons on a character's page. A tap opens the weapon.</summary>
public sealed class JX_CharStatusEquipClass : Component, ICharacterPart
{
    private const int MoreTrust = 2307292;

    [Child("Slot{0}")] private readonly CarriedWeapon[] SlotButton = null!;

    private KZ_CharData CharData = new();

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Shows the progress towards the second hand.</summary>
    public static void AskForTrust(KZ_CharData character) => KZ_MessageClass.Show(
        string.Format(ST.s(MoreTrust), ST.s(ST.CHAR_NAME + character.ID), CarriedWeapon.TrustOf(character)));

    public void Fill(KZ_CharData character, int uid)
    {
        CharData = character;
        Node.Active = uid > 0;
        SlotButton[1].Node.Active = Data.charHeartEnabled;
        RefreshWeaponButton(0);
    }

    public void RefreshWeaponButton(int weaponUID)
    {
        for (int i = 0; i < SlotButton.Length && Node.Active; i++)
        {
            SlotButton[i].Show(CharData, i);
        }
    }

    public void SlotButtonClick(int index)
    {
        if (CharData.weaponSlot[index] > 0)
        {
            JX_WeaponInfoClass.Open(CharData.weaponSlot[index], RefreshWeaponButton);
            JX_WeaponInfoClass.instance?.ComeBefore(this);
        }
        else if (!CarriedWeapon.IsOpen(CharData, index))
        {
            AskForTrust(CharData);
        }
    }
}
