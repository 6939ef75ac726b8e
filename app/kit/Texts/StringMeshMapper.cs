namespace Lanterns.App;

/// <summary>Shows one text of the table, or any one out of a row of them.</summary>
public sealed class StringMeshMapper : Component
{
    public int StringID { get; set; }

    /// <summary>The last of the row; 0 for a single text.</summary>
    public int EndStringID { get; set; }

    protected override void OnCreated()
    {
        StringID = EndStringID > 0 ? Game.RandomForShow.Whole(StringID, EndStringID + 1) : StringID;
        Node.GetOrAdd<Text>().Id = StringID;
    }
}
