using System.Globalization;

namespace Lanterns.Logic;

/// <summary>
/// The log of a battle, with a line for each event and its time in seconds. Two battles with the same log followed the same
/// rules.
/// </summary>
public sealed class FightLog(BattleField field)
{
    private readonly List<string> lines = [];
    private readonly Dictionary<KZ_BattleCharacterClass, ulong> states = [];
    private readonly Dictionary<KZ_BattleCharacterClass, int> lastHP = [];
    private readonly Dictionary<KZ_BattleCharacterClass, int> lastSP = [];

    public IReadOnlyList<string> Lines => lines;

    public void Write(string line) =>
        lines.Add(string.Create(CultureInfo.InvariantCulture, $"{KZ_GlobalData.instance!.timePass,6:0.00} {line}"));

    internal void WriteTurn(KZ_Side side) => Write(side == KZ_Side.PLAYER_SIDE
        ? $"--- wave {field.curBattleSectionIndex + 1}, turn {KZ_GlobalData.instance!.turnCount + 1}: party"
        : "--- enemies");

    internal void WriteParty()
    {
        foreach (KZ_BattleCharacterClass one in field.All(KZ_Side.PLAYER_SIDE))
        {
            Write($"{Name(one)} level {one.level}: {Values(one)}, SP {one.MaxSP}");
        }
    }

    internal void WriteEnemy(KZ_BattleCharacterClass one)
    {
        lastHP[one] = one.HP;
        Write($"{Name(one)} appears: {Values(one)}");
    }

    /// <summary>Takes everybody's current HP and SP as known, so that only changes are logged.</summary>
    internal void Remember()
    {
        foreach (KZ_BattleCharacterClass one in field.Everybody)
        {
            (lastHP[one], lastSP[one]) = (one.HP, one.SP);
        }
    }

    internal void WriteAction(
        KZ_BattleCharacterClass actor, KZ_ActionDefine action, int skillID, int terrainStateID, KZ_BattleCharacterClass target)
    {
        skillID = skillID != 0 ? skillID : action.actionID == 2 ? actor.action2SkillID : 0;
        Write($"{Name(actor)} -> {Name(target)}: action {action.actionID}" +
            (skillID != 0 ? $", skill {skillID}" : "") + (terrainStateID != 0 ? $", ground {terrainStateID}" : ""));
    }

    internal void WriteSkill(KZ_BattleCharacterClass user) => Write($"{Name(user)} calls on its skill");

    internal void WriteHP(KZ_BattleCharacterClass one, int hp, int maxHP, int barrier)
    {
        int change = hp - lastHP.GetValueOrDefault(one, hp);
        lastHP[one] = hp;
        if (change != 0 && field.isInit)
        {
            Write($"  {Name(one)} {change:+0;-0} = {hp} of {maxHP}{(barrier > 0 ? $", barrier {barrier}" : "")}");
        }
    }

    internal void WriteSP(KZ_BattleCharacterClass one)
    {
        int change = one.SP - lastSP.GetValueOrDefault(one);
        lastSP[one] = one.SP;
        if (change != 0 && field.isInit)
        {
            Write($"  {Name(one)} SP {change:+0;-0} = {one.SP} of {one.MaxSP}");
        }
    }

    internal void WriteStates(KZ_BattleCharacterClass one)
    {
        ulong before = states.GetValueOrDefault(one), now = one.buffState;
        if (before != now)
        {
            states[one] = now;
            Write($"  {Name(one)}:{States(now & ~before, " +")}{States(before & ~now, " -")}");
        }
    }

    private static string States(ulong mask, string sign) => string.Concat(
        KZ_Modifier.buffStateName.Where((_, i) => (mask >> i & 1) != 0).Select(name => sign + name));

    private static string Values(KZ_BattleCharacterClass one) =>
        $"HP {one.HP}, attack {one.Atk}, defence {one.Def}, healing {one.Hel}";

    private static string Name(KZ_BattleCharacterClass one) =>
        $"{(one.selfSide == KZ_Side.PLAYER_SIDE ? "P" : "E")}{one.selfSlotID + 1} {one.charDefine.name}";
}
