namespace Lanterns.App;

/// <content>What the card shows, readable from far away: who is ready, who is hurt, who has acted.</content>
public sealed partial class KZ_BattleButtonClass
{
    private const float MAX_SHAKE_TIME = 0.3f, SHAKE = 35;

    private const float Wide = 340, FootHigh = 74, Border = 11;

    private static readonly IReadOnlyList<string> Elements = ["plain", "fire", "water", "wood", "light", "dark"];

    private static readonly Color
        Green = Color.Parse("#82F269"), Yellow = Color.Parse("#FFE329"), Orange = Color.Parse("#FF9629"),
        Red = Color.Parse("#E42C18"), Cyan = new(0, 1, 1), PureRed = new(1, 0, 0);

    [Child("Window/CharFace")] private readonly TextureQuad face = null!;
    [Child("Frame")] private readonly Sprite frame = null!;
    [Child("Rim")] private readonly Sprite rim = null!;
    [Child("Ready")] private readonly Sprite ready = null!;
    [Child("ReadyFrame")] private readonly Sprite readyFrame = null!;
    [Child("Window")] private readonly Mask window = null!;
    [Child("Window/Foot")] private readonly Node foot = null!;
    [Child("Window/Dying")] private readonly Node dying = null!;
    [Child("Bars")] private readonly Node bars = null!;
    [Child("Signs")] private readonly Node signs = null!;
    [Child("Bars/HP color")] private readonly Sprite hpBar = null!;
    [Child("Bars/HP color barrier")] private readonly Sprite barrierBar = null!;
    [Child("Bars/TextHP")] private readonly Text hpText = null!;
    [Child("Bars/TextSP")] private readonly Text spText = null!;
    [Child("Signs/Leader")] private readonly Node leaderIcon = null!;
    [Child("Signs/Chevron")] private readonly Node chevron = null!;
    [Child("Signs/Arrow")] private readonly Sprite elementArrow = null!;
    [Child("Signs/ItemArrow")] private readonly Node itemArrow = null!;
    [Child("Charge")] private readonly Node chargeIcon = null!;
    [Child("NoSkill")] private readonly Node noSkillIcon = null!;
    [Child("Dead")] private readonly Sprite deadIcon = null!;

    private float lastRatio = 1, nextRatio = 1, hpTime = HP_UPDATE_TOTAL_TIME, shakeSeconds;

    /// <summary>Where it lies on the deck.</summary>
    public Vector2 Home { get; set; }

    public void UpdateHPSP()
    {
        SetHP(battleChar.HP, battleChar.MaxHP, battleChar.barrier);
        SetSP(battleChar.SP, battleChar.MaxSP);
    }

    public void SetHP(int HP, int MaxHP, int barrier)
    {
        float ratio = MaxHP < 1 ? 0 : (float)HP / MaxHP;
        (lastRatio, nextRatio, hpTime) = (nextRatio, ratio, 0);
        hpText.Write($"{HP}/{MaxHP}");
        hpText.Color = ratio > DYING_HP ? Color.White : PureRed;
        hpText.Node.Scale = new(MaxHP > 9999 ? 0.85f : 1, 1, 1);
        bool isDead = HP < 1;
        dying.Active = !isDead && ratio <= DYING_HP;
        deadIcon.Node.Active = isDead;
        if (isDead)
        {
            deadIcon.Picture = Game.Layouts.PictureOf(battleChar.charDefine.downType != 0 ? "knocked-down" : "fallen");
            ShowChargeIcon(false);
            SetElementArrow(1);
        }
        ShowReady();
    }

    public void SetSP(int SP, int MaxSP)
    {
        spText.Write($"{SP}/{MaxSP}");
        spText.Color = MaxSP != 0 && SP >= MaxSP ? Cyan : Color.White;
        ShowReady();
    }

    public void EnablePressureState(bool val) => spText.Node.Scale = new(1, val ? 1.2f : 1, 1);

    /// <param name="power">what its blows are worth against the enemy whom the player has chosen</param>
    public void SetElementArrow(float power)
    {
        elementArrow.Node.Active = power != 1;
        elementArrow.Picture = Game.Layouts.PictureOf(power > 1 ? "stronger" : "weaker");
    }

    public void SetItemArrow(bool val) => itemArrow.Active = val;

    public void SetLeaderIcon(bool isLeader) => leaderIcon.Active = isLeader;

    public void ShowChargeIcon(bool val) => chargeIcon.Active = val;

    /// <summary>It was struck.</summary>
    public void Shake() => shakeSeconds = MAX_SHAKE_TIME;

    /// <summary>What belongs to its upper or lower edge goes along with it.</summary>
    public void Fit(float high)
    {
        frame.Size = rim.Size = touch.Size = new(Wide, high);
        readyFrame.Size = new(Wide + 8, high + 8);
        ready.Size = new(Wide * 1.5f, high * 1.6f);
        window.Box = new(Border - (Wide / 2), Border - (high / 2), (Wide / 2) - Border, (high / 2) - Border);
        foot.Y = Border + (FootHigh / 2) - (high / 2);
        dying.Y = 70 - (high / 2);
        bars.Y = -high / 2;
        signs.Y = high / 2;
        // The face lies in the right part of its strip.
        float size = Math.Max((high - (2 * Border) - FootHigh) / 117, 1.22f);
        face.Size = new Vector2(512, 128) * size;
        face.Node.Position = new(2 - (91 * size), (FootHigh / 2) - (high > 220 ? 0 : 6), 0);
    }

    protected override void OnFrame()
    {
        hpTime = Math.Min(hpTime + Delta, HP_UPDATE_TOTAL_TIME);
        float ratio = float.Lerp(lastRatio, nextRatio, hpTime / HP_UPDATE_TOTAL_TIME), whole = ratio;
        int barrier = battleChar?.barrier ?? 0;
        if (barrier > 0 && Math.Max(battleChar!.HP + barrier, battleChar.MaxHP) is > 0 and int total)
        {
            (whole, ratio) = ((float)battleChar.HP / battleChar.MaxHP, (float)battleChar.HP / total);
            barrierBar.Size = barrierBar.Size with { X = HP_BAR_SIZE * barrier / total };
            barrierBar.Node.X = hpBar.Node.X + (HP_BAR_SIZE * ratio) + BARRIER_BAR_X_OFFSET;
        }
        barrierBar.Node.Active = barrier > 0;
        hpBar.Size = hpBar.Size with { X = HP_BAR_SIZE * ratio };
        hpBar.Enabled = ratio > 0;
        hpBar.Color = whole >= 1 ? Green : whole > 0.6f ? Yellow : whole > DYING_HP ? Orange : Red;
        shakeSeconds -= Delta;
        RandomSource random = Game.RandomForShow;
        Vector2 shaken = shakeSeconds > 0 ? new(random.Between(-SHAKE, SHAKE), random.Between(-SHAKE, SHAKE)) : default;
        Node.Position = new(Home + shaken, 0);
        chevron.Y = 2 + (5 * MathF.Sin((float)Game.Clock.Time * 7));
    }

    private void Dress()
    {
        string element = Elements[(int)battleChar.element1];
        frame.Picture = Game.Layouts.PictureOf("cell-" + element);
        rim.Picture = Game.Layouts.PictureOf("rim-" + element);
        var loader = Node.GetOrAdd<KZ_AssetsBundleLoaderClass>();
        loader.CharCutInFace(battleChar.charID);
        face.Texture = loader.texture;
        loader.Reset();
    }

    /// <summary>Gold belongs only to who can use a skill now.</summary>
    private void ShowReady()
    {
        bool isReady = battleChar != null && actionEnabled && CanUseSkill() && battleChar.NotDead();
        ready.Node.Active = readyFrame.Node.Active = chevron.Active = isReady;
    }
}
