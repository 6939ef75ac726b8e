using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>A folder with the files of a device, and games that start on it.</summary>
internal sealed class Place(string root)
{
    public Folders Folders { get; } = Folders.Below(root);

    public string Root => root;

    public void WriteSettings() => Folders.Shipped.Write("settings.json", $$"""
        {"baseKey":"{{new string('b', 32)}}","baseVector":"{{new string('b', 16)}}",
         "saveKey":"{{new string('s', 32)}}","saveVector":"{{new string('s', 16)}}",
         "apiKey":"{{new string('a', 32)}}","apiVector":"{{new string('a', 16)}}",
         "questKey":"{{new string('q', 32)}}","questVector":"{{new string('q', 16)}}"}
        """);

    public KZ_GlobalData Start() => new Node("GlobalData", new Game(new(Folders)).World.SceneRoot).Add<KZ_GlobalData>();

    /// <summary>An account with something in every list.</summary>
    public static void Fill(KZ_GlobalData data)
    {
        (data.loaded, data.playerData.UID, data.playerData.playerName) = (true, 7, "Ann");
        for (int i = 1; i <= 40; i++)
        {
            data.StoreNewCharacter(new() { UID = i, ID = i, level = i, weaponSlot = [i, 0] });
            data.AddCharGain(i);
            data.AddClearQuest(1000 + i);
            data.UpdateItemCount(100 + i, i);
        }
        data.SetDefaultParty();
        data.friendData.Add(new() { UID = 9, playerName = "Bo" });
        data.giftList.Add(new() { giftUID = 3, money = 100 });
        data.curAssist = new() { data = { UID = 9 } };
        data.AddPurchaseIAPLog(1, "{}");
        data.shopBuyCount["pack"] = 1;
        data.LockChar(1);
    }
}
