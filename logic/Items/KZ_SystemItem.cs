/*
 * Keeps the player's ticket counts. ParseJSONObject reads into this same object, so counts that
 * the JSON doesn't name stay as they are; Reset sets them to 0.
 */
namespace Lanterns.Logic;

/// <summary>The player's tickets.</summary>
public sealed class KZ_SystemItem
{
    /// <summary>
    /// The JSON names are mostly shorter than the fields: "gacha" sets gachaTicket.
    /// </summary>
    private static readonly JsonFields<KZ_SystemItem> Fields = new()
    {
        { "gacha", static (items, value) => items.gachaTicket = value.Int },
        { "stamina", static (items, value) => items.staminaTicket = value.Int },
        { "continue", static (items, value) => items.continueTicket = value.Int },
        { "energy", static (items, value) => items.energyTicket = value.Int },
        { "quest", static (items, value) => items.questTicket = value.Int },
        { "exchangePoint", static (items, value) => items.exchangePoint = value.Int },
    };

    public int gachaTicket;
    public int staminaTicket;
    public int continueTicket;
    public int energyTicket;
    public int questTicket;
    public int exchangePoint;

    /// <summary>
    /// A new count must be added here as well as to Fields, or it outlives a reset.
    /// </summary>
    public void Reset() =>
        gachaTicket = staminaTicket = continueTicket = energyTicket = questTicket = exchangePoint = 0;

    public void ParseJSONObject(Json json) => Fields.Read(json, this);
}
