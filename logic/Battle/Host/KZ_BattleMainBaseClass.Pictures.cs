namespace Lanterns.Logic;

/// <content>Effects and sounds.</content>
public abstract partial class KZ_BattleMainBaseClass
{
    /// <summary>Random numbers for effects and sounds. As they have their own, they can't change the result of a battle.</summary>
    public RandomSource ChanceOfLooks { get; } = new(1);

    /// <summary>Templates by name: those loaded for the party, and those loaded for enemies.</summary>
    public Dictionary<string, Node> effectPrefabMap { get; } = [];

    public Dictionary<string, Node> particlePrefabMap { get; } = [];

    public Dictionary<string, Node> enemyEffectPrefabMap { get; } = [];

    public Dictionary<string, Node> enemyParticlePrefabMap { get; } = [];

    /// <summary>How many objects of each template the party's skills need at the same time.</summary>
    public Dictionary<string, int> toPreloadEffectCount { get; } = [];

    public Dictionary<string, int> toPreloadParticleCount { get; } = [];

    public virtual Node? LoadEffectPrefab(string effectName, Dictionary<string, Node> prefabs) => null;

    public virtual Node? LoadParticlePrefab(string effectName, Dictionary<string, Node> prefabs) => null;

    /// <summary>Null if there is no such effect.</summary>
    public virtual Node? SpawnEffect(KZ_Side side, string fileName, int effectID, bool isLoop) => null;

    public virtual Node? SpawnParticle(string fileName, bool isLoop) => null;

    public virtual Node? SpawnBodyEffect(KZ_Side side, string fileName, int effectID) => null;

    public virtual Node? SpawnBodyParticle(string fileName) => null;

    /// <summary>Called when the particles are at their position.</summary>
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

    /// <summary>Shows that a hit has landed.</summary>
    /// <param name="place">where it has hit the body</param>
    public virtual void ShowHit(KZ_BattleCharacterClass by, KZ_BattleCharacterClass struck, Vector3 place, bool isCritical)
    {
    }

    /// <summary>Shows that its barrier has broken.</summary>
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

    /// <summary>For the quest editor.</summary>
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
