namespace Lanterns.App;

/// <summary>
/// Everything that flashes where a blow lands or glows on somebody. Effects are called "EffectParticle_SlashFire": the layout
/// BattleEffect/EffectParticle_Slash shows it in the colours of fire. Who has no layout of its own looks like any blow.
/// </summary>
public sealed class EffectPool : BattlePart
{
    private const string Usual = "BattleEffect/Blow";

    private static readonly (string Element, Color Light, Color Deep)[] Colors =
    [
        ("Fire", Color.Parse("#FFC45A"), Color.Parse("#F2602E")), ("Water", Color.Parse("#A8E8FF"), Color.Parse("#2E86E8")),
        ("Wood", Color.Parse("#D8F59A"), Color.Parse("#3FA04A")), ("Light", Color.Parse("#FFF2B0"), Color.Parse("#F0A82E")),
        ("Dark", Color.Parse("#E8C8FF"), Color.Parse("#8A48D0")),
    ];

    private readonly Dictionary<string, List<KZ_BattleEffectParticle>> pool = [];

    /// <summary>
    /// A free one of this name, which starts when it stands in its place. There always is one: shots fly on it.
    /// </summary>
    public Node Spawn(string name)
    {
        if (!pool.TryGetValue(name, out List<KZ_BattleEffectParticle>? effects))
        {
            pool.Add(name, effects = []);
        }
        KZ_BattleEffectParticle? effect = effects.Find(static one => !one.isActive);
        if (effect == null)
        {
            effects.Add(effect = Make(name));
        }
        effect.Take();
        return effect.Node;
    }

    public void Start(Node effect, bool isLoop)
    {
        if (effect.Get<KZ_BattleEffectParticle>() is { } particle)
        {
            if (isLoop)
            {
                particle.StartLoop();
            }
            else
            {
                particle.StartEffect();
            }
        }
    }

    /// <summary>It comes back from whom it hung on.</summary>
    public void Stop(Node effect)
    {
        effect.Get<KZ_BattleEffectParticle>()?.Stop();
        effect.SetParent(Node);
    }

    private KZ_BattleEffectParticle Make(string name)
    {
        (string Element, Color Light, Color Deep) color =
            Array.Find(Colors, one => name.EndsWith(one.Element, StringComparison.Ordinal));
        string layout = "BattleEffect/" + name[..^(color.Element?.Length ?? 0)];
        Node made = Game.Layouts.Make(Game.Layouts.Has(layout) ? layout : Usual, Node)!;
        KZ_BattleEffectParticle effect = made.GetOrAdd<KZ_BattleEffectParticle>();
        if (color.Element != null)
        {
            effect.Tint(color.Light, color.Deep);
        }
        return effect;
    }
}
