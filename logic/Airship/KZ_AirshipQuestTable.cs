namespace Lanterns.Logic;

/// <summary>All voyages.</summary>
public sealed class KZ_AirshipQuestTable : MasterTable<KZ_AirshipQuestTable>
{
    public Dictionary<int, KZ_AirShipQuestDefine> dataMap { get; } = [];

    public override string NAME => "KZ_AirshipQuestTable";

    protected override bool IsPacked => true;

    public KZ_AirShipQuestDefine? Find(int id) => dataMap.GetValueOrDefault(id);

    protected override void Clear() => dataMap.Clear();

    protected override void Parse(Json document)
    {
        foreach (KZ_AirShipQuestDefine quest in
            document["airshipQuest"].Members.Select(static member => KZ_AirShipQuestDefine.Parse(member.Value)))
        {
            dataMap.TryAdd(quest.id, quest);
        }
    }
}
