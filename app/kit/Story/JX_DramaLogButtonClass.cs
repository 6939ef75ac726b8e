namespace Lanterns.App;

/// <summary>A line of the back-log. A button plays its voice again.</summary>
public sealed class JX_DramaLogButtonClass : Component
{
    public string voice { get; set; } = "";

    public KZ_VoicePlayer? VoicePlayer { get; set; }

    public void ButtonClick()
    {
        if (voice.Length > 0)
        {
            VoicePlayer?.Speak(voice);
        }
    }
}
