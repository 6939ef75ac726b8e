using System.Reflection;
using System.Runtime.CompilerServices;

namespace Lanterns.App;

/// <summary>
/// Prepares everything that the party's attacks need while the loading picture covers the scene. Each effect is shown for a moment,
/// which also loads its pictures and letters, so that nothing has to be loaded during an attack.
/// </summary>
public sealed class Rehearsal : BattlePart
{
    private const int Skill = 2, Plain = 1;

    /// <summary>How many words are visible at once.</summary>
    private const int Words = 8;

    /// <summary>A number with every digit.</summary>
    private const int AllDigits = 1234567890;

    /// <summary>The effects that the scene itself adds, and how many of them are visible at once.</summary>
    private static readonly IReadOnlyList<(string Name, int Count)> Own =
        [
            ("Blow", 20), ("SkillBits", 5 * BattleField.Slots), ("SkillWave", 5), ("CriticalRays", 1),
            (KZ_BattleMainBaseClass.KILLER_EFFECT, 2 * BattleField.Slots), ("Vanish", BattleField.Slots),
            ("Impact", BattleField.Slots), ("Omen", BattleField.Slots), ("MasterGathers", 1), ("BarrierBreaks", 2),
        ];

    /// <summary>Sounds for the hits of all characters.</summary>
    private static readonly IReadOnlyList<string> Sounds = ["HitStrong", "CutIn", "Super1", "Vanish", "BarrierBreaks"];

    /// <summary>Classes whose code first runs when the first hit lands.</summary>
    private static readonly IReadOnlyList<Type> Actors =
    [
        typeof(KZ_BattleCharacterClass), typeof(BattleField), typeof(KZ_BattleMainClass), typeof(Blows), typeof(LootView),
        typeof(KZ_BattleDrop),
    ];

    private readonly Dictionary<string, int> toPreloadParticleCount = Own.ToDictionary();
    private readonly HashSet<string> sounds = [.. Sounds];
    private readonly List<Node> shown = [];

    /// <param name="party">the numbers of their characters</param>
    public IEnumerator Run(IEnumerable<int> party)
    {
        KZ_CharacterDefine[] defines = [.. party.Select(KZ_CharacterTable.Instance.GetCharDefine)];
        int blows = Math.Max(PreloadAllSkillEffect(defines, Skill), PreloadAllSkillEffect(defines, Plain));
        Battle.Numbers.Prepare(blows, Words);
        Battle.Loot.Prepare();
        Battle.Effects.Prepare(toPreloadParticleCount);
        shown.AddRange(toPreloadParticleCount.Keys.Select(name => Battle.Effects.Spawn(name)));
        Battle.CutIns.Prepare(defines);
        foreach (bool isCritical in (bool[])[true, false])
        {
            shown.Add(Battle.Numbers.ShowHit(AllDigits, default, isCritical));
        }
        shown.Add(Battle.Numbers.ShowHeal(AllDigits, default));
        foreach (Type type in Actors)
        {
            yield return null;
            Compile(type);
        }
        shown.ForEach(static one => one.Active = false);
        Battle.CutIns.HideNow();
        StartTask(FetchSounds());
    }

    /// <summary>Sounds are loaded while both sides run in, so that the player doesn't wait for them.</summary>
    private IEnumerator FetchSounds()
    {
        foreach (string sound in sounds)
        {
            yield return null;
            Battle.LoadSound(sound);
        }
    }

    /// <summary>Compiles a class now. Otherwise this happens when its code first runs, and takes too long for one frame.</summary>
    private static void Compile(Type type)
    {
        const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
        foreach (MethodInfo method in type.GetMethods(All | BindingFlags.DeclaredOnly))
        {
            if (!method.IsAbstract && !method.ContainsGenericParameters)
            {
                RuntimeHelpers.PrepareMethod(method.MethodHandle);
            }
        }
    }

    /// <returns>how many hits the whole party lands at once</returns>
    private int PreloadAllSkillEffect(KZ_CharacterDefine[] party, int actionID)
    {
        var counts = new Dictionary<string, int>();
        int blows = party.Sum(one => CountSkillEffectObject(counts, one, actionID));
        foreach ((string name, int count) in counts)
        {
            toPreloadParticleCount[name] = Math.Max(count, toPreloadParticleCount.GetValueOrDefault(name));
        }
        return blows;
    }

    private int CountSkillEffectObject(Dictionary<string, int> counts, KZ_CharacterDefine define, int actionID)
    {
        KZ_ActionDefine? action = KZ_ActionTable.Instance.ActionOf(define, actionID);
        int blows = 0;
        foreach (KZ_HitDefine hit in action?.hit ?? [])
        {
            int targets = hit.type == KZ_HitType.SELF_EFFECT ? 1 : KZ_AreaTarget.slot(action!.actionArea).Length;
            if (hit.particleName.Length > 0)
            {
                counts[hit.particleName] = counts.GetValueOrDefault(hit.particleName) + targets;
            }
            sounds.Add(hit.soundName);
            blows += hit.type == KZ_HitType.SELF_EFFECT ? 0 : targets;
        }
        return blows;
    }
}
