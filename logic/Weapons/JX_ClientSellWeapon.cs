namespace Lanterns.Logic;

/// <summary>Sells a weapon.</summary>
public sealed class JX_ClientSellWeapon() : KZ_Client("weapon_sell")
{
    private static readonly JsonFields<JX_ClientSellWeapon> Fields = new(Shared<JX_ClientSellWeapon>());

    /// <summary>Its UID.</summary>
    public int Weapon { get; private set; }

    public void Execute(int weaponUID)
    {
        Weapon = weaponUID;
        SendRequest(body => body.Add("weapon", weaponUID));
    }

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        if (result)
        {
            KZ_Log.Log($"remove weaapon : {Weapon}");
            Data.weaponData.RemoveAll(weapon => weapon.UID == Weapon);
        }
    }
}
