namespace Lanterns.Server;

internal sealed record CharacterRow
{
    public const int Everybody = 999999;

    public int Id { get; init; }

    public int Rare { get; init; }

    public int Cost { get; init; }

    public int MaxLevel { get; init; } = 99;

    public string Element { get; init; } = "";

    public int Race { get; init; }

    public int Race2 { get; init; }

    public int Type { get; init; }

    /// <summary>The letter of its experience curve, from A.</summary>
    public string ExpTable { get; init; } = "";

    /// <summary>Its price at every level; 0 if that depends on the level.</summary>
    public int FixedPrice { get; init; }

    /// <summary>The experience that it gives as food at every level; 0 if that depends on the level.</summary>
    public int FixedExp { get; init; }

    /// <summary>The same for all forms of a character. <see cref="Everybody"/> matches all others, 0 none.</summary>
    public int SyncGroup { get; init; }

    public int SkillUpGroup { get; init; }

    public int MaxSkillLevel { get; init; } = 1;

    /// <summary>The pool of area skills that it can teach.</summary>
    public int TerrainSkillPool { get; init; }

    /// <summary>The knack that they have ashore; 0 for none.</summary>
    public int ExploreSkill { get; init; }

    /// <summary>1: as food, it passes on the boosts that it has gained, no matter to whom.</summary>
    public int KeepFoodAdd { get; init; }

    public int FoodAddHp { get; init; }

    public int FoodAddAtk { get; init; }

    public int FoodAddDef { get; init; }

    public int FoodAddHel { get; init; }

    public int FoodAddHp2 { get; init; }

    public int FoodAddAtk2 { get; init; }

    public int FoodAddDef2 { get; init; }

    public int FoodAddHel2 { get; init; }

    /// <summary>The number of its experience curve, from 0.</summary>
    public int Curve => ExpTable is [char letter, ..] ? char.ToUpperInvariant(letter) - 'A' : 0;

    /// <summary>The element's number in other tables, from 1. Unknown ones count as fire.</summary>
    public int ElementNumber =>
        Math.Max(0, Array.IndexOf(["fire", "water", "wood", "light", "dark"], Element.ToLowerInvariant())) + 1;
}

internal sealed record ItemRow
{
    public int Id { get; init; }

    public int SellPrice { get; init; }
}

/// <summary>What a player's rank allows. The defaults are those of a beginner.</summary>
internal sealed record RankRow
{
    public int Rank { get; init; }

    public int Exp { get; init; }

    public int Cost { get; init; } = 10;

    public int Stamina { get; init; } = 22;

    public int Friend { get; init; } = 20;
}
