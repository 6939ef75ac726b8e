/*
 * Checks that the enemies' turn stays in the speech state until the last speaker is done, and that
 * both attacks still land. Stage is a BattleField whose EnemySpeech only counts speakers and notes
 * the state for 50 frames, so the test can step the arena and afterwards read what happened during
 * the overlap.
 */
using System.Collections;

namespace Lanterns.Tests.Logic;

public class SpeechTests
{
    /// <summary>One enemy speaks after its attack, the next before its own: for a moment both speak.</summary>
    [Fact]
    public void The_turn_waits_until_everybody_has_spoken_and_no_blow_is_lost()
    {
        using var arena = new Arena(
            ("KZ_AllActionDefine", """
                {"501":{"action":[{"charID":501,"actionID":1,"position":2,"hit":[{"frame":20,"ratio":100}]}]},
                 "502":{"action":[{"charID":502,"actionID":1,"position":2,"hit":[{"frame":20,"ratio":100}]}]}}
                """),
            ("KZ_AllEnemyDefine", """
                {"501":{"enemy":[{"level":1,"hp":5000,"atk":600,"action":1}],"action":{"1":{"action":[{"id":1,"speechAfter":{"id":1}}]}}},
                 "502":{"enemy":[{"level":1,"hp":5000,"atk":600,"action":1}],"action":{"1":{"action":[{"id":1,"speechBefore":{"id":2}}]}}}}
                """));
        Stage stage = new Node("Stage", arena.Game.World.SceneRoot).Add<Stage>();
        KZ_BattleCharacterClass one = stage.NewPlayerCharacter(4, new() { ID = 101, level = 50, skillLevel = 1 }, 0)!;
        foreach (int id in new[] { 501, 502 })
        {
            stage.NewEnemyCharacter(id - 501, null, KZ_EnemyTable.Instance.GetEnemyDefine(id, 1)!);
        }
        stage.SwitchBattleSide(KZ_Side.ENEMY_SIDE);
        (stage.battleState, stage.isInit) = (KZ_BattleState.BATTLE_FIGHTING, true);
        arena.Step(6);

        Assert.Equal(2, stage.MostAtOnce);
        Assert.Equal([KZ_BattleState.BATTLE_SPEECH], stage.Seen);
        Assert.Equal((KZ_BattleState.BATTLE_FIGHTING, KZ_Side.PLAYER_SIDE), (stage.battleState, stage.curSide));
        // Both blows count, 200 and 400; losing one would leave 2800 or 2600.
        Assert.Equal(3000 - 200 - 400, one.HP);
    }

    private sealed class Stage : BattleField
    {
        private int speakers;

        public int MostAtOnce { get; private set; }

        public HashSet<KZ_BattleState> Seen { get; } = [];

        protected override IEnumerator EnemySpeech(KZ_BattleCharacterClass battleChar, KZ_BattleSpeech speech)
        {
            // Counts this speaker in before comparing, so two speeches that overlap give 2 and two
            // in a row give 1.
            MostAtOnce = Math.Max(MostAtOnce, ++speakers);
            for (int i = 0; i < 50; i++)
            {
                // Noted on each frame: a return to BATTLE_FIGHTING while somebody still speaks
                // would add a second entry to the set and fail the test.
                Seen.Add(battleState);
                yield return null;
            }
            speakers--;
        }
    }
}
