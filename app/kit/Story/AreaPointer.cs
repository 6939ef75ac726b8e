namespace Lanterns.App;

/// <summary>Points at a button of the screen behind the scene, or of the scene itself, and waits until the player presses it.</summary>
internal sealed class AreaPointer : Component
{
    /// <summary>Seconds after which the scene gives up waiting for a button that doesn't exist.</summary>
    private const float Patience = 3;

    /// <summary>Buttons farther out than this have no room for an arrow on their outer side.</summary>
    private const float Edge = 300;

    [Child("AreaButton")] private readonly Button area = null!;
    [Child("AreaButton/ButtonGraphic/Rim")] private readonly Sprite rim = null!;
    [Child("AreaButton/ButtonGraphic/Arrow{0}")] private readonly Node[] ArrowObject = null!;

    private DramaActType act;
    private Button? target;

    public bool IsPending { get; private set; }

    public HashSet<DramaActType> Running { private get; set; } = [];

    /// <summary>Called when the player has pressed the button.</summary>
    public Action? Done { get; set; }

    /// <param name="button">the name of an object, or its path</param>
    /// <param name="act">its kind decides on which side the arrow is</param>
    public void Show(string button, DramaActType act)
    {
        Begin(act);
        StartTask(Follow(button));
    }

    /// <summary>Presses the button for the player, as soon as it exists.</summary>
    public void ClickNow(string button)
    {
        Begin(DramaActType.AREA_BUTTON_CLICK);
        StartTask(Click(button));
    }

    public void AreaButtonClick()
    {
        if (IsPending && target is { } button)
        {
            End();
            button.Click();
            Done?.Invoke();
        }
    }

    protected override void OnCreated() => area.Node.Active = false;

    private void Begin(DramaActType act)
    {
        StopTasks();
        Running.Remove(this.act);
        (this.act, target, IsPending) = (act, null, true);
        Running.Add(act);
    }

    private void End()
    {
        IsPending = area.Node.Active = false;
        Running.Remove(act);
    }

    /// <summary>Shows the arrow, on the other side if the window's edge is too near.</summary>
    private void Point()
    {
        float x = area.Node.X;
        int arrow = act switch
        {
            DramaActType.AREA_BUTTON => 1,
            DramaActType.AREA_BUTTON_L => x < -Edge ? 2 : 0,
            _ => x > Edge ? 0 : 2,
        };
        for (int i = 0; i < ArrowObject.Length; i++)
        {
            ArrowObject[i].Active = i == arrow;
        }
    }

    private IEnumerator Follow(string name)
    {
        float missed = 0;
        while (IsPending && missed < Patience)
        {
            target = Find(name);
            area.Node.Active = target != null;
            if (target != null)
            {
                missed = 0;
                Vector3 place = target.Node.WorldPosition;
                area.Node.WorldPosition = place with { Z = area.Node.WorldPosition.Z };
                Vector3 scale = target.Node.WorldScale / area.Node.Parent!.WorldScale;
                area.Size = target.Size * new Vector2(Math.Abs(scale.X), Math.Abs(scale.Y));
                area.Center = target.Center * new Vector2(scale.X, scale.Y);
                rim.Size = area.Size + new Vector2(24);
                rim.Node.Position = new(area.Center, 0);
                Point();
            }
            else
            {
                missed += Delta;
            }
            yield return null;
        }
        if (IsPending)
        {
            GiveUp(name);
        }
    }

    private IEnumerator Click(string name)
    {
        for (float missed = 0; missed < Patience; missed += Delta)
        {
            if (Find(name) is { } button)
            {
                End();
                button.Click();
                yield break;
            }
            yield return null;
        }
        GiveUp(name);
    }

    private void GiveUp(string name)
    {
        KZ_Log.Error($"#drama area button : there is no {name}");
        End();
    }

    private Button? Find(string name) =>
        Game.World.Root.FindDeep(name[(name.LastIndexOf('/') + 1)..], active: true)?.Get<Button>();
}
