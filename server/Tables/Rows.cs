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

    /// <summary>The letter of its experience curve, from A on.</summary>
    public string ExpTable { get; init; } = "";

    /// <summary>What it sells for, whatever its level; 0: that follows from its growth.</summary>
    public int FixedPrice { get; init; }

    /// <summary>The experience that it gives as food, whatever its level; 0: that follows from its growth.</summary>
    public int FixedExp { get; init; }

    /// <summary>A character and its other forms; <see cref="Everybody"/> belongs to all. 0: nobody is of its kind.</summary>
    public int SyncGroup { get; init; }

    public int SkillUpGroup { get; init; }

    public int MaxSkillLevel { get; init; } = 1;

    /// <summary>Which area skills it can teach.</summary>
    public int TerrainSkillPool { get; init; }

    /// <summary>What they are good at ashore; 0: nothing in particular.</summary>
    public int ExploreSkill { get; init; }

    /// <summary>1: fed to anybody, it hands on what it has gained itself.</summary>
    public int KeepFoodAdd { get; init; }

    public int FoodAddHp { get; init; }

    public int FoodAddAtk { get; init; }

    public int FoodAddDef { get; init; }

    public int FoodAddHel { get; init; }

    public int FoodAddHp2 { get; init; }

    public int FoodAddAtk2 { get; init; }

    public int FoodAddDef2 { get; init; }

    public int FoodAddHel2 { get; init; }

    /// <summary>Its experience curve, from 0 on.</summary>
    public int Curve => ExpTable is [char letter, ..] ? char.ToUpperInvariant(letter) - 'A' : 0;

    /// <summary>From 1, as other tables name the elements; what can't be read is fire.</summary>
    public int ElementNumber =>
        Math.Max(0, Array.IndexOf(["fire", "water", "wood", "light", "dark"], Element.ToLowerInvariant())) + 1;
}

internal sealed record ItemRow
{
    public int Id { get; init; }

    public int SellPrice { get; init; }
}

/// <summary>What a player's rank allows. A rank that the table lacks gets a beginner's means.</summary>
internal sealed record RankRow
{
    public int Rank { get; init; }

    public int Exp { get; init; }

    public int Cost { get; init; } = 10;

    public int Stamina { get; init; } = 22;

    public int Friend { get; init; } = 20;
}
