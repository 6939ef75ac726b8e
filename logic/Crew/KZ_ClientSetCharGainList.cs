namespace Lanterns.Logic;

/// <summary>Tells the server which characters the player has ever had.</summary>
public sealed class KZ_ClientSetCharGainList() : SimpleClient("set_char_gain_list")
{
    public void Execute() => SendRequest(static body => body.Array("gainList", Data.charGain.Keys));
}
