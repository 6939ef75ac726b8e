/*
 * Fetches possible helpers into the existing array Data.assistData and sorts it in place. The work
 * is done by the table's assist entry when ParseReply reads the reply: it resets the array, parses
 * the helpers into its objects and calls Arrange. Without the reset, places that the reply doesn't
 * fill would keep former helpers.
 */
namespace Lanterns.Logic;

/// <summary>Fetches who may help in the next quest.</summary>
public sealed class KZ_ClientGetQuestAssist() : KZ_Client("get_quest_assist")
{
    private static readonly JsonFields<KZ_ClientGetQuestAssist> Fields = new(Shared<KZ_ClientGetQuestAssist>())
    {
        { "serverTS", static (_, value) => Data.UpdateServerTime((uint)value.Long, false) },
        { "assist", static (_, value) =>
            {
                Data.ResetAllAssist();
                // Zip ends with the shorter side: helpers beyond the array are ignored, and spare
                // places stay reset.
                foreach ((Json json, KZ_AssistData assist) in value.Objects.Zip(Data.assistData))
                {
                    Data.ParseAssistDataJSONObject(json, assist);
                }
                Arrange(Data.assistData);
            }
        },
    };

    protected override bool NeedsDecoding => true;

    public void Execute() => SendRequest(static body => body.Add("pad", Pad()));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);

    /// <summary>Sorts friends first, then by the element of the leader. Favourites keep the place in which they are met.</summary>
    private static void Arrange(KZ_AssistData[] all)
    {
        for (int place = 0; place < all.Length; place++)
        {
            if (all[place].data.isFavourite)
            {
                continue;
            }
            for (int later = place + 1; later < all.Length; later++)
            {
                // An entry whose leader ID is 0 is never brought forward; it can only be moved
                // back.
                if (all[later].data.leaderChar.ID != 0 && GoesBefore(all[later], all[place]))
                {
                    (all[place], all[later]) = (all[later], all[place]);
                }
            }
        }
    }

    /// <summary>
    /// A friend goes before a stranger whatever the elements. Equal entries give false, so they
    /// aren't swapped.
    /// </summary>
    private static bool GoesBefore(KZ_AssistData one, KZ_AssistData other) =>
        one.friend == other.friend ? ElementOf(one) < ElementOf(other) : one.friend;

    private static KZ_Element ElementOf(KZ_AssistData assist) =>
        KZ_CharacterTable.Instance.GetCharDefine(assist.data.leaderChar.ID).element1;
}
