namespace Lanterns.App;

/// <content>Shorthands for <see cref="To(HomeTarget)"/>, one a screen.</content>
public sealed partial class KZ_MainButtonBarClass
{
    public static void ToHome() => To(HomeTarget.Home);

    public static void ToAssist() => To(HomeTarget.Assist);

    public static void ToBattleParty() => To(HomeTarget.BattleParty);

    public static void ToEvent() => To(HomeTarget.Event);

    public static void ToRaidBoss() => To(HomeTarget.RaidBoss);

    public static void ToUpgrade() => To(HomeTarget.CharUpgrade);

    public static void ToEvolve() => To(HomeTarget.CharEvolve);

    public static void ToSell() => To(HomeTarget.CharSell);

    public static void ToCharOmake() => To(HomeTarget.CharOmake);

    public static void ToCharOmakeStory() => To(HomeTarget.CharOmakeStory);

    public static void ToSmelting() => To(HomeTarget.Smelting);

    public static void ToSmeltingFromShip() => To(HomeTarget.SmeltingFromShip);

    public static void ToWeapon() => To(HomeTarget.Weapon);

    public static void ToWeaponMenu() => To(HomeTarget.WeaponMenu);

    public static void ToWeaponMenuFromShip() => To(HomeTarget.WeaponMenuFromShip);

    /// <summary>Opens the screen without a selected character.</summary>
    public static void ToEquipWeapon()
    {
        Data.CharUIDSelect = 0;
        To(HomeTarget.EquipWeapon);
    }

    public static void ToAlchemy() => To(HomeTarget.Alchemy);

    public static void ToItemEdit() => To(HomeTarget.ItemEdit);

    public static void ToItemEditFromBattle() => To(HomeTarget.ItemEditFromBattle);

    public static void ToItemList() => To(HomeTarget.ItemList);

    public static void ToGiftExchange() => To(HomeTarget.GiftExchange);

    public static void ToItemShop() => To(HomeTarget.ItemShop);

    public static void ToShop() => To(HomeTarget.Shop);

    public static void ToShopGoogle() => To(HomeTarget.ShopGoogle);

    public static void ToVIPStatus() => To(HomeTarget.VIPStatus);

    public static void ToGacha() => To(HomeTarget.Gacha);

    public static void ToFriend() => To(HomeTarget.Friend);

    public static void ToFriendFind() => To(HomeTarget.FriendFind);

    public static void ToFriendRequest() => To(HomeTarget.FriendRequest);

    public static void ToMail() => To(HomeTarget.Mail);

    public static void ToPresent() => To(HomeTarget.Present);

    public static void ToAchievementLocal() => To(HomeTarget.Achievement);

    public void SaveToGoogleClick() => StartTask(PhoneCodes.Create());

    public void ProcUseInheritanceCode() => StartTask(PhoneCodes.Use());

    /// <summary>Shows the player's achievements in the phone's game centre. Without one, its button is hidden.</summary>
    public void AchievementButtonClick()
    {
        HideAllSubBar();
        IGameCentre centre = Game.GameCentre!;
        if (centre.IsSignedIn)
        {
            centre.ShowAchievements();
            return;
        }
        centre.SignIn(isSignedIn =>
        {
            if (isSignedIn)
            {
                KZ_Log.Log("Logged in game center");
                centre.ShowAchievements();
            }
        });
    }

    /// <summary>The notice board opens over the current screen, which stays.</summary>
    public void NoticeButtonClick()
    {
        HideAllSubBar();
        if (KZ_NoticeMainClass.instance == null)
        {
            KZ_NoticeMainClass.CreateUI()?.Show();
        }
    }
}
