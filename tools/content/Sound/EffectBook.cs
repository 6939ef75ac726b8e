namespace Lanterns.Content.Sound;

/// <summary>The effects written in content/art/sound/effects.</summary>
internal sealed class EffectBook : SoundBook
{
    public override IReadOnlyList<string> Sources => [Machinery, "content/art/sound/effects"];

    public override IEnumerable<Piece> Pieces(Larder larder) =>
    [
        // The title screen and the download need these before anything has been downloaded.
        .. InterfaceEffects.All.Select(effect => Of(effect) with { Ships = true }),
        .. RewardEffects.All.Select(Of),
        .. BattleEffects.All.Select(Of),
        .. DrawEffects.All.Select(Of),
    ];

    private static Piece Of(Effect effect) => new($"Sound/{effect.Name}", "", effect.Record);
}
