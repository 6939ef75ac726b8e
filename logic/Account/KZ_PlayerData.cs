/*
 * Holds the numbers of the player's profile and fills them from the server's JSON through one
 * table that maps member names to setters. Most values are plain fields, but stamina and energy
 * live in recovering values, which work out the present amount on each read from the last written
 * amount, the time passed and a limit. The limit and the seconds per point are handed over at the
 * read, so the JSON may name an amount before or after its maximum. Reset puts a new player's
 * values in place without any JSON.
 */
namespace Lanterns.Logic;

/// <summary>The profile of the player's own account.</summary>
public sealed class KZ_PlayerData
{
    /// <summary>
    /// The checksum is read as a long and then cut to uint, since a value such as 4000000000
    /// doesn't fit an int. "weaponLimit" fills only the base, to which weaponLimitAdd is added
    /// later. UID and creationTime have no entry, so parsing leaves them alone.
    /// </summary>
    private static readonly JsonFields<KZ_PlayerData> Fields = new()
    {
        { "checksum", static (player, value) => player.checksum = (uint)value.Long },
        { "name", static (player, value) => player.playerName = value.Typed },
        { "rank", static (player, value) => player.playerRank = value.Int },
        { "exp", static (player, value) => player.playerExp = value.Int },
        { "money", static (player, value) => player.playerMoney = value.Int },
        { "soul", static (player, value) => player.soul = value.Int },
        { "magicStone", static (player, value) => player.magicStone = value.Int },
        { "freeMagicStone", static (player, value) => player.freeMagicStone = value.Int },
        { "friendPoint", static (player, value) => player.friendPoint = value.Int },
        { "maxStamina", static (player, value) => player.maxStamina = value.Int },
        { "stamina", static (player, value) => Write(player.staminaPoints, value) },
        { "maxEnergy", static (player, value) => player.maxEnergy = value.Int },
        { "energy", static (player, value) => Write(player.energyPoints, value) },
        { "maxCost", static (player, value) => player.maxCost = value.Int },
        { "charLimit", static (player, value) => player.characterListLimit = value.Int },
        { "partyTeamLimit", static (player, value) => player.partyTeamLimit = value.Int },
        { "itemLimit", static (player, value) => player.itemListLimit = value.Int },
        { "friendLimit", static (player, value) => player.friendListLimit = value.Int },
        { "shopFriendLimit", static (player, value) => player.shopFriendLimit = value.Int },
        { "pvpCount", static (player, value) => player.pvpCount = value.Int },
        { "achievementLoginCount", static (player, value) => player.achievementLoginCount = value.Int },
        { "playerTitle", static (player, value) => player.playerTitle = value.Int },
        { "exploreCount", static (player, value) => player.exploreCount = value.Int },
        { "exploreLimit", static (player, value) => player.exploreLimit = value.Int },
        { "smeltingLevel", static (player, value) => player.smeltingLevel = value.Int },
        { "smeltingExp", static (player, value) => player.smeltingExp = value.Int },
        { "weaponLimit", static (player, value) => player.weaponLimitBase = value.Int },
        { "weaponLimitAdd", static (player, value) => player.weaponLimitAdd = value.Int },
        { "weaponLimitMax", static (player, value) => player.weaponLimitMax = value.Int },
    };

    /// <summary>
    /// Each keeps its own amount and write time. Even a read changes them, because it remembers
    /// what was last seen in case the clock is set back.
    /// </summary>
    private readonly RecoveringValue staminaPoints = new();
    private readonly RecoveringValue energyPoints = new();

    public int UID;
    public uint creationTime;

    /// <summary>A number that the server gives with the player's data and wants back with each request.</summary>
    public uint checksum;
    public string playerName = "";
    public int playerRank;
    public int playerExp;
    public int playerMoney;
    public int soul;

    /// <summary>The stones that were paid for.</summary>
    public int magicStone;
    public int freeMagicStone;
    public int friendPoint;
    public int maxStamina;
    public int maxEnergy;

    /// <summary>What a party may cost.</summary>
    public int maxCost;
    public int characterListLimit;
    public int itemListLimit;
    public int friendListLimit;

    /// <summary>Bought on top of <see cref="friendListLimit"/>.</summary>
    public int shopFriendLimit;
    public int partyTeamLimit = KZ_Define.MAX_PARTY_DEFAULT;
    public int pvpCount;
    public int achievementLoginCount;
    public int playerTitle;
    public int exploreCount;
    public int exploreLimit;
    public int smeltingLevel;
    public int smeltingExp;
    /// <summary>
    /// Together with an addition of 0 this gives room for 10 weapons before anything is parsed, the
    /// same as after Reset.
    /// </summary>
    public int weaponLimitBase = 10;
    public int weaponLimitAdd;

    /// <summary>How often more room for weapons may be bought.</summary>
    public int weaponLimitMax = 4;

    /// <summary>How many weapons there is room for.</summary>
    public int weaponLimit => weaponLimitBase + weaponLimitAdd;

    public int totalMagicStone => magicStone + freeMagicStone;

    /// <summary>With what has come back since it was written; the fraction is the way to the next point.</summary>
    public float stamina
    {
        // With 20 stored, a maximum of 22 and 300 seconds a point, 450 seconds later this gives
        // 21.5, and from 600 seconds on 22. An amount at or above the maximum is returned as
        // stored, so a surplus is kept but doesn't grow.
        get => staminaPoints.Get(maxStamina, KZ_GlobalData.Instance.staminaRecoverTime);
        // Recovery starts again from this moment. Taking 5 from 21.5 stores 16.5, so the part of a
        // point already gained isn't lost.
        set => staminaPoints.Set(value);
    }

    /// <summary>
    /// Reading doesn't move this time, except when the clock is found to be set back: the value
    /// last seen is then written anew.
    /// </summary>
    public DateTime staminaUpdateTime => staminaPoints.UpdateTime;

    /// <summary>Energy stops growing here. A server that doesn't say leaves it at the usual 100.</summary>
    public int fullEnergy => maxEnergy == 0 ? 100 : maxEnergy;

    public float energy
    {
        // The limit is fullEnergy, not maxEnergy: with a limit of 0 nothing would ever come back.
        get => energyPoints.Get(fullEnergy, KZ_GlobalData.Instance.energyRecoverTime);
        set => energyPoints.Set(value);
    }

    public DateTime energyUpdateTime => energyPoints.UpdateTime;

    /// <summary>A new player; energy stays as it is.</summary>
    public void Reset()
    {
        UID = playerExp = playerMoney = soul = magicStone = freeMagicStone = friendPoint = shopFriendLimit = 0;
        pvpCount = achievementLoginCount = playerTitle = exploreCount = exploreLimit = smeltingLevel = smeltingExp = 0;
        // Apart from the chains above because these are uint, and a uint result can't be assigned
        // on to an int.
        creationTime = checksum = 0;
        playerName = "";
        playerRank = 1;
        maxStamina = 22;
        // Must follow the line that sets maxStamina, or the new player would start with the
        // previous maximum.
        stamina = maxStamina;
        maxCost = 10;
        characterListLimit = 30;
        itemListLimit = 10;
        friendListLimit = 20;
        partyTeamLimit = KZ_Define.MAX_PARTY_DEFAULT;
        weaponLimitBase = 10;
        weaponLimitAdd = 0;
        weaponLimitMax = 4;
    }

    public void ParseJSONObject(Json json) => Fields.Read(json, this);

    /// <summary>-1 says nothing.</summary>
    private static void Write(RecoveringValue points, Json value)
    {
        // On -1 neither the amount nor its time changes, so recovery runs on undisturbed. A 0 is a
        // real amount and is written.
        if (value.Float != -1)
        {
            // Time counts from the moment of parsing, by the game's own clock.
            points.Set(value.Float);
        }
    }
}
