namespace Lanterns.Logic;

/// <content>Friends and those who help in quests, mail and presents.</content>
public sealed partial class KZ_GlobalData
{
    public List<KZ_FriendData> friendData = [];
    public int favFriendLimit = 2;
    public List<int> favFriendIdList = [];

    /// <summary>Who may help in the next quest.</summary>
    public KZ_AssistData[] assistData =
        Enumerable.Range(0, KZ_Define.MAX_ASSIST_LIST).Select(static _ => new KZ_AssistData()).ToArray();

    /// <summary>Who was chosen, and which of their two leaders.</summary>
    public KZ_AssistData? curAssist;
    public int assistLeaderSelect;

    /// <summary>Whom the chosen helper sends along.</summary>
    public KZ_CharData? AssistCharacter => assistLeaderSelect != 0 ? curAssist?.leaderChar2 : curAssist?.data.leaderChar;

    public List<KZ_Mail> mailList = [];
    public List<KZ_Gift> giftList = [];
    public int giftCount;
    public int newMailCount;

    /// <summary>Letters that the player hasn't seen yet.</summary>
    public int unreadMail;

    /// <summary>How many ask for friendship.</summary>
    public int friendRequest;

    /// <summary>Gained while the player was away; the home screen shows it once.</summary>
    public int friendPointAdd;

    /// <summary>The code with which another device takes the account over.</summary>
    public string bindingCode = "";
    public long bindingTime;
    public long bindingExpiryTime;

    /// <summary>Whoever was chosen of them stays who they are.</summary>
    public void ResetAllAssist() => assistData = [.. assistData.Select(static _ => new KZ_AssistData())];

    public bool CheckFriend(int friendUID) => friendData.Exists(friend => friend.UID == friendUID);

    public bool DeleteFriend(int friendUID) => RemoveFirst(friendData, friend => friend.UID == friendUID);

    public bool DeleteMail(int mailUID) => RemoveFirst(mailList, mail => mail.mailUID == mailUID);

    public bool DeleteGift(int giftUID)
    {
        bool found = RemoveFirst(giftList, gift => gift.giftUID == giftUID);
        giftCount = giftList.Count;
        return found;
    }

    public KZ_FriendData ParseFriendDataJSONObject(Json json, KZ_FriendData player) => player.ParseJSONObject(json);

    public KZ_AssistData ParseAssistDataJSONObject(Json json, KZ_AssistData assist) => assist.ParseJSONObject(json);

    public KZ_Mail ParseMailJSONObject(Json json, KZ_Mail mail) => mail.ParseJSONObject(json);

    public KZ_Gift ParseGiftJSONObject(Json json, KZ_Gift gift) => gift.ParseJSONObject(json);

    private static bool RemoveFirst<T>(List<T> list, Predicate<T> which)
    {
        int index = list.FindIndex(which);
        if (index >= 0)
        {
            list.RemoveAt(index);
        }
        return index >= 0;
    }

    /// <summary>Forgets mail, presents and the binding code: they belong to another account.</summary>
    private void ForgetPeople()
    {
        mailList.Clear();
        giftList.Clear();
        bindingTime = bindingExpiryTime = giftCount = newMailCount = unreadMail = friendRequest = 0;
        bindingCode = "";
    }

    private void ResetPeople()
    {
        friendData.Clear();
        favFriendLimit = 2;
        favFriendIdList.Clear();
        ResetAllAssist();
        mailList.Clear();
        giftList.Clear();
        friendPointAdd = 0;
    }
}
