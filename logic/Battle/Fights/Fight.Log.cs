using System.Globalization;

namespace Lanterns.Logic;

/// <content>The story of the fight, a line an event, with the seconds since it began.</content>
public sealed partial class Fight
{
    private readonly List<string> lines = [];
    private readonly Dictionary<KZ_BattleCharacterClass, ulong> states = [];
    private readonly Dictionary<KZ_BattleCharacterClass, int> lastHP = [];

    /// <summary>Shots need something that flies. Nobody sees it, so one serves for all.</summary>
    private Node? flying;

    public IReadOnlyList<string> Log => lines;

    public override void SwitchBattleSide(KZ_Side side)
    {
        Write(side == KZ_Side.PLAYER_SIDE
            ? $"--- wave {curBattleSectionIndex + 1}, turn {Player.turnCount + 1}: party"
            : "--- enemies");
        base.SwitchBattleSide(side);
    }

    public override void InitEnemyCharacter()
    {
        base.InitEnemyCharacter();
        foreach (KZ_BattleCharacterClass one in All(KZ_Side.ENEMY_SIDE))
        {
            lastHP[one] = one.HP;
            Write($"{Name(one)} appears: {Values(one)}");
        }
    }

    public override void DoAttack(
        Node fromObject, KZ_ActionDefine action, int _skillID, int _terrainStateID, KZ_EnemySpawn? enemySpawn,
        Node targetObject)
    {
        KZ_BattleCharacterClass actor = fromObject.Get<KZ_BattleCharacterClass>()!;
        int skillID = _skillID != 0 ? _skillID : action.actionID == 2 ? actor.action2SkillID : 0;
        Write($"{Name(actor)} -> {Name(targetObject.Get<KZ_BattleCharacterClass>()!)}: action {action.actionID}" +
            (skillID != 0 ? $", skill {skillID}" : "") + (_terrainStateID != 0 ? $", ground {_terrainStateID}" : ""));
        base.DoAttack(fromObject, action, _skillID, _terrainStateID, enemySpawn, targetObject);
    }

    public override void SetTargetHPBar(
        KZ_BattleCharacterClass battleChar, int targetSlot, int lastHP, int HP, int maxHP, int barrier, KZ_Element element,
        int lastOverkill, int curOverkill, int maxOverkill) => WriteHP(battleChar, HP, maxHP, barrier);

    public override void SetAllyHP(int slot, int HP, int MaxHP, int barrier)
    {
        if (At(KZ_Side.PLAYER_SIDE, slot) is { } one)
        {
            WriteHP(one, HP, MaxHP, barrier);
        }
    }

    public override void UpdateBuffIcon(KZ_BattleCharacterClass battleChar)
    {
        ulong before = states.GetValueOrDefault(battleChar), now = battleChar.buffState;
        if (before != now)
        {
            states[battleChar] = now;
            Write($"  {Name(battleChar)}:{States(now & ~before, " +")}{States(before & ~now, " -")}");
        }
    }

    public override Node? SpawnHitText(KZ_HitTextType _type, float x, float y, float z, bool isRandomPos)
    {
        if (_type != KZ_HitTextType.FUSION)
        {
            Write($"  {_type}");
        }
        return null;
    }

    public override Node? SpawnEffect(KZ_Side side, string fileName, int effectID, bool isLoop) => Flying();

    public override Node? SpawnParticle(string fileName, bool isLoop) => Flying();

    private static string States(ulong mask, string sign) => string.Concat(
        KZ_Modifier.buffStateName.Where((_, i) => (mask >> i & 1) != 0).Select(name => sign + name));

    private static string Values(KZ_BattleCharacterClass one) =>
        $"HP {one.HP}, attack {one.Atk}, defence {one.Def}, healing {one.Hel}";

    private static string Name(KZ_BattleCharacterClass one) =>
        $"{(one.selfSide == KZ_Side.PLAYER_SIDE ? "P" : "E")}{one.selfSlotID + 1} {one.charDefine.name}";

    private Node Flying() => flying is { IsDestroyed: false } node ? node : flying = new("Flying", Node);

    private void WriteStart()
    {
        foreach (KZ_BattleCharacterClass one in All(KZ_Side.PLAYER_SIDE))
        {
            lastHP[one] = one.HP;
            Write($"{Name(one)} level {one.level}: {Values(one)}, SP {one.MaxSP}");
        }
    }

    private void WriteHP(KZ_BattleCharacterClass one, int hp, int maxHP, int barrier)
    {
        int change = hp - lastHP.GetValueOrDefault(one, hp);
        lastHP[one] = hp;
        if (change != 0 && isInit)
        {
            Write($"  {Name(one)} {change:+0;-0} = {hp} of {maxHP}{(barrier > 0 ? $", barrier {barrier}" : "")}");
        }
    }

    private void Write(string line) =>
        lines.Add(string.Create(CultureInfo.InvariantCulture, $"{Player.timePass,6:0.00} {line}"));
}
