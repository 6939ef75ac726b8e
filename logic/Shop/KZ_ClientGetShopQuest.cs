namespace Lanterns.Logic;

/// <summary>Fetches what the quest shop offers.</summary>
public sealed class KZ_ClientGetShopQuest() : KZ_Client("get_shop_quest_2")
{
    private static readonly JsonFields<KZ_ClientGetShopQuest> Fields = new(Shared<KZ_ClientGetShopQuest>())
    {
        { "groupList", static (client, value) => client.QuestList = [.. value.Objects.Select(KZ_ShopQuestInfo.Parse)] },
    };

    public List<KZ_ShopQuestInfo> QuestList = [];

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
