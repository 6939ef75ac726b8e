using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>
/// Ship against ship in the rain: three lanterns are thrown in a row, the enemy throws back, and both ships smoke.
/// </summary>
internal sealed class ShipFightStage : FightStage
{
    private const float Frame = 0.04f;

    private const int Enemy = 10, Rain = 2;

    public ShipFightStage()
    {
        IGameTable[] tables =
            [KZ_AirShipDefine.Instance, KZ_AirShipDeviceTable.Instance, KZ_AirShipSkillTable.Instance, KZ_AirShipEnemyTable.Instance];
        Array.ForEach(tables, static table => table.LoadData());
        while (!Array.TrueForAll(tables, static table => table.loaded))
        {
            Step();
        }
        KZ_GlobalData player = KZ_GlobalData.Instance;
        int[] crew = [7, 3, 11, 22, 4, 12, 8, 28];
        foreach ((int post, int character) in crew.Index())
        {
            player.charData.Add(new() { ID = character, UID = character, level = 40, skillLevel = 1 });
            player.airshipData.party[post + 1] = [character];
        }
        Game.Layouts.Make("Shared/UICamera", Game.World.SceneRoot);
    }

    /// <summary>A new fight, up to the frame before the first of three shots leaves.</summary>
    public override void Begin()
    {
        KZ_AirshipBattleClass.DestroyUI();
        KZ_AirshipBattleClass battle = KZ_AirshipBattleClass.CreateUI()!;
        KZ_GlobalData.Instance.airshipData.AirshipHP = 2000;
        battle.Show(Enemy, null, Rain);
        while (!battle.isStart)
        {
            Step();
        }
        foreach (KZ_AirshipSkillStat skill in battle.Fight.Airship.SkillStatList.Values)
        {
            skill.cooldown = 0;
        }
        battle.Skill1ButtonClick();
        while (battle.Fight.IsPaused)
        {
            Step();
        }
    }

    private void Step() => Game.Step(Frame);
}
