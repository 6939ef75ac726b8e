/*
 * Checks how item icons load over several frames and how a reused slot behaves. Pictures are
 * written into the built-in folder first, because the loader looks for them there when the frames
 * are stepped.
 */
namespace Lanterns.Tests.App;

public class IconTests
{
    [Fact]
    public void A_long_list_of_icons_fills_over_some_frames()
    {
        using var test = new TestGame();
        test.Game.Folders.BuiltIn.Write(Baker.Picture, "Other/Icon0001", "Other/Icon0002");
        AssetsBundleObj[] icons =
            [.. Enumerable.Range(2, 7).Select(static id => KZ_AssetsBundleManageClass.instance.LoadItemIcon(id))];
        test.Step();
        // Five of the seven icons load in the first frame, the other two in the second. Only item
        // 2 has a picture of its own; items 3 to 8 fall back to Icon0001.
        Assert.Equal(5, icons.Count(static icon => icon.Loaded));
        test.Step();
        Assert.Equal("Other/Icon0002", icons[0].texture!.Name);
        Assert.All(icons.Skip(1), static icon => Assert.Equal("Other/Icon0001", icon.texture!.Name));
    }

    [Fact]
    public void A_cell_that_is_used_again_shows_the_last_icon_that_it_was_given()
    {
        using var test = new TestGame();
        test.Game.Folders.BuiltIn.Write(Baker.Picture, "Other/Icon0001", "Other/Ticket1002");
        TextureQuad quad = test.Root.Add<TextureQuad>();
        JX_SlotIconClass slot = test.Root.Add<JX_SlotIconClass>();
        slot.SetItemIcon(1);
        slot.SetTicketIcon(1002);
        Assert.False(quad.Enabled);
        test.Step(2);
        Assert.Equal("Other/Ticket1002", quad.Texture!.Name);
        Assert.Equal(new(100, 100, 1), test.Root.Scale);
        slot.SetIcon(0);
        Assert.False(quad.Enabled);
    }
}
