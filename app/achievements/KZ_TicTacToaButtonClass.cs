namespace Lanterns.App;

/// <summary>A place of a route: a task, and the cover that its stamp lies under until the task is done.</summary>
public sealed class KZ_TicTacToaButtonClass : Component
{
    /// <summary>How long after its cover has begun to go, the stamp comes down.</summary>
    private const float StampDelay = 0.28f;

    /// <summary>No two stamps side by side are pressed alike.</summary>
    private static readonly float[] Turns = [-12, 2, -5, 9];

    private static readonly Color Open = new(1, 0.921875f, 0.828125f, 1), Reached = new(0.75390625f, 0.5f, 0.1484375f, 1);

    [Child("ButtonGraphic")] private readonly UIFadeInOut cover = null!;
    [Child("ButtonGraphic/Effect")] private readonly Node effect = null!;
    [Child("Stamp")] private readonly Node stamp = null!;
    [Child("Stamp/Seal")] private readonly Node seal = null!;
    [Child("Stamp/Edge/Pill/Count")] private readonly Text done = null!;
    [Child("ButtonGraphic/Face/Index")] private readonly Text Index = null!;
    [Child("ButtonGraphic/Face/Count")] private readonly Text Count = null!;
    [Child("ButtonGraphic/Face/Rim")] private readonly Node rim = null!;

    private Node[] held = [];
    private KZ_TicTacToaClass MainObj = null!;

    /// <summary>Null for a place that nobody has a task for.</summary>
    public KZ_AchievementDefine? achievementData { get; private set; }

    public bool IsCovered => cover.Node.Active;

    /// <param name="index">its number on the chart, from 1 on</param>
    /// <param name="id">of its achievement</param>
    public void SetInfo(int index, int id, KZ_TicTacToaClass mainObj)
    {
        Index.Write($"{index}");
        MainObj = mainObj;
        seal.Angles = new(0, 0, Turns[index * 7 % Turns.Length]);
        KZ_AchievementsTable all = KZ_AchievementsTable.Instance;
        achievementData = all.achEvent.Find(one => one.id == id) ?? all.normal.Find(one => one.id == id);
        if (achievementData == null)
        {
            (Count.Words, Count.Color) = ("-/-", Open);
            return;
        }
        Count.Write($"{achievementData.curCount}/{achievementData.cdCount}");
        Count.Color = achievementData.IsReached ? Reached : Open;
        done.Words = Count.Words;
        cover.Node.Active = !achievementData.IsReached || !KZ_TicTacToeTable.Instance.AchievementClearList.Contains(id);
        stamp.Active = !IsCovered;
    }

    public void ButtonClick()
    {
        if (achievementData != null && !MainObj.Node.IsDestroyed)
        {
            MainObj.SetDec(achievementData.text);
            Hold(true);
        }
    }

    public void ButtonUpClick()
    {
        MainObj.DisableDec();
        Hold(false);
    }

    /// <summary>It has been reached since the player last looked.</summary>
    public void Shimmer()
    {
        effect.Active = rim.Active = true;
        Node.Position = Node.Position with { Z = -1.5f };
    }

    /// <summary>Its cover goes, and the stamp comes down.</summary>
    public void Uncover()
    {
        Node.Position = Node.Position with { Z = -2 };
        cover.ScaleHideEffectEx(false);
        StartTask(Press());
    }

    protected override void OnCreated() => held = [stamp.Find("Held")!, cover.Node.Find("Face/Held")!];

    private void Hold(bool isHeld) => Array.ForEach(held, around => around.Active = isHeld);

    private IEnumerator Press()
    {
        yield return StampDelay;
        Vector3 size = stamp.Scale;
        (stamp.Active, stamp.Scale) = (true, size * 1.7f);
        Chime.Play("StampEffect");
        yield return Game.Tweens.Scale(stamp, size * 0.94f, 0.18f);
        yield return Game.Tweens.Scale(stamp, size, 0.08f);
    }
}
