using OggVorbisEncoder;

namespace Lanterns.Content.Sound;

/// <summary>Packs a tape as Ogg Vorbis, exactly as long as the tape: a loop must not gain or lose a sample.</summary>
internal static class VorbisFile
{
    // Every Ogg stream carries a number. A fixed one keeps the bytes alike from build to build.
    private const int Serial = 1;

    // The encoder swallows half a long block while it gets going.
    private const int Lead = 1024;

    private const int Block = 1024;

    public static byte[] Pack(Tape tape)
    {
        // The encoder knows its way with two channels only; two equal ones cost hardly more than one.
        VorbisInfo info = VorbisInfo.InitVariableBitRate(tape.Channels.Length, Tape.Rate, .4f);
        var stream = new OggStream(Serial);
        var file = new MemoryStream();
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        Write(stream, file, flush: true);

        float[][] samples = [.. tape.Channels.Select(channel => Led(channel, tape.Loops))];
        ProcessingState state = ProcessingState.Create(info);
        for (int start = 0; start < samples[0].Length; start += Block)
        {
            state.WriteData(samples, Math.Min(Block, samples[0].Length - start), start);
            Drain(state, stream, file);
        }
        state.WriteEndOfStream();
        Drain(state, stream, file);
        Write(stream, file, flush: true);
        return file.ToArray();
    }

    // A loop is led in by its own end, so that the codec sees no jump at the seam.
    private static float[] Led(float[] channel, bool loops)
    {
        float[] led = new float[Lead + channel.Length];
        channel.CopyTo(led, Lead);
        for (int i = 0; loops && i < Lead; i++)
        {
            led[i] = channel[^(Lead - i)];
        }
        return led;
    }

    private static void Drain(ProcessingState state, OggStream stream, Stream file)
    {
        while (!stream.Finished && state.PacketOut(out OggPacket packet))
        {
            stream.PacketIn(packet);
            Write(stream, file, flush: false);
        }
    }

    private static void Write(OggStream stream, Stream file, bool flush)
    {
        while (stream.PageOut(out OggPage page, flush))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
