namespace Lanterns.App;

/// <summary>Where helpers stand around a character, by their number.</summary>
internal static class Runes
{
    private static readonly IReadOnlyList<Vector2[]> RunePos =
    [
        [],
        [new(0, 350)],
        [new(-250, 0), new(250, 0)],
        [new(0, 300), new(300, -150), new(-300, -150)],
        [new(0, 350), new(350, 0), new(0, -350), new(-350, 0)],
        [new(0, 350), new(330, 100), new(200, -270), new(-200, -270), new(-330, 100)],
    ];

    /// <summary>Places a face for each helper, and hides the others.</summary>
    public static void Seat(CharacterFace[] faces, int[] ids)
    {
        int count = Math.Min(ids.Length, faces.Length);
        for (int i = 0; i < faces.Length; i++)
        {
            faces[i].Node.Active = i < count;
            if (i < count)
            {
                faces[i].Node.Position = new(RunePos[count][i], 0);
                faces[i].Show(ids[i]);
            }
        }
    }
}
