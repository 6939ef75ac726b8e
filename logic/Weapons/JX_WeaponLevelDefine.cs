namespace Lanterns.Logic;

/// <summary>What each level of a weapon of one grade costs.</summary>
public sealed class JX_WeaponLevelDefine
{
    public int grade;

    public List<int> priceList { get; } = [];

    public List<JX_IDCount> itemList { get; } = [];

    public void ParseJSONObject(Json steps)
    {
        foreach (Json step in steps.Items)
        {
            Step.Fields.Read(step, new(this));
        }
    }

    private sealed class Step
    {
        public static readonly JsonFields<Step> Fields = new()
        {
            { "money", static (step, value) => step.define.priceList[^1] = value.Int },
            { "item", static (step, value) => step.define.itemList[^1].id = value.Int },
            { "count", static (step, value) => step.define.itemList[^1].count = value.Int },
        };

        private readonly JX_WeaponLevelDefine define;

        public Step(JX_WeaponLevelDefine define)
        {
            this.define = define;
            define.priceList.Add(0);
            define.itemList.Add(new());
        }
    }
}
