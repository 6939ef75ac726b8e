namespace Lanterns.Logic;

/// <summary>Fetches the list of lanterns that are on offer.</summary>
public sealed class KZ_ClientGetGachaList() : KZ_Client("get_gacha_list")
{
    private static readonly JsonFields<KZ_ClientGetGachaList> Fields = new(Shared<KZ_ClientGetGachaList>())
    {
        { "list", static (_, value) => ReadList(value) },
        { "contentTS", static (_, value) => Data.contentTS = (uint)value.Long },
        { "patchTS", static (_, value) => Data.patchTS = (uint)value.Long },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);

    private static void ReadList(Json list)
    {
        KZ_GachaList.Instance.Reset();
        KZ_GachaList.Instance.infoList.AddRange(
            list.Members.Where(static member => member.Value.IsObject).Select(static member => KZ_GachaInfo.Parse(member.Value)));
    }
}
