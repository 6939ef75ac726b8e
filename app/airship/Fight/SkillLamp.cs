namespace Lanterns.App;

/// <summary>The button of a ship's skill: a lantern that fills with light until the skill is ready.</summary>
public sealed class SkillLamp : Component
{
    private const float PressSeconds = 0.3f;

    private static readonly IReadOnlyList<string> Names = ["plain", "fire", "water", "wood", "light", "dark"];

    private static readonly Color Dim = Color.Parse("#B8ACD0");

    /// <summary>The colours of the light, by element.</summary>
    private static readonly IReadOnlyList<Color> Lights =
    [
        Color.Parse("#FFB84A"), Color.Parse("#FF8A4A"), Color.Parse("#6AC4FF"), Color.Parse("#A8E86A"), Color.Parse("#FFE06A"),
        Color.Parse("#C08AFF"),
    ];

    [Child("Halo")] private readonly Sprite halo = null!;
    [Child("Button/ButtonGraphic")] private readonly Node ButtonGraphic = null!;
    [Child("Button/ButtonGraphic/Glass")] private readonly TextureQuad glass = null!;
    [Child("Button/ButtonGraphic/Window/Icon")] private readonly JX_SlotIconClass SkillIcon = null!;
    [Child("Button/ButtonGraphic/Lamp")] private readonly TextureQuad lamp = null!;
    [Child("Button/ButtonGraphic/Circle")] private readonly CircleBarClass CoolDownCircle = null!;
    [Child("Button/ButtonGraphic/Circle/Gathered")] private readonly Sprite gathered = null!;
    [Child("Button/ButtonGraphic/Counter")] private readonly Node counter = null!;
    [Child("Button/ButtonGraphic/Counter/CoolDownText")] private readonly Text CoolDownText = null!;
    [Child("Button/ButtonGraphic/ButtonEffect")] private readonly Node ButtonEffect = null!;
    [Child("Button/ButtonGraphic/Stop")] private readonly Node stop = null!;
    [Child("Button/ButtonGraphic/NotYet")] private readonly Node notYet = null!;
    [Child("Button/ButtonGraphic")] private readonly Sway sway = null!;

    private int element;
    private Texture? dark, lit, darkGlass, litGlass;
    private bool? isLit;
    private float pressed = 1;

    public Color Light => Lights[element];

    /// <summary>Called when the skill becomes ready.</summary>
    public Action? Filled { get; set; }

    /// <param name="face">the character whose skill it is, which also gives it their element's colour; 0 for the ship's own</param>
    public void Show(KZ_AirShipSkillDefine skill, int face)
    {
        element = skill.element == 0 && face > 0 ? (int)KZ_CharacterTable.Instance.GetCharDefine(face).element1 : skill.element;
        isLit = null;
        string name = Names[element];
        (dark, lit) = (Piece("Lamp-" + name), Piece($"Lamp-{name}Lit"));
        (darkGlass, litGlass) = (Piece("Glass-" + name), Piece($"Glass-{name}Lit"));
        face = skill.charIcon > 0 ? skill.charIcon : face;
        SkillIcon.Node.Scale = face > 0 ? new(158f / 116) : Vector3.One;
        if (face > 0)
        {
            SkillIcon.SetIcon(face);
        }
        else
        {
            SkillIcon.SetItemIcon(skill.icon);
        }
    }

    /// <param name="rate">how far it is charged</param>
    /// <param name="stops">it could interrupt the enemy's charge</param>
    public void SetRate(float rate, bool stops)
    {
        bool isReady = rate >= 1;
        if (isReady != isLit)
        {
            (lamp.Texture, glass.Texture) = isReady ? (lit, litGlass) : (dark, darkGlass);
            gathered.Color = isReady ? Color.Parse("#FFF0A0") : Light;
            halo.Color = Light with { A = halo.Color.A };
            halo.Node.Active = ButtonEffect.Active = isReady;
            counter.Active = !isReady;
            SkillIcon.SetColor(isReady ? Color.White : Dim);
            if (isReady && isLit == false)
            {
                Filled?.Invoke();
            }
            else if (isLit == true)
            {
                // The skill has been used: the lantern is dark, and swings.
                sway.Push(Swing.Struck, Vector2.Zero, 5);
            }
            isLit = isReady;
        }
        CoolDownCircle.SetPos(Math.Clamp(rate, 0, 1));
        if (!isReady)
        {
            CoolDownText.Write($"{(int)(rate * 100)}%");
        }
        // If the skill was just used, this shows that it could have interrupted the enemy.
        (stop.Active, notYet.Active) = (isReady && stops, !isReady && stops);
    }

    public void Press() => pressed = 0;

    protected override void OnFrame()
    {
        pressed = Math.Min(1, pressed + (Delta / PressSeconds));
        float size = pressed < 0.2f ? 1 - (0.35f * pressed) : pressed < 0.6f ? 0.93f + (0.11f * (pressed - 0.2f) / 0.4f) : 1.04f - (0.1f * (pressed - 0.6f));
        ButtonGraphic.Scale = new(size);
    }

    private Texture? Piece(string name) => Game.Assets.Texture("Airship/Fight/" + name);
}
