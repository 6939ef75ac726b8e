namespace Lanterns.Logic;

/// <content>What the player has set, and how screens show things.</content>
public sealed partial class KZ_GlobalData
{
    /// <summary>From 0 to 1, as all others here.</summary>
    public float mainVolume = 1;
    public float bgmVolume = 1;
    public float sfxVolume = 1;
    public float voiceVolume = 1;
    public bool pushNotificationEnabled = true;
    public float dramaTextSpeed = 0.5f;
    public float dramaAutoTime = 0.5f;

    /// <summary>How solid the text box of a story is.</summary>
    public float dramaAlpha = 1;

    /// <summary>Episodes of characters, by their numbers, that the player has seen to the end.</summary>
    public HashSet<int> dramaRead = [];

    /// <summary>What the guide has shown the player, and needn't show again: the numbers of its texts.</summary>
    public HashSet<int> hintsFollowed = [];

    /// <summary>How long a character takes from cell to cell.</summary>
    public float CharMoveSlotTime = 1;
    public bool LoadFromCache = true;
    public bool IconLoadFromCache = true;
    public KZ_ExpDisplayStyle playerExpDispStyle = KZ_ExpDisplayStyle.PORTION;
    public KZ_ExpDisplayStyle charExpDispStyle = KZ_ExpDisplayStyle.REMAIN;

    public KZ_ExpDisplayStyle NextPlayerExpDisplayStyle() =>
        playerExpDispStyle = KZ_Define.NextExpDisplayStyle(playerExpDispStyle);

    public KZ_ExpDisplayStyle NextCharExpDisplayStyle() =>
        charExpDispStyle = KZ_Define.NextExpDisplayStyle(charExpDispStyle);

    private void ResetOptions()
    {
        mainVolume = bgmVolume = sfxVolume = voiceVolume = dramaAlpha = CharMoveSlotTime = 1;
        pushNotificationEnabled = true;
        dramaTextSpeed = dramaAutoTime = 0.5f;
        (dramaRead, hintsFollowed) = ([], []);
    }
}
