namespace Lanterns.Logic;

/// <summary>Reports a finished step of the first tutorial.</summary>
public sealed class KZ_ClientSetTutorialFlag() : SimpleClient("set_tutorial_flag")
{
    public void Execute(int questID) => SendRequest(body => body.Add("questID", questID));
}
