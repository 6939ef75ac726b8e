using Lanterns.Content;
using Lanterns.Content.Sound;
using NVorbis;

namespace Lanterns.Tests.Content;

public class SoundTests
{
    [Fact]
    public void A_packed_loop_is_as_long_as_it_was_and_has_no_click_at_its_seam()
    {
        const int Length = 20_000, Waves = 300;
        var tape = new Tape(2, Length, loops: true);
        foreach (float[] channel in tape.Channels)
        {
            for (int i = 0; i < Length; i++)
            {
                channel[i] = (float)(.4 * Math.Sin(2 * Math.PI * i * Waves / Length));
            }
        }

        float[] samples = Unpack(VorbisFile.Pack(tape));

        Assert.Equal(Length, samples.Length);
        Assert.InRange(Math.Abs(samples[0] - samples[^1]), 0, .06);
        Assert.InRange(tape.Channels[0].Zip(samples, (before, after) => Math.Abs(before - after)).Max(), 0, .04);
    }

    [Fact]
    public void What_stands_between_two_beats_is_tied_and_a_phrase_gives_way_at_its_end()
    {
        static Note At(double start, int pitch, bool breath) => new(start, .25, pitch, ' ', .5, IsTune: true, IsBreath: breath);

        List<Note> played = [.. Phrasing.Shape([At(0, 69, true), At(.25, 74, false), At(.5, 76, true), At(.75, 69, false)], 2, ties: true)];

        Assert.Equal([1, 1], played.Select(note => note.Turns!.Count));
        Assert.Equal(74, played[0].Turns![0].Pitch);
        Assert.True(played[1].Turns![0].Loud < played[1].Loud);
    }

    [Fact]
    public void A_soft_section_leaves_the_next_one_as_loud_as_usual()
    {
        Score score = Score.Read("Piece", """
            key D
            beats 2
            tempo 60
            room 1
            form soft usual
            part wood Marimba
            section soft
            chords | D |
            wood | 1 1 |
            wood.loud | 3 |
            section usual
            chords | D |
            wood | 1 1 |
            """);

        double[] loud = [.. Arranger.Arrange(score).Parts.Single().Notes.Select(note => note.Loud)];

        Assert.InRange(loud[2] / loud[0], 1.7, 2.3);
    }

    /// <summary>Both loudspeakers play a mono sound, so its loudness counts twice.</summary>
    [Fact]
    public void One_channel_is_as_loud_as_two_equal_ones()
    {
        Tape one = new(1, Tape.Rate, loops: false), two = new(2, Tape.Rate, loops: false);
        foreach (float[] channel in one.Channels.Concat(two.Channels))
        {
            for (int i = 0; i < channel.Length; i++)
            {
                channel[i] = (float)(.2 * Math.Sin(i * .2));
            }
        }

        Assert.Equal(Loudness.Of(two), Loudness.Of(one), 3);
    }

    /// <summary>Sharp sounds make the encoder switch block sizes, after which some players got the length wrong.</summary>
    [Theory]
    [InlineData("Forge")]
    [InlineData("HitStrong")]
    [InlineData("se_Count_digit")]
    public void A_packed_effect_is_as_long_as_it_was(string name)
    {
        Tape tape = new EffectBook().Pieces(new Larder("")).Single(piece => piece.Name == name).Record();

        Assert.Equal(tape.Length, Unpack(VorbisFile.Pack(tape)).Length);
    }

    [Fact]
    public void Every_character_has_a_voice()
    {
        string root = Directory.CreateTempSubdirectory("voices").FullName;
        Directory.CreateDirectory(Path.Combine(root, "content/data"));
        File.WriteAllText(Path.Combine(root, "content/data/KZ_CharacterDefine.json"), """
            {"character": [
              {"id": 7, "race": 9, "sex": 2, "Voice": {"Apr": ["0007_Appear1"], "Atk": ["0007_Attack1", "0007_Attack2"]}},
              {"id": 8, "race": 9, "sex": 2, "Voice": {"Apr": ["0007_Appear1"]}},
              {"id": 9}]}
            """);

        List<Piece> voices = [.. new VoiceBook().Pieces(new Larder(root))];

        Assert.Equal(
            ["Voice/0007_Appear1", "Voice/0007_Attack1", "Voice/0007_Attack2", "Sound/0007_Hit1", "Sound/0007_Die1"],
            voices.Select(voice => voice.Path));
        Assert.InRange(voices[1].Record().Seconds, .2, 2);
        Directory.Delete(root, recursive: true);
    }

    /// <summary>The left channel.</summary>
    private static float[] Unpack(byte[] file)
    {
        using var reader = new VorbisReader(new MemoryStream(file));
        float[] samples = new float[2 * reader.TotalSamples + 10_000];
        int count = reader.ReadSamples(samples, 0, samples.Length);
        return [.. samples.Take(count).Where((_, i) => i % 2 == 0)];
    }
}
