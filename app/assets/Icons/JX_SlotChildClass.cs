namespace Lanterns.App;

/// <summary>An icon in a slot that knows whose slot it is.</summary>
public sealed class JX_SlotChildClass : JX_SlotIconClass
{
    public Node? MainObject { get; private set; }

    public void SetMainObject(Node mainObject) => MainObject = mainObject;
}
