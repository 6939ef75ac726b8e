namespace Lanterns.Logic;

/// <content>What can be seen and heard.</content>
public abstract partial class KZ_BattleMainBaseClass
{
    /// <summary>For what is only seen and heard: so no picture changes a fight.</summary>
    public RandomSource ChanceOfLooks { get; } = new(1);

    /// <summary>Templates by name: those made ready for the party, and those that enemies brought along.</summary>
    public Dictionary<string, Node> effectPrefabMap { get; } = [];

    public Dictionary<string, Node> particlePrefabMap { get; } = [];

    public Dictionary<string, Node> enemyEffectPrefabMap { get; } = [];

    public Dictionary<string, Node> enemyParticlePrefabMap { get; } = [];

    /// <summary>How many of each the party's skills need at once.</summary>
    public Dictionary<string, int> toPreloadEffectCount { get; } = [];

    public Dictionary<string, int> toPreloadParticleCount { get; } = [];

    public virtual Node? LoadEffectPrefab(string effectName, Dictionary<string, Node> prefabs) => null;

    public virtual Node? LoadParticlePrefab(string effectName, Dictionary<string, Node> prefabs) => null;

    /// <summary>Null when there is none.</summary>
    public virtual Node? SpawnEffect(KZ_Side side, string fileName, int effectID, bool isLoop) => null;

    public virtual Node? SpawnParticle(string fileName, bool isLoop) => null;

    public virtual Node? SpawnBodyEffect(KZ_Side side, string fileName, int effectID) => null;

    public virtual Node? SpawnBodyParticle(string fileName) => null;

    /// <summary>Called once it stands in its place.</summary>
    public virtual void StartParticle(Node newObject, bool isLoop)
    {
    }

    public virtual void StartParticle(Node newObject, bool isLoop, bool isScaleUpStart)
    {
    }

    public virtual void StopBodyEffectObject(Node effectObject)
    {
    }

    public virtual void StopEffectObject(Node effectObject)
    {
    }

    /// <summary>A blow has landed. All that is seen of it begins now, together with its number.</summary>
    /// <param name="place">where it struck the body</param>
    public virtual void ShowBlow(KZ_BattleCharacterClass by, KZ_BattleCharacterClass struck, Vector3 place, bool isCritical)
    {
    }

    /// <summary>A blow was more than its barrier could take.</summary>
    public virtual void ShowBrokenBarrier(KZ_BattleCharacterClass one)
    {
    }

    public virtual Node? SpawnHitText(KZ_HitTextType _type, float x, float y, float z, bool isRandomPos) => null;

    public virtual Node? SpawnHitNum(int number, float x, float y, float z, bool isCritical) => null;

    public virtual Node? SpawnReflectHitNum(int number, float x, float y, float z) => null;

    public virtual Node? SpawnHealNum(int number, float x, float y, float z) => null;

    public virtual Node? SpawnPoisonNum(int number, float x, float y, float z, float size) => null;

    public virtual Node? SpawnBleedNum(int number, float x, float y, float z, float size) => null;

    public virtual void PlayOverkillEffect()
    {
    }

    public virtual void PlaySound(string resName)
    {
    }

    public virtual void PlayVoice(int CharID, KZ_VoiceType type)
    {
    }

    /// <summary>For whoever makes quests.</summary>
    public virtual void EditorRestartBGM()
    {
    }

    public virtual SoundClip? LoadSound(string resName) => null;

    public virtual void ShakeCamera(int shakeID)
    {
    }

    public virtual void UpdateBuffIcon(KZ_BattleCharacterClass battleChar)
    {
    }
}
