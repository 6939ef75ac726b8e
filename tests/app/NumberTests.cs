namespace Lanterns.Tests.App;

public class NumberTests
{
    [Theory]
    [InlineData(0, "0", 0)]
    [InlineData(123, "123", 30)]
    [InlineData(1005, "1005", 45)]
    [InlineData(-7, "", 0)]
    [InlineData(1234567, "4567", 45)]
    public void A_number_shows_its_digits_around_its_middle(int value, string seen, float anchor)
    {
        using var test = new TestGame();
        NumberClass number = Make(test);
        number.SetNumber(value);

        Assert.Equal(seen, string.Concat(number.NumberObj.Reverse().Where(static digit => digit.Node.Active).Select(static digit => digit.Words)));
        Assert.Equal(anchor, number.Anchor!.X);
    }

    [Fact]
    public void A_floating_number_flies_off_and_can_be_used_again()
    {
        using var test = new TestGame();
        NumberClass number = Make(test);
        NumberEffectClass effect = number.Node.Add<NumberEffectClass>();
        for (int round = 0; round < 2; round++)
        {
            number.Node.Position = default;
            number.Node.Active = true;
            number.SetNumber(123);
            effect.CurveEffect(right: true);
            test.Step(45, 0.01f);
            Assert.Equal((132, 198), (MathF.Round(number.Node.X), MathF.Round(number.Node.Y)));
            test.Step(3, 0.01f);
            Assert.False(number.Node.Active);
        }
        number.Node.Active = true;
        effect.DigitScaleEffect();
        test.Step(105, 0.01f);
        Assert.True(number.Node.Active);
        test.Step(6, 0.01f);
        Assert.False(number.Node.Active);
    }

    [Fact]
    public void A_held_plus_goes_on_to_the_most_and_what_is_too_dear_turns_red()
    {
        using var port = new Port();
        new Node("Camera", port.Game.World.SceneRoot).Add<Camera>();
        port.Data.playerData.playerMoney = 700;
        Node middle = port.Game.World.Find("Anchor (MiddleCenter)")!;
        Stepper count = port.Game.Layouts.Make("Shared/Stepper", middle)!.Get<Stepper>()!;
        Node bill = port.Game.Layouts.Make("Shared/Cost", middle)!;
        var suffices = new List<bool>();
        count.Changed = chosen => suffices.Add(bill.Get<Cost>()!.Show(Currency.Money, chosen * 300));
        count.Around = "Lv {0}";
        count.Show(least: 1, most: 4, value: 1);
        Button more = count.Node.Find<Button>("More")!;
        port.Game.Input.Post(new(InputKind.Down, Picker.MiddleOf(more)!.Value));
        port.Wait(2);

        Assert.Equal([true, false, false], suffices);
        Assert.Equal(("Lv 4", "1,200"), (count.Node.Find<Text>("Count")!.Words, bill.Find<Text>("Price")!.Words));
        Assert.False(more.Enabled);
    }

    [Theory]
    [InlineData(3 * 86400 + 7, "3 days")]
    [InlineData(86400, "1 day")]
    [InlineData(7200, "2 hours")]
    [InlineData(59, "1 min")]
    [InlineData(0, "")]
    public void The_remaining_time_is_shown_in_whole_units(int seconds, string expected)
    {
        using var port = new Port();
        var node = new Node("Time", port.Game.World.SceneRoot);
        Text text = node.Add<Text>();
        node.Add<Countdown>().For(seconds);
        Assert.Equal(expected, node.Active ? text.Words : "");
        port.Game.Step(86400 * 4);
        port.Step();
        Assert.False(node.Active);
    }

    [Fact]
    public void A_number_runs_to_its_new_value_and_a_price_turns_red()
    {
        using var test = new TestGame();
        Text text = test.Root.Add<Text>();
        RunningNumber number = test.Root.Add<RunningNumber>();
        number.Show(100);
        number.RunTo(1300);
        test.Step(2);
        Assert.InRange(number.Value, 101, 1299);
        test.Step(4);
        Assert.Equal("1,300", text.Words);

        Price price = test.Root.Add<Price>();
        Color usual = text.Color;
        price.Show(1300, 1299);
        Assert.Equal(price.TooDear, text.Color);
        price.Show(1300, 1300);
        Assert.Equal(usual, text.Color);
    }

    /// <summary>A number of up to four digits, 30 apart.</summary>
    private static NumberClass Make(TestGame test)
    {
        var node = new Node("Number");
        var anchor = new Node("Anchor", node);
        node.Add(new NumberClass
        {
            AnchorType = NumberAnchor.CENTER,
            Anchor = anchor,
            NumberObj = [.. Enumerable.Range(0, 4).Select(i => new Node($"{i}", anchor) { X = -30 * i }.Add<Text>())],
        });
        test.Root.Add(node);
        return node.Get<NumberClass>()!;
    }
}
