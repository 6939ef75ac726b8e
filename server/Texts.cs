namespace Lanterns.Server;

/// <summary>Messages to players.</summary>
internal static class Texts
{
    public static readonly Text NotOpen =
        new("此功能尚未開放。", "この機能はまだ公開されていません。", "此功能尚未开放。", "This isn't open yet.");

    public static readonly Text Over = new("活動已經結束。", "このイベントは終わりました。", "活动已经结束。", "This event is over.");

    /// <summary>Sent together with "unknownPlayer", which makes clients offer to start again.</summary>
    public static readonly Text Unknown = new(
        "找不到你的帳號。", "アカウントが見つかりません。", "找不到你的账号。", "Your account wasn't found.");

    /// <summary>The same for a device from which the account was moved to another one.</summary>
    public static readonly Text Moved = new(
        "你的船已經轉移到別的裝置了。", "あなたの船は、別の端末へ移りました。", "你的船已经转移到别的设备了。", "Your ship has moved to another device.");

    public static readonly Text Damaged = new(
        "伺服器的紀錄損壞，已改用先前的備份。請重新登入。",
        "サーバーの記録が壊れていたため、以前の控えに戻しました。もう一度ログインしてください。",
        "服务器的记录损坏，已改用先前的备份。请重新登录。",
        "The server's records were damaged, so it went back to an earlier copy. Please log in again.");

    public static readonly Text Failed = new(
        "伺服器發生錯誤，請重新登入。", "サーバーでエラーが起きました。もう一度ログインしてください。",
        "服务器发生错误，请重新登录。", "Something went wrong at the server. Please log in again.");

    public static readonly Text BadName = new(
        "這個名字不能使用。", "この名前は使えません。", "这个名字不能使用。", "This name can't be used.");

    public static readonly Text TooFewStones =
        new("魔法石不足。", "魔法石が足りません。", "魔法石不足。", "You don't have enough magic stones.");

    public static readonly Text TooLittleMoney =
        new("金幣不足。", "コインが足りません。", "金币不足。", "You don't have enough coins.");

    public static readonly Text PurseFull =
        new("錢包裝不下這麼多金幣。", "お財布がいっぱいで、受け取れません。", "钱包装不下这么多金币。", "Your purse can't hold that many coins.");

    public static readonly Text TooFewPoints =
        new("交換點數不足。", "交換ポイントが足りません。", "兑换点数不足。", "You don't have enough exchange points.");

    public static readonly Text TooFewFriendPoints =
        new("好友點數不足。", "友情ポイントが足りません。", "好友点数不足。", "You don't have enough friend points.");

    public static readonly Text NoTicket =
        new("沒有可用的票券。", "チケットがありません。", "没有可用的票券。", "You have no ticket left.");

    public static readonly Text NotYours = new(
        "資料已更新，請重新登入。", "データが更新されました。もう一度ログインしてください。",
        "数据已更新，请重新登录。", "Something has changed meanwhile. Please log in again.");

    public static readonly Text Done = new("這件事已經完成了。", "それはもう済んでいます。", "这件事已经完成了。", "That's done already.");

    public static readonly Text StillNeeded = new(
        "已鎖定、上岸中或在隊伍裡的角色不能離船。", "ロック中、上陸中、編成中のキャラクターとは、お別れできません。",
        "已锁定、上岸中或在队伍里的角色不能离船。", "Nobody can go who is locked, ashore or in a party.");

    public static readonly Text StaminaFull =
        new("體力已滿。", "スタミナは満タンです。", "体力已满。", "Your stamina is full.");

    public static readonly Text EnergyFull =
        new("能量已滿。", "エネルギーは満タンです。", "能量已满。", "Your energy is full.");

    public static readonly Text TooLittleStamina =
        new("體力不足。", "スタミナが足りません。", "体力不足。", "You don't have enough stamina.");

    public static readonly Text TooLittleEnergy =
        new("能量不足。", "エネルギーが足りません。", "能量不足。", "You don't have enough energy.");

    public static readonly Text PartyNotAllowed = new(
        "這個隊伍無法出擊。", "この隊では出撃できません。", "这个队伍无法出击。", "This party can't enter the quest.");

    public static readonly Text CantGrow =
        new("已達上限。", "これ以上は増やせません。", "已达上限。", "It can't be extended any further.");

    public static readonly Text TooFewItems =
        new("道具數量不足。", "アイテムが足りません。", "道具数量不足。", "You don't have that many items.");

    public static readonly Text BoxFull = new(
        "船上沒有空鋪位了。", "寝台がいっぱいです。", "船上没有空铺位了。", "There are no free bunks on board.");

    public static readonly Text BagFull =
        new("道具袋已滿。", "道具袋がいっぱいです。", "道具袋已满。", "Your item bag is full.");

    public static readonly Text GiftGone = new(
        "禮物已領取或已過期。", "このプレゼントは受け取れません。", "礼物已领取或已过期。",
        "This present has been taken or has expired.");

    public static readonly Text BadCode =
        new("代碼無效。", "コードが正しくありません。", "代码无效。", "This code isn't valid.");

    public static readonly Text DailyGift =
        new("簽到第{0}天", "スタンプ{0}日目", "签到第{0}天", "Stamps: day {0}");

    public static readonly Text MaidenVoyage =
        new("初航七夜：第{0}夜", "はじめての航海 {0}日目", "初航七夜：第{0}夜", "Maiden voyage: day {0}");

    public static readonly Text WelcomeBackGift =
        new("歡迎回來的禮物", "おかえりなさいのプレゼント", "欢迎回来的礼物", "Welcome-back present");

    public static readonly Text WelcomeBackGiftThanks = new(
        "我們一直為你留著一盞燈。", "あなたの灯りをともして待っていました。", "我们一直为你留着一盏灯。",
        "We kept a lantern lit for you.");
}
