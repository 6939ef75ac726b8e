namespace Lanterns.App;

/// <summary>
/// The bar that rises from behind the lower bar while the player chooses several characters. It shows how many are chosen, what
/// the player gets for them, and a button to go on. The box with the crew's size rises with it, if the layout has one.
/// </summary>
public sealed class KZ_CharSelectConfirm : Component
{
    /// <summary>How far the box is above the bar, and its lowest position.</summary>
    private const float BoxAbove = 328, BoxLowest = 284;

    private const float SecondsAnElement = 0.6f;

    [Child("Confirm")] private readonly UIFadeInOut ConfirmFadeInOut = null!;
    [Child("Confirm/Count")] private readonly Text TextMeshSelect = null!;
    [Child("Confirm/Most")] private readonly Text most = null!;
    [Child("Confirm/OkButton")] private readonly Node OkButton = null!;
    [Child("Confirm/Exp")] private readonly Node ExpLayer = null!;
    [Child("Confirm/Exp/Exp")] private readonly RunningNumber TextMeshExp = null!;
    [Child("Confirm/Sell")] private readonly Node SellLayer = null!;
    [Child("Confirm/Sell/Coins")] private readonly Node coins = null!;
    [Child("Confirm/Sell/Coins/Money")] private readonly RunningNumber TextMeshMoney = null!;
    [Child("Confirm/Sell/Exchange/ExchangePoint")] private readonly RunningNumber TextMeshExchangePoint = null!;
    [Child("Confirm/Sell/Exchange")] private readonly Node exchange = null!;
    [Child("RateUpInfo")] private readonly Node rateUpInfoLayer = null!;
    [Child("RateUpInfo/ElementIcon_L")] private readonly Sprite rateUpElementIconLeft = null!;
    [Child("RateUpInfo/ElementIcon_R")] private readonly Sprite rateUpElementIconRight = null!;
    [Child("CountBox", Optional = true)] private readonly Node? countBox = null;

    private Action? ReturnCallBack;
    private float hidePosY = -70, showPosY = 170;
    private int Count;
    private bool isElemIconAnimating;
    private int elemIconAnimIdx;
    private float elemIconTimeShown;

    /// <summary>Sets the heights at which the bar is hidden and visible.</summary>
    public void SetPosition(float hidePositionY, float showPositionY) => (hidePosY, showPosY) = (hidePositionY, showPositionY);

    /// <param name="CallBack">runs when the player goes on, with at least one character chosen</param>
    public void Show(Action CallBack) => Rise(CallBack, false);

    /// <summary>Shows it with the price of the chosen characters.</summary>
    public void ShowSell(Action CallBack) => Rise(CallBack, true);

    public void Hide()
    {
        if (ConfirmFadeInOut.Node.Active)
        {
            ConfirmFadeInOut.MoveEffectV(showPosY, hidePosY, UIFadeInOut.DefSpeed, false);
        }
    }

    /// <summary>Hides it without an animation.</summary>
    public void HideImmid() => (ConfirmFadeInOut.Node.Active, ConfirmFadeInOut.Node.Y) = (false, hidePosY);

    public void SetSelect(int select, int max)
    {
        Count = select;
        TextMeshSelect.Write($"{select}");
        most.Write($"/ {max}");
        most.Node.X = TextMeshSelect.Node.X + TextMeshSelect.Extent.X + 12;
    }

    public void SetExp(int exp)
    {
        ExpLayer.Active = true;
        TextMeshExp.RunTo(exp);
    }

    public void SetMoney(int Money) => TextMeshMoney.RunTo(Money);

    public void SetExchangePoint(int Point) => TextMeshExchangePoint.RunTo(Point);

    /// <summary>Shows the element whose characters have better luck at feeding now, if there is one.</summary>
    public void ShowUpgradeRateUpInfo()
    {
        KZ_GlobalData data = KZ_GlobalData.Instance;
        HideRateUpInfo();
        if (data.charUpgradeBonus == KZ_GlobalData.CharUpgradeBonusState.ALL_CHAR)
        {
            ShowRateUpInfoForAll();
        }
        else if (data.charUpgradeBonus == KZ_GlobalData.CharUpgradeBonusState.SINGLE_ELEMENT)
        {
            ShowRateUpInfoForSingleElement(data.rateUpElement);
        }
    }

    /// <summary>Shows all elements, one after another.</summary>
    public void ShowRateUpInfoForAll()
    {
        (isElemIconAnimating, elemIconAnimIdx, elemIconTimeShown) = (true, 0, 0);
        ShowElement(0);
    }

    public void ShowRateUpInfoForSingleElement(int rateUpElement)
    {
        isElemIconAnimating = false;
        ShowElement(rateUpElement);
    }

    public void HideRateUpInfo() => isElemIconAnimating = rateUpInfoLayer.Active = false;

    public void ButtonClick()
    {
        if (Count != 0)
        {
            ReturnCallBack?.Invoke();
        }
    }

    protected override void OnCreated()
    {
        exchange.Active = KZ_GlobalData.Instance.giftExchangeEnabled;
        coins.Y = exchange.Active ? coins.Y : TextMeshExp.Node.Y;
        HideRateUpInfo();
        HideImmid();
    }

    protected override void OnFrame()
    {
        countBox?.Y = Math.Max(BoxLowest, ConfirmFadeInOut.Node.Y + BoxAbove);
        if (isElemIconAnimating && (elemIconTimeShown += Delta) >= SecondsAnElement)
        {
            elemIconTimeShown = 0;
            elemIconAnimIdx = elemIconAnimIdx % (KZ_Define.ElementSpriteName.Count - 1) + 1;
            ShowElement(elemIconAnimIdx);
        }
    }

    private void Rise(Action callback, bool sells)
    {
        ReturnCallBack = callback;
        ConfirmFadeInOut.Node.Active = true;
        ConfirmFadeInOut.MoveEffectV(hidePosY, showPosY, UIFadeInOut.DefSpeed, false);
        (OkButton.Active, SellLayer.Active, ExpLayer.Active) = (!sells, sells, false);
    }

    private void ShowElement(int element)
    {
        rateUpInfoLayer.Active = true;
        rateUpElementIconLeft.Picture = rateUpElementIconRight.Picture =
            Game.Layouts.PictureOf(KZ_Define.ElementSpriteName[element]);
    }
}
