namespace Lanterns.App;

/// <summary>Chooses the character who gets a weapon.</summary>
public sealed class KZ_CharacterListWeaponClass : KZ_CharacterListBaseClass<KZ_CharacterListWeaponClass>, IWindow
{
    public static string Layout => "CharListWeapon";

    public void Mode(Action selectCallback) => PopUp(selectCallback, Data.charData);
}
