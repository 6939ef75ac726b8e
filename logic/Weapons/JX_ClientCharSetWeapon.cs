namespace Lanterns.Logic;

/// <summary>Equips a character with a weapon, or takes one off.</summary>
public sealed class JX_ClientCharSetWeapon() : KZ_Client("char_set_weapon")
{
    private static readonly JsonFields<JX_ClientCharSetWeapon> Fields = new(Shared<JX_ClientCharSetWeapon>())
    {
        { "weaponSlot", static (client, value) => IfArray(value, client.SetSlots) },
        { "weaponState", static (_, value) => SetHolders(value) },
        { "charDataTS", static (_, value) => Data.charDataTS = value.Long },
    };

    public int CharUID { get; private set; }

    protected override bool NeedsDecoding => true;

    /// <param name="slot">0 or 1</param>
    /// <param name="weapon">0 empties the hand</param>
    public void Execute(int charUID, int slot, int weapon)
    {
        CharUID = charUID;
        SendRequest(body => body.Add("charUID", charUID).Add("slot", slot).Add("weapon", weapon));
    }

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);

    private static void SetHolders(Json state)
    {
        KZ_Log.Log(state.ToString());
        foreach ((int uid, Json holder) in state.ByNumber)
        {
            if (Data.GetWeaponData(uid) is { } weapon)
            {
                weapon.equipCharUID = holder.Int;
            }
        }
    }

    private void SetSlots(Json slots)
    {
        if (Data.FindCharByUID(CharUID) is { } character)
        {
            slots.Ints().Take(character.weaponSlot.Length).ToArray().CopyTo(character.weaponSlot, 0);
        }
    }
}
