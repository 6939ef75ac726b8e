namespace Lanterns.Server;

/// <summary>A quest: when it is open, what it costs and what it gives.</summary>
internal record QuestRow
{
    public int Id { get; init; }

    public int Chapter { get; init; }

    public int Stamina { get; init; }

    /// <summary>The quest that must be won before.</summary>
    public int Depend { get; init; }

    public QuestPay? Reward { get; init; }

    public QuestPay? FirstReward { get; init; }

    public double Once { get; init; }

    public double NoCont { get; init; }

    public QuestCondition? Condition { get; init; }

    public int StaminaHalf { get; init; }

    public int MoneyUp { get; init; }

    public int RexpUp { get; init; }

    public int DropUp { get; init; }

    public string? UpStartTime { get; init; }

    public string? UpEndTime { get; init; }

    /// <summary>When it can be entered; always, if left out.</summary>
    public Rhythm? Runs { get; init; }

    /// <summary>When its boosts apply, instead of the two times above.</summary>
    public Rhythm? Up { get; init; }

    /// <summary>One sentence about it.</summary>
    public Text? Hints { get; init; }

    public bool IsOn(DateTimeOffset now) => Runs == null || Runs.At(now) != null;

    public int StaminaAt(DateTimeOffset now) => StaminaHalf > 0 && IsBoosted(now) ? (Stamina + 1) / 2 : Stamina;

    /// <summary>Whether the boosts apply: between the two times, or by <see cref="Up"/>.</summary>
    public bool IsBoosted(DateTimeOffset now) => Up?.At(now) != null ||
        TableTime.Read(UpStartTime) <= now.UtcDateTime && now.UtcDateTime <= TableTime.Read(UpEndTime);
}

internal sealed record QuestPay
{
    public int Money { get; init; }

    public int Soul { get; init; }

    /// <summary>Experience for the player.</summary>
    public int Rexp { get; init; }

    /// <summary>Experience for the characters.</summary>
    public int Exp { get; init; }

    public int ItemId { get; init; }

    public int ItemCount { get; init; }

    /// <summary>A special ticket.</summary>
    public int ExGacha { get; init; }

    public int ExGachaCount { get; init; } = 1;

    public int Stone { get; init; }

    /// <summary>A character who joins the player; only for the first victory.</summary>
    public int CharId { get; init; }

    public int CharLevel { get; init; } = 1;
}
