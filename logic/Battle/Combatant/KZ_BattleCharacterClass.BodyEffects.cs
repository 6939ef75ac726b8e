/*
 * Keeps looping effects attached to the combatant's Node: one for the body, one for the barrier,
 * and one per mode in a map. The body effect comes from the table of battleCharID, the others from
 * table 0. Spawn creates, places and attaches them; battleMain.StopBodyEffectObject ends them.
 * Fall calls StopEffects, so none of them outlasts death.
 */
namespace Lanterns.Logic;

/// <content>Effects that are visible on its body for as long as a state or barrier lasts.</content>
public sealed partial class KZ_BattleCharacterClass
{
    public Node? bodyEffectObject;
    public Node? barrierEffectObject;

    public Dictionary<int, Node> commonEffectObjectMap { get; } = [];

    private static KZ_BattleBodyEffectList SharedEffects => KZ_BattleBodyEffectTable.Instance.GetEffectTable(0);

    public override void ChangeMode(int mode) => this.mode = mode;

    public override void AddCommonBodyEffectID(int mode) => commonEffectIDList.Add(mode);

    public override void SetBodyEffectObject(int mode)
    {
        // The old effect is stopped before the lookup, so a mode without an entry just leaves the
        // body without an effect.
        StopEffect(ref bodyEffectObject);
        KZ_BattleBodyEffectList own = KZ_BattleBodyEffectTable.Instance.GetEffectTable(battleCharID);
        if (own.GetData(mode) is { } entry)
        {
            bodyEffectObject = Spawn(own, entry, entry.posX, entry.posY);
        }
    }

    public override void SetBarrierEffectObject(int mode)
    {
        StopEffect(ref barrierEffectObject);
        if (SharedEffects.GetData(mode) is not { } entry)
        {
            return;
        }
        // Each axis is chosen by itself: an offset of 0 in charDefine means that the table's
        // position counts, so a character can replace only x or only y.
        barrierEffectObject = Spawn(
            SharedEffects, entry,
            charDefine.barrierOffsetX != 0 ? charDefine.barrierOffsetX : entry.posX,
            charDefine.barrierOffsetY != 0 ? charDefine.barrierOffsetY : entry.posY);
        if (barrierEffectObject != null && enemyDefine is { scale: not 1 })
        {
            barrierEffectObject.Scale *= enemyDefine.scale;
        }
    }

    public override void AddCommonBodyEffectObject(int mode)
    {
        // The key is checked first, so a second call for the same mode spawns nothing. If Spawn
        // returns null, no key is stored and a later call tries again.
        if (!commonEffectObjectMap.ContainsKey(mode) && SharedEffects.GetData(mode) is { } entry &&
            Spawn(SharedEffects, entry, entry.posX, entry.posY) is { } effect)
        {
            commonEffectObjectMap[mode] = effect;
        }
    }

    public override void RemoveCommonBodyEffectObject(int mode)
    {
        if (commonEffectObjectMap.Remove(mode, out Node? effect))
        {
            battleMain.StopBodyEffectObject(effect);
        }
    }

    /// <summary>
    /// Plays once at a fixed place. The effect is neither attached to Node nor stored, so it
    /// doesn't follow the combatant and StopEffects doesn't reach it.
    /// </summary>
    public void SpawnParticleEffect(string effectName, Vector3 offset)
    {
        if (battleMain.SpawnParticle(effectName, isLoop: false) is { } effect)
        {
            effect.WorldPosition = Node.WorldPosition + offset;
            battleMain.StartParticle(effect, isLoop: false);
        }
    }

    private Node? Spawn(KZ_BattleBodyEffectList list, KZ_BattleBodyEffect entry, float x, float y)
    {
        bool isParticle = entry.effectType == KZ_EffectType.PARTICLES;
        // Particles go by name and ignore the effect number. For the others 0 is a valid number,
        // and only a negative one means no effect.
        Node? effect = entry switch
        {
            _ when isParticle => entry.particleName.Length > 0 ? battleMain.SpawnBodyParticle(entry.particleName) : null,
            { effect: >= 0 } => battleMain.SpawnBodyEffect(selfSide, list.GetEffectFile(entry.effectFileID), entry.effect),
            _ => null,
        };
        if (effect == null)
        {
            return null;
        }
        // Only x is mirrored: with x = 2 and a Mirror of -1, the effect stands 2 to the other
        // side.
        effect.WorldPosition = Node.WorldPosition + new Vector3(Mirror * x, y, entry.posZ);
        effect.SetParent(Node, keepPlace: true);
        if (isParticle)
        {
            battleMain.StartParticle(effect, isLoop: true);
        }
        return effect;
    }

    private void StopEffect(ref Node? effect)
    {
        if (effect != null)
        {
            battleMain.StopBodyEffectObject(effect);
            effect = null;
        }
    }

    private void StopEffects()
    {
        StopEffect(ref bodyEffectObject);
        StopEffect(ref barrierEffectObject);
        // A foreach variable can't be passed by ref, so these are stopped directly. Without the
        // Clear below, AddCommonBodyEffectObject would still find the old keys and spawn nothing.
        foreach (Node effect in commonEffectObjectMap.Values)
        {
            battleMain.StopBodyEffectObject(effect);
        }
        commonEffectObjectMap.Clear();
    }
}
