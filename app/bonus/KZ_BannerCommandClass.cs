namespace Lanterns.App;

/// <summary>Opens what a banner is about, or says that it isn't available now.</summary>
public static class KZ_BannerCommandClass
{
    private const int NotNow = 1303204;

    public static void Cmd(KZ_BannerDefine.BANNER_TYPE type, int value, string valueStr)
    {
        switch (type)
        {
            case KZ_BannerDefine.BANNER_TYPE.NOTICE:
                KZ_NoticeMainClass.CreateUI()?.Show(value);
                break;
            case KZ_BannerDefine.BANNER_TYPE.URL:
                Game.Current.OpenPage($"{valueStr}?id={KZ_GlobalData.Instance.playerData.UID}");
                break;
            case KZ_BannerDefine.BANNER_TYPE.QUEST:
                KZ_MainButtonBarClass.ToQuest(value, false);
                break;
            case KZ_BannerDefine.BANNER_TYPE.GACHA:
                KZ_MainButtonBarClass.ToGacha();
                break;
            case KZ_BannerDefine.BANNER_TYPE.TOFRIEND:
                KZ_MainButtonBarClass.ToFriendFind();
                break;
            case KZ_BannerDefine.BANNER_TYPE.SHOP:
                KZ_MainButtonBarClass.ToShopGoogle();
                break;
            case KZ_BannerDefine.BANNER_TYPE.BUYQUEST:
                KZ_MainButtonBarClass.ToShopQuest(false);
                break;
            case KZ_BannerDefine.BANNER_TYPE.RAIDBOSS when KZ_RaidEventTableClass.Instance.IsRunning:
                KZ_MainButtonBarClass.ToRaidBoss();
                break;
            case KZ_BannerDefine.BANNER_TYPE.POINTEVENT when KZ_PointEventTableClass.Instance.IsRunning:
                KZ_MainButtonBarClass.ToEvent();
                break;
            case KZ_BannerDefine.BANNER_TYPE.RAIDBOSS or KZ_BannerDefine.BANNER_TYPE.POINTEVENT:
                KZ_MessageClass.Show(NotNow);
                break;
        }
    }
}
