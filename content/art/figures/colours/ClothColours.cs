/*
 * Chooses four matching tones for a person's clothes. For takes the row of Sets for the person's
 * element, lets the dice pick one of its four schemes, then swaps two of the tones for some
 * healers and assassins. Lightness supplies the measure for those swaps.
 */
namespace Lanterns.Content.Figures;

/// <summary>The four colours of a set of clothes.</summary>
public sealed record ClothColours(Tones Main, Tones Second, Tones Dark, Tones Accent)
{
    /// <summary>
    /// The row is the numeric value of Element, so a new or moved element needs its row in the same
    /// place.
    /// </summary>
    private static readonly ClothColours[][] Sets =
    [
        [
            new("#D9432F", "#FFF0DA", "#4A2338", "#F6A83C"), new("#43293F", "#E8563A", "#2C1A2E", "#F7B64E"),
            new("#FBEBD3", "#E4583A", "#6B2B35", "#F2A33A"), new("#B5323F", "#F3B25C", "#3D2036", "#FFE3B0"),
        ],
        [
            new("#2F6FD0", "#F3F7FF", "#22305E", "#6FD3E8"), new("#F3F5FC", "#4AA0E6", "#2B3F78", "#8FE0E6"),
            new("#2B3D7C", "#8AD2EF", "#1C2550", "#F4E3B4"), new("#2F9DB5", "#FDF1DD", "#27456B", "#F6A9A0"),
        ],
        [
            new("#3F8F4C", "#F7ECCF", "#4A3528", "#CBDA55"), new("#7C5238", "#93C556", "#3B2A26", "#F1D58A"),
            new("#F4EDD6", "#5FAE5B", "#2F4C3A", "#E99A54"), new("#2B6A5B", "#E9C66E", "#1F3B3A", "#B7E08A"),
        ],
        [
            new("#FFF7E6", "#F2BE38", "#7B5577", "#F59DB4"), new("#F3C04A", "#FFF9EE", "#74483C", "#EE7F5A"),
            new("#F9DFE6", "#F3BD45", "#8C5A7A", "#FFF6DA"), new("#E8EEFA", "#F6CF5E", "#4B5A8C", "#9CC7F2"),
        ],
        [
            new("#5B3A94", "#E9DDF7", "#2B2440", "#E36FB0"), new("#302A4A", "#8B54C4", "#1E1A32", "#D9C04E"),
            new("#47305F", "#C94F7C", "#281C3C", "#E8C7E8"), new("#ECE4F4", "#6A4AA8", "#2F2650", "#5FC7C0"),
        ],
    ];

    /// <summary>The colours for a person. Healers get a light main colour, assassins a dark one.</summary>
    public static ClothColours For(CharacterRecord person, Dice dice)
    {
        ClothColours set = dice.Pick("scheme", Sets[(int)person.Element]);
        // The swaps use "with", which copies, so the shared records in Sets stay unchanged. A
        // healer who draws #D9432F as main and #FFF0DA as second gets them exchanged; one whose
        // main is already lighter keeps the set. An assassin's main must be above .62, not at it,
        // to change places with the dark tone.
        return person.Type switch
        {
            UnitType.Healer when Lightness(set.Second) > Lightness(set.Main) => set with { Main = set.Second, Second = set.Main },
            UnitType.Assassin when Lightness(set.Main) > .62f => set with { Main = set.Dark, Dark = set.Main },
            _ => set,
        };
    }

    private static float Lightness(Tones tones) => Lch.Of(tones.Base).Light;
}
