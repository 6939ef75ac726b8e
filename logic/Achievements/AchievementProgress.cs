namespace Lanterns.Logic;

/// <summary>What a reply says of one achievement.</summary>
internal sealed class AchievementProgress
{
    private static readonly JsonFields<AchievementProgress> Fields = new()
    {
        { "id", static (progress, value) => progress.id = value.Int },
        { "v", static (progress, value) => progress.version = value.Int },
        { "count", static (progress, value) => progress.count = value.Int },
        { "completedAt", static (progress, value) => progress.completedAt = value.Int },
        // That it is there says that the reward was taken, whatever the time.
        { "giftedAt", static (progress, _) => progress.isGifted = true },
    };

    private int id, version, count, completedAt;
    private bool isGifted;

    /// <summary>Writes the progress of a whole list into the table.</summary>
    /// <returns>the achievements that it names</returns>
    public static List<KZ_AchievementDefine> Store(Json list) =>
        [.. list.Objects.Select(static json => Fields.Read(json, new()).Store()).OfType<KZ_AchievementDefine>()];

    private KZ_AchievementDefine? Store() => KZ_AchievementsTable.Instance.SetState(id, version, count, completedAt, isGifted);
}
