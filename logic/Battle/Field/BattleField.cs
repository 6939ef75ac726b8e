namespace Lanterns.Logic;

/// <summary>
/// The rules of a battle: who stands where, whose turn it is, when a wave is won. It shows nothing. The battle scene derives
/// from it, and adds graphics, sound and input. A <see cref="Fight"/> is a simulated battle without these.
/// </summary>
public partial class BattleField : KZ_BattleMainBaseClass
{
    public const int Slots = KZ_BattleDefine.MAX_BATTLE_SLOT;

    /// <summary>From how far away combatants run to their positions, in metres.</summary>
    public const float Outside = 18;

    /// <summary>The same for summoned enemies. They have to start outside the screen.</summary>
    protected virtual float SummonDistance => Outside;

    /// <summary>
    /// The order in which enemies without a fixed position fill the slots, and in which the party attacks them by default.
    /// </summary>
    public static readonly IReadOnlyList<int> enemySpawnSlot = [4, 2, 0, 8, 6, 3, 7, 1, 5];

    /// <summary>The position of each slot, by side and slot.</summary>
    public Vector3[][] charBasePos { get; } = [new Vector3[Slots], new Vector3[Slots]];

    protected static KZ_GlobalData Player => KZ_GlobalData.instance!;

    protected static KZ_QuestPrediction Quest => KZ_QuestPrediction.Instance;

    protected static RandomSource Random => Game.Current.Random;

    public override Node? GetCharObject(int side, int slot) =>
        (uint)slot < Slots && side is 0 or 1 ? charObject[side][slot] : null;

    public override Vector3 GetCharBasePos(int side, int slot) => (uint)slot < Slots ? charBasePos[side][slot] : Vector3.Zero;

    /// <summary>The combatant in a slot, or null.</summary>
    public KZ_BattleCharacterClass? At(KZ_Side side, int slot) =>
        GetCharObject((int)side, slot)?.Get<KZ_BattleCharacterClass>();

    /// <summary>All combatants of a side, including dead ones, ordered by slot.</summary>
    public IEnumerable<KZ_BattleCharacterClass> All(KZ_Side side)
    {
        for (int slot = 0; slot < Slots; slot++)
        {
            if (At(side, slot) is { } one)
            {
                yield return one;
            }
        }
    }

    /// <summary>The same as <see cref="All"/> with Any, but without allocating memory, because this runs in each step.</summary>
    public bool Anybody(KZ_Side side, Predicate<KZ_BattleCharacterClass> who)
    {
        for (int slot = 0; slot < Slots; slot++)
        {
            if (At(side, slot) is { } one && who(one))
            {
                return true;
            }
        }
        return false;
    }

    public IEnumerable<KZ_BattleCharacterClass> Living(KZ_Side side) => All(side).Where(static one => one.NotDead());

    protected List<KZ_SupportInstance> EffectsOn(KZ_Side side) =>
        side == KZ_Side.PLAYER_SIDE ? playerSuperSkillInstanceList : enemySuperSkillInstanceList;

    protected override void OnCreated()
    {
        base.OnCreated();
        for (int slot = 0; slot < Slots; slot++)
        {
            // Three columns and three rows, which get wider towards the camera so that nobody hides anybody.
            int row = KZ_Define.FindRowBySlot(slot);
            float x = (1.95f + ((2 - KZ_Define.FindColBySlot(slot)) * 2.6f)) * (1.06f - (0.06f * row));
            float z = (1 - row) * 4.2f;
            // The party's furthest row stands a step back. Otherwise the hats in the next row would hide their faces.
            charBasePos[0][slot] = new Vector3(-x, 0, z) + (row == 0 ? new(-0.9f, 0, 0.7f) : default);
            charBasePos[1][slot] = new(x, 0, z);
        }
        CalculateBattleMoveRefDist();
    }

    /// <summary>Characters take less time for shorter ways. This is the distance for which an action's full time applies.</summary>
    protected void CalculateBattleMoveRefDist() =>
        KZ_Define.BATTLE_MOVE_REF_DIST = Vector3.Distance(charBasePos[0][0], charBasePos[1][0]);
}
