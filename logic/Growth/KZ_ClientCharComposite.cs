namespace Lanterns.Logic;

/// <summary>Feeds characters to another one.</summary>
public sealed class KZ_ClientCharComposite() : GrowthClient("char_composite")
{
    private const int MostFood = 10;

    private static readonly JsonFields<KZ_ClientCharComposite> Own = new()
    {
        { "totalSkillUp", static (client, value) => client.totalSkillUp = value.Int },
        { "bigSuccess", static (client, value) => client.bigSuccess = value.Int },
    };

    /// <summary>The number of gained skill levels.</summary>
    public int totalSkillUp;

    /// <summary>1 for a great success.</summary>
    public int bigSuccess;

    public List<int> deletedCharUID => Gone;

    /// <param name="foodUID">0 is an empty place</param>
    public void Execute(int baseUID, int[] foodUID) => SendRequest(body =>
    {
        body.Add("charUID", baseUID.ToString());
        foreach ((int i, int uid) in foodUID.Take(MostFood).Index())
        {
            body.Add($"food{i}", uid.ToString());
        }
    });

    protected override void ParseReply(Json reply)
    {
        Own.Read(reply, this);
        base.ParseReply(reply);
    }
}
