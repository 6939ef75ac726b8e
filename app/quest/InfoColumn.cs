namespace Lanterns.App;

/// <summary>A column of headings, texts, icons and faces that grows downwards. The layout has a template for each.</summary>
public sealed class InfoColumn : Component
{
    private const int FacesInRow = 6;

    /// <summary>The greatest width of a row of faces, and the usual distance between two of them.</summary>
    private const float RowWide = 700, FaceStep = 150;

    private const float StuffStep = 128, SignStep = 80;

    [Child] private readonly ScrollArea area = null!;
    [Child("Content/Heading")] private readonly Node heading = null!;
    [Child("Content/Line")] private readonly Node line = null!;
    [Child("Content/Sign")] private readonly Node sign = null!;
    [Child("Content/Face")] private readonly Node face = null!;
    [Child("Content/Recipe")] private readonly Node recipe = null!;

    private readonly List<Node> rows = [];

    /// <summary>Its current length.</summary>
    public float Length { get; private set; }

    public void Clear()
    {
        rows.ForEach(static row => row.Destroy());
        rows.Clear();
        Length = area.Value = 0;
    }

    public void AddHeading(string words) => Add(heading, 66, 38).Find<Text>("Text")!.Words = words;

    public void AddLine(string words)
    {
        Text text = Add(line, 0, 0).Get<Text>()!;
        text.Words = words;
        Grow(text.Extent.Y + 18);
    }

    /// <param name="pictures">the icons beside the words</param>
    public void AddSigns(string words, IEnumerable<string> pictures)
    {
        Node row = Add(sign, 76, 38);
        Text text = row.Find<Text>("Text")!;
        text.Words = words;
        Node first = row.Find("Picture")!;
        float x = text.Node.X + text.Extent.X + SignStep * 0.75f;
        foreach (string picture in pictures)
        {
            Node copy = first.Copy(row);
            (copy.Active, copy.X) = (true, x);
            copy.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(picture);
            x += SignStep;
        }
    }

    public void AddFaces(IEnumerable<int> people)
    {
        foreach (int[] row in people.Chunk(FacesInRow))
        {
            float step = MathF.Min(FaceStep, RowWide / MathF.Max(1, row.Length - 1));
            for (int i = 0; i < row.Length; i++)
            {
                Node one = Add(face, i == row.Length - 1 ? 144 : 0, 74);
                one.X = step * (i - (row.Length - 1) / 2f) / 1000;
                one.Get<KZ_EvolveInfoButtonClass>()!.Show(row[i]);
            }
        }
    }

    public void AddRecipe(KZ_EvolveDefine define)
    {
        Node row = Add(recipe, 160, 82);
        row.Find<KZ_EvolveInfoButtonClass>("Icon")!.Show(define.id);
        Node first = row.Find("StuffIcon0")!;
        int[] stuff = [.. define.stuff.TakeWhile(static id => id > 0)];
        for (int i = 0; i < stuff.Length; i++)
        {
            Node one = i == 0 ? first : first.Copy(row);
            (one.Name, one.Active, one.X) = ($"StuffIcon{i}", true, first.X + StuffStep * i);
            one.Get<KZ_EvolveInfoButtonClass>()!.Show(stuff[i]);
        }
    }

    /// <param name="room">by how much the column grows</param>
    /// <param name="middle">the distance from the column's end to the middle of the new row</param>
    private Node Add(Node template, float room, float middle)
    {
        Node row = template.Copy(template.Parent);
        (row.Active, row.Y) = (true, -(Length + middle) / 1000);
        rows.Add(row);
        Grow(room);
        return row;
    }

    private void Grow(float room)
    {
        Length += room;
        area.ContentLength = Length / 1000;
    }
}
