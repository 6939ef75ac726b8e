namespace Lanterns.Logic;

/// <summary>Smelts three items into a weapon.</summary>
public sealed class JX_ClientSmeltWeapon() : KZ_Client("smelt_weapon")
{
    private static readonly JsonFields<JX_ClientSmeltWeapon> Fields = new(Shared<JX_ClientSmeltWeapon>())
    {
        { "weapon", static (client, value) => client.Keep(JX_WeaponData.Parse(value)) },
        { "newExp", static (client, value) => client.Learn(value.Int) },
        { "smeltingLevel", static (_, value) => Data.playerData.smeltingLevel = value.Int },
        { "logItemGrade", static (_, value) => KZ_Log.Log($"### Smelting item total grade {value.Int}") },
        { "logSmeltingLevel", static (_, value) => KZ_Log.Log($"### Smelting level {value.Int}") },
        { "logFinalGrade", static (_, value) => KZ_Log.Log($"### Smelting final grade {value.Int}") },
        { "logBaseRate", static (_, value) => KZ_Log.Log($"### Smelting base rate {value.Int}") },
        { "logRandomRate", static (_, value) => KZ_Log.Log($"### Smelting Rrandom rate {value.Int}") },
        { "logFinalRate", static (_, value) => KZ_Log.Log($"### Smelting final Rate {value.Int}") },
    };

    /// <summary>The smelting experience for this weapon.</summary>
    public int addExp { get; private set; }

    /// <summary>The experience and level before.</summary>
    public int oldExp { get; private set; }

    public int oldLevel { get; private set; }

    public JX_WeaponData? weapon { get; private set; }

    public void Execute(IReadOnlyCollection<int> itemList)
    {
        (oldExp, oldLevel) = (Data.playerData.smeltingExp, Data.playerData.smeltingLevel);
        SendRequest(body => body.Array("input", itemList));
    }

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);

    /// <summary>If the same reply comes twice, there is still only one weapon.</summary>
    private void Keep(JX_WeaponData made)
    {
        weapon = made;
        Data.weaponData.RemoveAll(known => known.UID == made.UID);
        Data.weaponData.Add(made);
    }

    private void Learn(int exp)
    {
        addExp = Math.Max(0, exp - Data.playerData.smeltingExp);
        Data.playerData.smeltingExp = exp;
    }
}
