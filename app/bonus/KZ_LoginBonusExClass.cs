namespace Lanterns.App;

/// <summary>The presents of an event, below its picture.</summary>
public sealed class KZ_LoginBonusExClass : StampSheet<KZ_LoginBonusExClass>, IWindow
{
    public static string Layout => "LoginBonusExLayer";

    protected override KZ_LoginGift Gifts => KZ_GlobalData.Instance.eventLoginGift;

    protected override ref int Seen => ref KZ_GlobalData.Instance.eventLoginCount;

    protected override int Reached => KZ_GlobalData.Instance.eventLoginCountNew;
}
