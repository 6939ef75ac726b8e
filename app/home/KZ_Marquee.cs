namespace Lanterns.App;

/// <summary>The harbour's messages, which run across home one after another.</summary>
public sealed class KZ_Marquee : Single<KZ_Marquee>
{
    private const int UsualText = 1200001;
    private const float Start = 290, End = -800, LetterWidth = 21;

    private readonly List<string> marqeeList = [];

    private float EndPos = End;

    [Child] private readonly Text TextMeshMsg = null!;

    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = 140;

    public void AddMessage(string msg) => marqeeList.Add(msg);

    public void SetMessage(string msg)
    {
        TextMeshMsg.Words = msg;
        int tag = Math.Abs(msg.IndexOf("/color", StringComparison.Ordinal) - msg.IndexOf("<color", StringComparison.Ordinal));
        EndPos = Math.Max(StringCommand.GetLimit(msg) - tag + 5, 50) * -LetterWidth + End;
    }

    protected override void OnStart()
    {
        marqeeList.AddRange(KZ_GlobalData.Instance.marqueeTexts.Split("||", StringSplitOptions.RemoveEmptyEntries));
        if (marqeeList.Count == 0)
        {
            AddMessage(ST.s(UsualText));
        }
        SetMessage(marqeeList[0]);
    }

    protected override void OnFrame()
    {
        Node.X -= Speed * Delta;
        if (Node.X < EndPos)
        {
            Node.X = Start;
            if (marqeeList.Count > 1)
            {
                SetMessage(marqeeList[Game.RandomForShow.Whole(0, marqeeList.Count)]);
            }
        }
    }
}
