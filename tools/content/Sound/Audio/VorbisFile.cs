using OggVorbisEncoder;

namespace Lanterns.Content.Sound;

/// <summary>Encodes a tape as Ogg Vorbis, with exactly the same length: a loop must not gain or lose a sample.</summary>
internal sealed class VorbisFile
{
    // Every Ogg stream has a serial number. A fixed one gives the same bytes in every build.
    private const int Serial = 1;

    private const float Quality = .4f;

    // The encoder drops half a long block at the start.
    private const int Lead = 1024;

    private const int Block = 1024;

    private readonly MemoryStream file = new();
    private readonly OggStream stream = new(Serial);

    private VorbisFile()
    {
    }

    public static byte[] Pack(Tape tape)
    {
        // The encoder fails with one channel; two identical ones are hardly larger.
        float[][] samples = [.. tape.Channels.Select(channel => Led(channel, tape.Loops))];
        var file = new VorbisFile();
        file.Write(samples.Length == 1 ? [samples[0], samples[0]] : samples);
        return file.file.ToArray();
    }

    // Start a loop with its own end, so that the encoder sees no jump at the seam.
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

    private void Write(float[][] samples)
    {
        VorbisInfo info = VorbisInfo.InitVariableBitRate(samples.Length, Tape.Rate, Quality);
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        WritePages(flush: true);

        ProcessingState state = ProcessingState.Create(info);
        for (int start = 0; start < samples[0].Length; start += Block)
        {
            state.WriteData(samples, Math.Min(Block, samples[0].Length - start), start);
            WritePackets(state);
        }
        state.WriteEndOfStream();
        WritePackets(state);
        WritePages(flush: true);
    }

    private void WritePackets(ProcessingState state)
    {
        while (!stream.Finished && state.PacketOut(out OggPacket packet))
        {
            stream.PacketIn(packet);
            // The first sound gets its own page: players that count samples from the end of the first page then find the right
            // end.
            WritePages(flush: packet.GranulePosition == 0);
        }
    }

    private void WritePages(bool flush)
    {
        while (stream.PageOut(out OggPage page, flush))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
