namespace Lanterns.App;

/// <summary>
/// Where the buttons of home and of its screens can lead. Each <see cref="Feature"/> tells which of them it
/// has; the buttons to all others sleep.
/// </summary>
public enum HomeTarget
{
    Home, Quest, BattleMain, BattleMap, BattleMap2, BattleStage, BattleParty, Assist,
    Event, RaidBoss, ShopQuest, ShopQuestFromQuest,
    PartyEdit, CharUpgrade, CharEvolve, CharList, CharSell, CharTerrainSkill, CharOmake, CharOmakeStory,
    Explore, Smelting, SmeltingFromShip, EquipWeapon, Weapon, WeaponMenu, WeaponMenuFromShip,
    Airship, AirshipMap, AirshipWorldBossAttack,
    Alchemy, ItemEdit, ItemEditFromBattle, ItemList, GiftExchange, ItemShop,
    Shop, ShopGoogle, VIPStatus, Gacha,
    Friend, FriendFind, FriendRequest, Mail, Present,
    Achievement, PlayerInfo, ItemCode, Inheritance, OtherSub, Internet, Volume,
}
