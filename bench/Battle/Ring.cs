using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>Two who strike each other, and nothing else.</summary>
internal sealed class Ring : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("ring").FullName;
    private readonly Game game;

    public Ring()
    {
        game = new(new(Folders.Below(folder)));
        new Node("GlobalData", game.World.SceneRoot).Add<KZ_GlobalData>();
        _ = (KZ_CharacterTable.Instance, KZ_LevelTable.Instance, KZ_SyncRateTable.Instance, KZ_QuestPrediction.Instance);
        for (int i = 0; i < 5; i++)
        {
            game.Step(0.02f);
        }
        KZ_CharacterTable.Instance.SetCharacterDefine(1, new() { ID = 1, element1 = KZ_Element.ELE_FIRE });
        KZ_CharacterTable.Instance.SetCharacterDefine(2, new() { ID = 2, element1 = KZ_Element.ELE_WOOD });
        var level = new KZ_LevelDefine();
        level.stat[1] = new() { HP = 3000, ATK = 1000, DEF = 400 };
        KZ_LevelTable.Instance.levelTable[1] = level;
        BattleField field = new Node("Field", game.World.SceneRoot).Add<BattleField>();
        Attacker = field.NewPlayerCharacter(4, new() { ID = 1, level = 1, skillLevel = 1 }, 1)!;
        Target = field.NewEnemyCharacter(4, null, new() { ID = 2, hp = int.MaxValue, def = 400, overKill = 1000 })!;
        Attacker.curAction = new() { actionArea = KZ_ActionArea.SINGLE, actionID = 1 };
        Attacker.targetSlotID = 4;
    }

    public KZ_BattleCharacterClass Attacker { get; }

    public KZ_BattleCharacterClass Target { get; }

    /// <summary>Works out one blow and lets it land.</summary>
    public void Strike()
    {
        Attacker.CalculateAllTargetTotalDamage();
        ref readonly ActionDamageInfo blow = ref Attacker.curActionDamageInfo[4];
        Target.Damage(Attacker, blow.totalDamage, blow.isCritical, blow.isKiller, blow.isDestroyBarrier, default);
        Target.HP = Target.newHP = Target.MaxHP;
    }

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
