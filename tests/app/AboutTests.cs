namespace Lanterns.Tests.App;

public class AboutTests
{
    [Theory]
    [InlineData(false, 23.05)]
    [InlineData(true, 4.61)]
    public void The_names_rise_and_are_gone_sooner_for_who_is_in_a_hurry(bool holds, double seconds)
    {
        using Port port = Port.At(HomeTarget.OtherSub);
        port.Game.Screen.Resize(1080, 1920);
        port.Step();
        KZ_StaffClass roll = KZ_StaffClass.CreateUI()!;
        roll.Show("@A\nB\n\n\n\nC");
        Assert.Equal([0, -65, -290], roll.Node.Find("TextList")!.Children.Where(static line => line.Active).Select(static line => line.Y));
        if (holds)
        {
            roll.SkipButtonDown();
        }
        double start = port.Game.Clock.Time;
        port.Until(static () => KZ_StaffClass.instance == null);
        Assert.Equal(seconds, port.Game.Clock.Time - start, 0.11);
    }
}
