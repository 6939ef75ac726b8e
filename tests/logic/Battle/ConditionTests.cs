/*
 * Checks the conditions that skills can set, each written as JSON like the game's data and asked
 * of one character. The constructor builds that character by hand without any tables, and joins it
 * to a Party that stands in for the battle. A test changes a field, then Holds reads the JSON into
 * a list of conditions and asks whether all of them are met. An empty list is met, so a condition
 * that was dropped while reading looks like one that holds.
 */
namespace Lanterns.Tests.Logic;

public sealed class ConditionTests : IDisposable
{
    private readonly TestGame test = new();
    private readonly KZ_BattleCharacterClass one;
    private readonly Party party;

    public ConditionTests()
    {
        party = new Node("Party", test.Root).Add<Party>();
        one = new Node("One", test.Root).Add<KZ_BattleCharacterClass>();
        // Conditions about the party are answered by this object.
        one.battleMain = party;
        one.charDefine = new() { abilityList = [5, 6] };
        (one.charID, one.race, one.race2) = (101, 3, 12);
        (one.type1, one.element1) = (KZ_UnitType.BALANCE, KZ_Element.ELE_WATER);
        (one.MaxHP, one.MaxSP) = (1000, 20);
    }

    public void Dispose() => test.Dispose();

    /// <param name="slots">the slots in which the condition holds</param>
    [Theory]
    [InlineData("""{"pos":1}""", "0")]
    [InlineData("""{"pos":5.9}""", "4")]
    [InlineData("""{"pos":0}""", "")]
    [InlineData("""{"row":2}""", "147")]
    [InlineData("""{"col":3}""", "678")]
    [InlineData("""{"ROW":3,"Col":1}""", "2")]
    [InlineData("""{"side":0}""", "012345678")]
    [InlineData("""{"side":1}""", "")]
    public void A_condition_can_ask_for_a_place(string json, string slots) =>
        Assert.Equal(slots, string.Concat(Enumerable.Range(0, 9).Where(slot =>
        {
            // Positions, rows and columns count from one and slots from zero, column by column:
            // row 3 of column 1 is slot 2. A fraction is cut off, so 5.9 means position 5, which
            // is slot 4. Keys are found whatever their case.
            one.selfSlotID = slot;
            return Holds(json);
        })));

    /// <param name="lives">those of 0, 499, 500, 501, 1000 and 1100 (of 1000) at which the condition holds</param>
    [Theory]
    [InlineData("""{"HPOver":50}""", "500 501 1000 1100")]
    [InlineData("""{"HPUnder":50}""", "0 499 500")]
    [InlineData("""{"HPOver":50,"HPUnder":50}""", "500")]
    [InlineData("""{"HPUnder":49.95}""", "0 499")]
    [InlineData("""{"HPOver":"50"}""", "0 499 500 501 1000 1100")]
    [InlineData("""{"hpFull":1}""", "1000 1100")]
    [InlineData("""{"hpFull":0}""", "0 499 500 501")]
    public void A_condition_can_ask_for_a_share_of_life(string json, string lives)
    {
        // Both limits include their own value: 500 of 1000 is over and under 50 at once. With
        // 49.95 as the upper limit, 499 (49.9 %) passes and 500 doesn't. A limit given as text
        // makes no condition, so every life passes.
        int[] all = [0, 499, 500, 501, 1000, 1100];
        // The life that isn't asked for is 700, so a condition that read the wrong one would give
        // the same answer for all six.
        Assert.Equal(lives, With(life => (one.HP, one.newHP) = (life, 700)));
        // The new life has limits of its own but no key for being full, so for hpFull the current
        // life has to change here too.
        Assert.Equal(lives, With(life => (one.HP, one.newHP) = (json.Contains("hpFull") ? life : 700, life), "new"));

        string With(Action<int> set, string prefix = "") => string.Join(' ', all.Where(life =>
        {
            set(life);
            // The search respects case: HPOver becomes newHPOver, while hpFull stays as it is.
            return Holds(json.Replace("\"HP", $"\"{prefix}HP"));
        }));
    }

    [Theory]
    [InlineData("poison", KZ_Modifier.POISON)]
    [InlineData("attackDown", KZ_Modifier.STR_DOWN)]
    [InlineData("defenceDown", KZ_Modifier.DEF_DOWN)]
    [InlineData("healDown", KZ_Modifier.HEL_DOWN)]
    [InlineData("paralysis", KZ_Modifier.PARALYSIS)]
    [InlineData("stun", KZ_Modifier.STUN)]
    [InlineData("sleep", KZ_Modifier.SLEEP)]
    [InlineData("freeze", KZ_Modifier.FREEZE)]
    [InlineData("bleed", KZ_Modifier.BLEED)]
    [InlineData("noMove", KZ_Modifier.NO_MOVE)]
    [InlineData("noSkill", KZ_Modifier.NO_SKILL)]
    [InlineData("pressure", KZ_Modifier.PRESSURE)]
    [InlineData("hpLimitUp", KZ_Modifier.HP_LIMIT_UP)]
    [InlineData("hpLimitDown", KZ_Modifier.HP_LIMIT_DOWN)]
    [InlineData("anyNegativeState", KZ_Modifier.ALL_NEGATIVE_STATE)]
    public void A_condition_can_ask_for_a_state(string key, ulong states)
    {
        // Sets one state at a time and asks for it both ways. A key that covers several states,
        // such as anyNegativeState, has to hold for each of them alone, and its opposite for all
        // others.
        for (int i = 0; i < KZ_Modifier.MAX_STATE; i++)
        {
            // The constant has to be 64 bits wide; with a plain 1 the shift would wrap round from
            // 32 on.
            one.buffState = 1UL << i;
            bool isIn = (states & one.buffState) != 0;
            Assert.Equal((isIn, !isIn), (Holds($$"""{"{{key}}":1}"""), Holds($$"""{"{{key}}":0}""")));
        }
    }

    /// <summary>
    /// A race may match either of the character's two. Each number in a list is a condition of its
    /// own and all must hold, so a list of two quests fails even if one is right, and a list of
    /// excluded ones fails if one matches. Both ends of a range belong to it.
    /// </summary>
    [Theory]
    [InlineData("""{"type":1}""", true)]
    [InlineData("""{"type":2}""", false)]
    [InlineData("""{"race":3}""", true)]
    [InlineData("""{"race":12}""", true)]
    [InlineData("""{"race":4}""", false)]
    [InlineData("""{"element":"Water"}""", true)]
    [InlineData("""{"element":"fire"}""", false)]
    [InlineData("""{"charID":101}""", true)]
    [InlineData("""{"charIDBegin":101,"charIDEnd":101}""", true)]
    [InlineData("""{"charIDBegin":102}""", false)]
    [InlineData("""{"charIDEnd":100}""", false)]
    [InlineData("""{"charIDNot":[10,11]}""", true)]
    [InlineData("""{"charIDNot":[10,101]}""", false)]
    [InlineData("""{"ability":[5,6]}""", true)]
    [InlineData("""{"ability":7}""", false)]
    [InlineData("""{"abilityNot":7}""", true)]
    [InlineData("""{"abilityNot":[7,5]}""", false)]
    [InlineData("""{"questID":150}""", true)]
    [InlineData("""{"questID":[150,151]}""", false)]
    [InlineData("""{"questIDBegin":150,"questIDEnd":150}""", true)]
    [InlineData("""{"questIDBegin":151}""", false)]
    [InlineData("""{"questIDEnd":149}""", false)]
    [InlineData("""{"questIDNot":150}""", false)]
    [InlineData("""{"questIDNot":[149,151]}""", true)]
    public void A_condition_can_ask_for_a_character_and_a_quest(string json, bool holds)
    {
        KZ_QuestPrediction.Instance.ID = 150;
        Assert.Equal(holds, Holds(json));
    }

    /// <param name="elements">the party's: fire 1, water 2, wood 3, light 4, dark 5</param>
    /// <param name="holding">which of all five, the first three and the last two it counts as</param>
    [Theory]
    [InlineData("12345", "all")]
    [InlineData("1235", "")]
    [InlineData("321", "three")]
    [InlineData("12", "")]
    [InlineData("45", "two")]
    [InlineData("345", "")]
    [InlineData("", "")]
    public void A_condition_can_ask_for_elements_and_races_of_the_party(string elements, string holding)
    {
        party.Elements = elements;
        // The three keys take 0, 1 and null: it is enough that they are there. The elements must
        // be just the ones asked for, in any order, so a party with all five counts neither as the
        // three nor as the two.
        Assert.Equal(
            (holding == "all", holding == "three", holding == "two"),
            (Holds("""{"memberElementAll":0}"""), Holds("""{"memberFireWaterWood":1}"""),
                Holds("""{"memberLightDark":null}""")));
        Assert.True(Holds($$"""{"memberRaceCount":{{elements.Length}}}"""));
        // The party has at most five elements here, and so at most five races.
        Assert.False(Holds("""{"memberRaceCount":6}"""));
    }

    [Fact]
    public void A_condition_can_ask_what_a_character_does_and_has()
    {
        // Each pair asks for a state with 0.5 and with true. A number other than zero asks for it,
        // while true is no number and asks for its absence. Without an action neither holds, as
        // there is nothing to judge.
        Assert.Equal((false, false), Both("areaAction"));
        one.curAction = new() { actionArea = KZ_ActionArea.SINGLE };
        Assert.Equal((false, true), Both("areaAction"));
        one.curAction = new() { actionArea = KZ_ActionArea.ROW_1 };
        Assert.Equal((true, false), Both("areaAction"));

        Assert.Equal((false, true), Both("charge"));
        one.isCharge = true;
        Assert.Equal((true, false), Both("charge"));

        Assert.Equal((false, true), Both("barrier"));
        one.barrier = 1;
        Assert.Equal((true, false), Both("barrier"));

        one.SP = 19;
        Assert.Equal((false, true), Both("spFull"));
        one.SP = 20;
        Assert.Equal((true, false), Both("spFull"));

        Assert.Equal((false, true), Both("dead"));
        one.state = KZ_CharacterState.CHAR_DEAD;
        Assert.Equal((true, false), Both("dead"));

        one.AddSuperSkillInstance(new KZ_ItemInstance(7));
        // This asks that the item is not at work yet, so it fails for 7, which is, and holds for
        // 8.
        Assert.Equal((false, true), (Holds("""{"singleItem":7}"""), Holds("""{"singleItem":8}""")));
        one.AddSuperSkillInstance(new KZ_SkillInstance(one, new() { singleID = 9 }));
        // One instance with this ID is there, enough for a count of 1 but not of 2.
        Assert.True(Holds("""{"singleIDCount":{"singleID":9,"count":1}}"""));
        Assert.False(Holds("""{"singleIDCount":{"singleID":9,"count":2}}"""));

        (bool On, bool Off) Both(string key) => (Holds($$"""{"{{key}}":0.5}"""), Holds($$"""{"{{key}}":true}"""));
    }

    [Fact]
    public void A_list_makes_a_condition_of_each_number_and_what_cannot_be_built_says_so()
    {
        Assert.Equal(2, Read("""{"charID":[101,"x",102]}""").Count);
        // One match is enough here. AllHold would fail on the same list, as nobody has both IDs.
        Assert.True(Read("""{"charID":[101,"x",102]}""").AnyHolds(one));
        Assert.Empty(Read("""{"singleIDCount":5}"""));
        // What has the wrong kind of value is left out without a word; only the two cases below
        // are logged.
        Assert.Empty(test.Game.Log.Lines);

        // Inside the object the case of a key matters, unlike outside: singleid is not found, so
        // no condition is made.
        Assert.Empty(Read("""{"singleIDCount":{"singleid":5,"count":1}}"""));
        Assert.False(Holds("""{"element":"ice"}"""));
        Assert.Equal(
            [
                "Error: ERROR condition define: singleIDCount needs singleID and count",
                "Error: ERROR: ParseElement: invalid string:ice",
            ],
            test.Game.Log.Lines);
    }

    private static List<KZ_SkillCondition> Read(string json)
    {
        var conditions = new List<KZ_SkillCondition>();
        conditions.Read(Json.Parse(json));
        return conditions;
    }

    /// <summary>
    /// Makes the character answer for every condition in the text together.
    /// </summary>
    private bool Holds(string json) => Read(json).AllHold(one);

    /// <summary>As many races as elements.</summary>
    private sealed class Party : KZ_BattleMainBaseClass
    {
        /// <summary>
        /// What the last build saw. The answers come from this and not from Elements, so a
        /// condition that asks without building the list first gets an empty or old party.
        /// </summary>
        private string seen = "";

        public string Elements { get; set; } = "";

        public override void BuildMemberElementList() => seen = Elements;

        public override bool HaveMemberElement(KZ_Element element) => seen.Contains($"{(int)element}");

        public override void BuildMemberRaceList() => seen = Elements;

        public override int GetMemberRaceCount() => seen.Length;
    }
}
