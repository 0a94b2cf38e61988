/*
 * Turns the bytes of a sound file into a clip, or logs an error and returns null where the head
 * does not fit. For Ogg only the head is read at once: long sounds that need no conversion become
 * a StreamedClip, the rest a DecodedClip whose samples Decode supplies later through OpenOgg and
 * Samples.ToPairs. WAV is converted in full before ReadWav returns.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;
using NVorbis;

namespace Veltrane.Engine;

/// <summary>Sounds of the content: Ogg Vorbis, or WAV with 16-bit samples.</summary>
static class AudioReader
{
    /// <summary>Seconds from which a sound is decoded while it plays.</summary>
    const int LongSound = 15;

    public static AudioClip? ReadOgg(AssetFile file) => ReadOgg(file, speed: 1);

    /// <summary>Only the first and the last page are looked at now: opening a decoder takes longer than a frame has.</summary>
    public static AudioClip? ReadOgg(AssetFile file, float speed)
    {
        if (OggHead.Read(file.Data.Span) is not { } head)
        {
            Complain(file, "it has no such head");
            return null;
        }

        // Speed works by claiming another source rate: at 2, a file of 44,100 counts as 88,200, so
        // half as many pairs come out and it plays twice as fast, and higher. The rate is a
        // divisor below, hence at least 1.
        var rate = Math.Max(1, (int)(head.Rate * speed));
        // Length is judged at the file's own rate: 15 seconds at 44,100 are 661,500 frames.
        return head.FrameCount >= (long)LongSound * head.Rate && rate == Mixer.Rate && head.Channels <= 2
            ? new StreamedClip(file, head.FrameCount, head.Channels)
            : new DecodedClip(file.Name, head.FrameCount * Mixer.Rate / rate, Later.Make(() => Decode(file, rate)));
    }

    /// <summary>None, with a line in the log, where the file is damaged.</summary>
    public static VorbisReader? OpenOgg(AssetFile file)
    {
        try
        {
            return new VorbisReader(OpenStream(file.Data));
        }
        catch (Exception fault) when (fault is InvalidDataException or ArgumentException or EndOfStreamException)
        {
            Complain(file, fault.Message);
            return null;
        }
    }

    public static AudioClip? ReadWav(AssetFile file)
    {
        var data = file.Data.Span;
        var (channels, rate) = (0, 0);
        // Chunks follow the 12 bytes of the RIFF head, each with a name and a length of four
        // bytes. The length test must come before IsWav, which slices the first 12 bytes
        // unchecked.
        for (var at = 12; at + 8 <= data.Length && IsWav(data); )
        {
            var name = data.Slice(at, 4);
            var length = BinaryPrimitives.ReadInt32LittleEndian(data[(at + 4)..]);
            var body = data[(at + 8)..];
            if (length < 0)
            {
                // A negative length would move the position backwards.
                break;
            }

            // A chunk that claims more than the file holds is cut to what is there.
            body = body[..Math.Min(length, body.Length)];
            if (name.SequenceEqual("fmt "u8) && body.Length >= 16 && body[14] == 16)
            {
                (channels, rate) = (BinaryPrimitives.ReadInt16LittleEndian(body[2..]), BinaryPrimitives.ReadInt32LittleEndian(body[4..]));
            }
            else if (name.SequenceEqual("data"u8) && channels is 1 or 2 && rate > 0)
            {
                // Reached only after a "fmt " chunk has set channels and rate; sound data before
                // it is passed over.
                return new DecodedClip(file.Name, Samples.ToPairs(ToFloats(body), channels, rate));
            }

            // Chunks are padded to even length: one of 5 bytes moves on by 8 + 5 + 1 = 14.
            at += 8 + length + (length & 1);
        }

        EngineLog.Error($"{file.Place}: this is no WAV sound with 16-bit samples");
        return null;
    }

    /// <summary>From a damaged place on there is silence.</summary>
    static float[] Decode(AssetFile file, int rate)
    {
        using var decoder = OpenOgg(file);
        if (decoder is null)
        {
            return [];
        }

        float[] samples = [];
        try
        {
            // TotalSamples counts per channel. The array starts as zeros, so whatever a fault
            // leaves unread stays silent.
            samples = new float[decoder.TotalSamples * decoder.Channels];
            for (int count = 0, read = 1; read > 0 && count < samples.Length; count += read)
            {
                read = decoder.ReadSamples(samples, count, samples.Length - count);
            }
        }
        catch (Exception fault)
        {
            Complain(file, fault.Message);
        }

        return Samples.ToPairs(samples, decoder.Channels, rate);
    }

    /// <summary>
    /// Reads from the array behind the memory where there is one, and copies only otherwise.
    /// </summary>
    static MemoryStream OpenStream(ReadOnlyMemory<byte> data) =>
        MemoryMarshal.TryGetArray(data, out var part)
            ? new MemoryStream(part.Array!, part.Offset, part.Count, writable: false)
            : new MemoryStream(data.ToArray(), writable: false);

    public static void Complain(AssetFile file, string why) => EngineLog.Error($"{file.Place}: this is no Ogg Vorbis sound ({why})");

    static bool IsWav(ReadOnlySpan<byte> data) =>
        Encoding.ASCII.GetString(data[..4]) == "RIFF" && Encoding.ASCII.GetString(data[8..12]) == "WAVE";

    static float[] ToFloats(ReadOnlySpan<byte> data)
    {
        var samples = new float[data.Length / 2];
        for (var i = 0; i < samples.Length; i++)
        {
            // Scales to -1 up to just below 1: 16384 becomes 0.5. An odd last byte is dropped by
            // the halved length.
            samples[i] = BinaryPrimitives.ReadInt16LittleEndian(data[(i * 2)..]) / 32768f;
        }

        return samples;
    }
}
