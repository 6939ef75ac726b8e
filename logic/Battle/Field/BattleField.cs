namespace Lanterns.Logic;

/// <summary>
/// The place of a battle as far as rules go: who stands where, whose turn it is, what lies on the ground, when a wave is won.
/// It shows nothing. The battle scene derives from it and adds pictures, sounds and the player's fingers; a
/// <see cref="Fight"/> adds a player who needs none of these.
/// </summary>
public partial class BattleField : KZ_BattleMainBaseClass
{
    public const int Slots = KZ_BattleDefine.MAX_BATTLE_SLOT;

    /// <summary>How far from their places those wait who come running, in metres.</summary>
    public const float Outside = 18;

    /// <summary>From how far away those come whom an enemy calls: from where nobody sees them.</summary>
    protected virtual float WayIn => Outside;

    /// <summary>Where enemies without a place go, and whom the party strikes when the player chose nobody.</summary>
    public static readonly IReadOnlyList<int> enemySpawnSlot = [4, 2, 0, 8, 6, 3, 7, 1, 5];

    /// <summary>Everybody's home: side, then slot.</summary>
    public Vector3[][] charBasePos { get; } = [new Vector3[Slots], new Vector3[Slots]];

    protected static KZ_GlobalData Player => KZ_GlobalData.instance!;

    protected static KZ_QuestPrediction Quest => KZ_QuestPrediction.Instance;

    protected static RandomSource Random => Game.Current.Random;

    public override Node? GetCharObject(int side, int slot) =>
        (uint)slot < Slots && side is 0 or 1 ? charObject[side][slot] : null;

    public override Vector3 GetCharBasePos(int side, int slot) => (uint)slot < Slots ? charBasePos[side][slot] : Vector3.Zero;

    /// <summary>The combatant in a slot; null where nobody stands.</summary>
    public KZ_BattleCharacterClass? At(KZ_Side side, int slot) =>
        GetCharObject((int)side, slot)?.Get<KZ_BattleCharacterClass>();

    /// <summary>All of a side, dead ones too, by slot.</summary>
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

    /// <summary>The same as a question to <see cref="All"/>. It is asked in each step, so it leaves nothing behind in memory.</summary>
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
            // Three columns and three rows that open towards the eye, so that nobody stands before anybody.
            int row = KZ_Define.FindRowBySlot(slot);
            float x = (1.95f + ((2 - KZ_Define.FindColBySlot(slot)) * 2.6f)) * (1.06f - (0.06f * row));
            float z = (1 - row) * 4.2f;
            // People wear hats: the furthest of them stand a step back, or the next row would hide their faces.
            charBasePos[0][slot] = new Vector3(-x, 0, z) + (row == 0 ? new(-0.9f, 0, 0.7f) : default);
            charBasePos[1][slot] = new(x, 0, z);
        }
        CalculateBattleMoveRefDist();
    }

    /// <summary>Half-way across takes half the time.</summary>
    protected void CalculateBattleMoveRefDist() =>
        KZ_Define.BATTLE_MOVE_REF_DIST = Vector3.Distance(charBasePos[0][0], charBasePos[1][0]);
}
