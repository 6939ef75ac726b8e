/*
 * Checks how effect and condition keys in JSON become objects, and how the names of states map to
 * bits in a 64-bit mask.
 */
namespace Lanterns.Tests.Logic;

public class EffectKeyTests
{
    [Fact]
    public void Keys_build_effects_whatever_their_case_and_unknown_ones_are_named_in_the_log()
    {
        using var test = new TestGame();
        var skill = new KZ_SkillDefine();
        KZ_Modifier.ParseModifierJSONObject(skill, Json.Parse("""{"attackup":20,"Juggle":1,"ATTACKUP":"20"}"""));
        skill.targetCondition.Read(Json.Parse("""{"Mood":1,"row":2}"""));

        // The two spellings are separate JSON keys, so each builds an effect. The number in quotes
        // is read as 0, but its effect is still built.
        Assert.Equal(
            ["KZ_AttackUpModifier value: 20", "KZ_AttackUpModifier value: 0"],
            skill.alwaysModifierList.Select(modifier => modifier.GetDesc()));
        Assert.Equal(KZ_Modifier.STR_UP, skill.Modifiers.States);
        Assert.IsType<KZ_RowCondition>(Assert.Single(skill.targetCondition));
        Assert.Equal(
            ["Warning: ParseModifierJSONObject : not handled tag: Juggle", "Warning: ParseCondition : not handled tag: Mood"],
            test.Game.Log.Lines);
    }

    [Fact]
    public void States_have_names_and_each_belongs_to_one_group()
    {
        Assert.Equal(1UL << 34, KZ_Modifier.ParseBuffStateName("RESISTFREEZE"));
        Assert.Equal(0UL, KZ_Modifier.ParseBuffStateName("hungry"));
        // The three masks share no bit and together fill bits 0 to 34. A new state needs a free
        // bit and a place in exactly one group.
        Assert.Equal(0x22209E5F2UL, KZ_Modifier.ALL_NEGATIVE_STATE);
        Assert.Equal(0x5DDF00000UL, KZ_Modifier.ALL_RESIST_NEGATIVE_STATE);
        Assert.Equal(0x61A0DUL, KZ_Modifier.ALL_POSTIVE_STATE);
    }
}
