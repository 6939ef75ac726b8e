namespace Lanterns.Logic;

/// <summary>Raises a weapon by one or more levels.</summary>
public sealed class JX_ClientWeaponLevelUp() : KZ_Client("weapon_level_up")
{
    private static readonly JsonFields<JX_ClientWeaponLevelUp> Fields = new(Shared<JX_ClientWeaponLevelUp>())
    {
        { "weaponLevel", static (client, value) => client.Own?.level = value.Int },
        { "weaponData", static (client, value) => client.Own?.ParseJSONObject(value) },
    };

    public int weaponUID { get; private set; }

    protected override bool NeedsDecoding => true;

    private JX_WeaponData? Own => Data.GetWeaponData(weaponUID);

    /// <param name="level">its new level</param>
    public void Execute(int weapon, int level)
    {
        weaponUID = weapon;
        SendRequest(body => body.Add("weapon", weapon).Add("level", level));
    }

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
