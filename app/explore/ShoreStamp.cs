namespace Lanterns.App;

/// <summary>A character's stamp, or an empty place for one.</summary>
public sealed class ShoreStamp : Component
{
    private static readonly IReadOnlyList<string> Papers = ["fire", "fire", "water", "wood", "light", "dark"];

    [Child("Free")] private readonly Node free = null!;
    [Child("Friend")] private readonly Node friend = null!;
    [Child("Friend/Paper")] private readonly Sprite paper = null!;
    [Child("Friend/Face")] private readonly JX_SlotIconClass face = null!;

    /// <param name="character">0 for nobody</param>
    public void Show(int character)
    {
        (free.Active, friend.Active) = (character == 0, character != 0);
        if (character != 0)
        {
            int element = (int)KZ_CharacterTable.Instance.GetCharDefine(character).element1;
            paper.Picture = Game.Layouts.PictureOf("shore-stamp-" + Papers[Math.Clamp(element, 0, Papers.Count - 1)]);
        }
        face.SetIcon(character);
    }
}
