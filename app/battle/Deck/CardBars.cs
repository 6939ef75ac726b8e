namespace Lanterns.App;

/// <summary>Life and skill points at the foot of a card.</summary>
public sealed class CardBars : Component
{
    public const float SHOW_SP_ADD_EFFECT_TIME = 0.2f, SP_ADD_EFFECT_SCALE_ADD = 0.5f, SP_ICON_ADD_EFFECT_SCALE_ADD = 1;

    private const float PressureScale = 1.2f;

    private static readonly Color
        Cyan = new(0, 1, 1), Pressed = new(1, 0.75f, 0.5f), PureRed = new(1, 0, 0),
        Night = Color.Parse("#1A1038"), Paper = Color.Parse("#FFE4D4");

    [Child("Life")] private readonly LifeBar life = null!;
    [Child("TextHP")] private readonly Text hpText = null!;
    [Child("TextSP")] private readonly Text spText = null!;
    [Child("SPIcon")] private readonly Node spIcon = null!;

    private int sp, maxSP;
    private float popped = SHOW_SP_ADD_EFFECT_TIME;
    private bool pressureState;

    public bool IsFull => maxSP != 0 && sp >= maxSP;

    public void SetHP(int HP, int MaxHP, int barrier)
    {
        life.SetHP(HP, MaxHP, barrier);
        if (barrier > 0)
        {
            life.Arrive();
        }
        bool isDying = HP <= MaxHP * KZ_BattleButtonClass.DYING_HP;
        hpText.Write($"{HP}/{MaxHP}");
        hpText.Color = isDying ? PureRed : Color.White;
        (hpText.Outline, hpText.OutlineColor) = isDying ? (3, Paper) : (4, Night);
        hpText.Node.Scale = new(MaxHP > 9999 ? 0.85f : 1, 1, 1);
    }

    public void SetSP(int SP, int MaxSP)
    {
        popped = SP > sp ? 0 : popped;
        (sp, maxSP) = (SP, MaxSP);
        spText.Write($"{SP}/{MaxSP}");
        ShowColor();
    }

    /// <summary>Marks a character under pressure, who gathers skill points more slowly.</summary>
    public void EnablePressureState(bool val)
    {
        pressureState = val;
        ShowColor();
    }

    /// <summary>Skips the animations.</summary>
    public void Arrive()
    {
        life.Arrive();
        popped = SHOW_SP_ADD_EFFECT_TIME;
    }

    protected override void OnFrame()
    {
        popped = Math.Min(popped + Delta, SHOW_SP_ADD_EFFECT_TIME);
        float more = MathF.Sin(popped * MathF.PI / SHOW_SP_ADD_EFFECT_TIME);
        spIcon.Scale = new(1 + (more * SP_ICON_ADD_EFFECT_SCALE_ADD), 1 + (more * SP_ICON_ADD_EFFECT_SCALE_ADD), 1);
        spText.Node.Scale = new(1, pressureState ? PressureScale : 1 + (more * SP_ADD_EFFECT_SCALE_ADD), 1);
    }

    private void ShowColor() => spText.Color = IsFull ? Cyan : pressureState ? Pressed : Color.White;
}
