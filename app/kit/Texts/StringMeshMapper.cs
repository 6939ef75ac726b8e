namespace Lanterns.App;

/// <summary>Shows a text of the table, or a random one of several consecutive texts.</summary>
public sealed class StringMeshMapper : Component
{
    public int StringID { get; set; }

    /// <summary>The last of several texts; 0 for a single one.</summary>
    public int EndStringID { get; set; }

    protected override void OnCreated()
    {
        StringID = EndStringID > 0 ? Game.RandomForShow.Whole(StringID, EndStringID + 1) : StringID;
        Node.GetOrAdd<Text>().Id = StringID;
    }
}
