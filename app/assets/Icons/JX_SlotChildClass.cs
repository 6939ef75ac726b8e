namespace Lanterns.App;

/// <summary>An icon that knows the object to which its slot belongs.</summary>
public sealed class JX_SlotChildClass : JX_SlotIconClass
{
    public Node? MainObject { get; private set; }

    public void SetMainObject(Node mainObject) => MainObject = mainObject;
}
