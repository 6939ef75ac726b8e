namespace Lanterns.Logic;

/// <summary>Fetches the event quests that are open now.</summary>
public sealed class KZ_ClientGetAllEventInfo() : KZ_Client("get_event_info")
{
    private static readonly JsonFields<KZ_ClientGetAllEventInfo> Fields = new(Shared<KZ_ClientGetAllEventInfo>())
    {
        { "event", static (_, value) => Data.eventList.AddRange(
            value.Objects.Select(static item =>
            {
                var quest = new KZ_QuestInfo();
                quest.ParseJSONObject(item);
                return quest;
            })) },
        { "contentTS", static (_, value) => Data.contentTS = (uint)value.Long },
        { "patchTS", static (_, value) => Data.patchTS = (uint)value.Long },
    };

    public void Execute(int mode) => SendRequest(body => body.Add("mode", mode));

    protected override void ParseReply(Json reply)
    {
        Data.eventList.Clear();
        Data.eventListTime = Game.Current.Clock.Now;
        Fields.Read(reply, this);
        Data.reloadEventList = false;
    }
}
