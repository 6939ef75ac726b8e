namespace Lanterns.App;

internal static class SceneVoice
{
    /// <param name="voice">"0005_Win1", or a path</param>
    public static void Speak(this KZ_VoicePlayer player, string voice)
    {
        if (voice.Contains('/'))
        {
            player.PlayWithPath(voice, alway: true, stop: true);
        }
        else
        {
            player.Play(voice, alway: true, stop: true);
        }
    }
}
