namespace Lanterns.App;

public enum NumberAnchor
{
    RIHGT = 0,
    CENTER = 1,
    LEFT = 2,
}

/// <summary>
/// A number whose digits are objects of their own, so that they can fly in one by one. The last digit is the first object; the
/// others stand to its left.
/// </summary>
public sealed class NumberClass : Component
{
    private Vector3[] NumberOrgPos = [];

    public int Number { get; private set; }

    public NumberAnchor AnchorType { get; set; }

    /// <summary>The parent of the digits.</summary>
    public Node? Anchor { get; set; }

    public Text[] NumberObj { get; set; } = [];

    /// <summary>How many digits are shown.</summary>
    public int Length => NumberObj.Count(static digit => digit.Node.Active);

    /// <summary>A text that isn't a number shows 0.</summary>
    public void SetNumber(string str) => SetNumber(int.TryParse(str, out int number) ? number : 0);

    public void SetNumber(int number)
    {
        Number = number;
        int last = 0;
        for (int k = 0; k < NumberObj.Length; k++)
        {
            int digit = number % 10;
            bool isShown = k <= last && digit >= 0;
            NumberObj[k].Node.Active = isShown;
            if (isShown)
            {
                NumberObj[k].Write($"{digit}");
            }
            last += number > 9 ? 1 : 0;
            number /= 10;
        }
        if (Anchor != null && NumberObj.Length > 0)
        {
            float leading = NumberObj[Math.Min(last, NumberObj.Length - 1)].Node.X;
            Anchor.X = AnchorType switch
            {
                NumberAnchor.CENTER => -0.5f * leading,
                NumberAnchor.LEFT => leading,
                _ => 0,
            };
        }
    }

    /// <summary>Moves the digits back to their positions.</summary>
    public void ResetPos()
    {
        for (int i = 0; i < NumberOrgPos.Length; i++)
        {
            NumberObj[i].Node.Position = NumberOrgPos[i];
        }
    }

    protected override void OnCreated() => NumberOrgPos = [.. NumberObj.Select(static digit => digit.Node.Position)];
}
