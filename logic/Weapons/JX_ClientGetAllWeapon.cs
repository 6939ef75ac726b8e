namespace Lanterns.Logic;

/// <summary>Fetches all weapons that the player owns.</summary>
public sealed class JX_ClientGetAllWeapon() : KZ_Client("get_all_weapon")
{
    private static readonly JsonFields<JX_ClientGetAllWeapon> Fields = new(Shared<JX_ClientGetAllWeapon>())
    {
        { "weapon", static (_, value) => Data.weaponData.AddRange(value.Members.Select(static one => JX_WeaponData.Parse(one.Value))) },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply)
    {
        Data.weaponData.Clear();
        Fields.Read(reply, this);
        Data.WeaponSorting(Data.weaponSortType, force: true);
    }
}
