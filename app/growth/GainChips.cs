namespace Lanterns.App;

/// <summary>Short lines at a character's feet with what they have gained: HP, attack, defence, healing.</summary>
public sealed class GainChips : Component
{
    private const float Below = 150, Speed = 10000, Between = 0.25f;

    private static readonly Color FirstKind = new(0.145f, 1, 0.289f), SecondKind = new(0.543f, 0.848f, 1);

    [Child("Add{0}")] private readonly UIFadeInOut[] SuccessAddList = null!;

    /// <summary>Shows the lines one after another. A stat without a gain has no line.</summary>
    /// <param name="isSecond">by food of the second kind</param>
    public IEnumerator Come(IReadOnlyList<int> gains, bool isSecond = false)
    {
        Hide();
        for (int i = 0; i < gains.Count; i++)
        {
            if (gains[i] > 0)
            {
                Node line = SuccessAddList[i].Node;
                line.Active = true;
                Text value = line.Find<Text>("Value")!;
                (value.Words, value.Color) = ($"+{gains[i]:#,0}", isSecond ? SecondKind : FirstKind);
                SuccessAddList[i].MoveEffectV(-Below, 0, Speed, false);
                yield return Between;
            }
        }
    }

    protected override void OnCreated() => Hide();

    private void Hide() => Array.ForEach(SuccessAddList, static line => line.Node.Active = false);
}
