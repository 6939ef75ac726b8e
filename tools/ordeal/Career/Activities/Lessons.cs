using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>The first fight and the tutorial after it.</summary>
internal sealed class Lessons(Player player) : Activity(player)
{
    /// <summary>Seconds to read all texts.</summary>
    private const double Reading = 240;

    public override int Order => 1;

    public override bool HasSign => !Data.CheckQuestClear(KZ_Define.TUTORIAL_QUEST_ENTRY);

    public override bool Visit()
    {
        if (!Player.Battles.Play(KZ_QuestInfoTable.Instance.questMap[KZ_Define.TUTORIAL_QUEST_ENTRY]))
        {
            return false;
        }
        Session.Ledger.Spend(Reading);
        for (int lesson = KZ_Define.TUTORIAL_EVOLVE; lesson <= KZ_Define.TUTORIAL_HEART2; lesson++)
        {
            Session.Ask<KZ_ClientSetTutorialFlag>(request => request.Execute(lesson));
            Data.AddClearQuest(lesson);
        }
        return true;
    }
}
