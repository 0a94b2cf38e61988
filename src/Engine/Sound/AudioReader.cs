using System.Buffers.Binary;
using System.Text;
using NVorbis;

namespace Veltrane.Engine;

/// <summary>Sounds of the content: Ogg Vorbis, or WAV with 16-bit samples.</summary>
static class AudioReader
{
    /// <summary>Seconds from which a sound is decoded while it plays.</summary>
    const int LongSound = 15;

    public static AudioClip? ReadOgg(AssetFile file) => ReadOgg(file, speed: 1);

    public static AudioClip? ReadOgg(AssetFile file, float speed)
    {
        try
        {
            var data = file.Data.ToArray();
            var decoder = new VorbisReader(new MemoryStream(data, writable: false));
            var rate = Math.Max(1, (int)(decoder.SampleRate * speed));
            if (decoder.TotalTime.TotalSeconds >= LongSound && rate == Mixer.Rate && decoder.Channels <= 2)
            {
                using (decoder)
                {
                    return new StreamedClip(file.Name, data, decoder.TotalSamples, decoder.Channels);
                }
            }

            return new DecodedClip(file.Name, decoder.TotalSamples * Mixer.Rate / rate, Later.Make(() => Decode(file, decoder, rate)));
        }
        catch (Exception fault) when (fault is InvalidDataException or ArgumentException or EndOfStreamException)
        {
            Complain(file, fault);
            return null;
        }
    }

    public static AudioClip? ReadWav(AssetFile file)
    {
        var data = file.Data.Span;
        var (channels, rate) = (0, 0);
        for (var at = 12; at + 8 <= data.Length && IsWav(data); )
        {
            var name = data.Slice(at, 4);
            var length = BinaryPrimitives.ReadInt32LittleEndian(data[(at + 4)..]);
            var body = data[(at + 8)..];
            if (length < 0)
            {
                break;
            }

            body = body[..Math.Min(length, body.Length)];
            if (name.SequenceEqual("fmt "u8) && body.Length >= 16 && body[14] == 16)
            {
                (channels, rate) = (BinaryPrimitives.ReadInt16LittleEndian(body[2..]), BinaryPrimitives.ReadInt32LittleEndian(body[4..]));
            }
            else if (name.SequenceEqual("data"u8) && channels is 1 or 2 && rate > 0)
            {
                return new DecodedClip(file.Name, Samples.ToPairs(ToFloats(body), channels, rate));
            }

            at += 8 + length + (length & 1);
        }

        EngineLog.Error($"{file.Place}: this is no WAV sound with 16-bit samples");
        return null;
    }

    /// <summary>From a damaged place on there is silence.</summary>
    static float[] Decode(AssetFile file, VorbisReader decoder, int rate)
    {
        using var closing = decoder;
        var samples = new float[decoder.TotalSamples * decoder.Channels];
        try
        {
            for (int count = 0, read = 1; read > 0 && count < samples.Length; count += read)
            {
                read = decoder.ReadSamples(samples, count, samples.Length - count);
            }
        }
        catch (Exception fault)
        {
            Complain(file, fault);
        }

        return Samples.ToPairs(samples, decoder.Channels, rate);
    }

    static void Complain(AssetFile file, Exception fault) =>
        EngineLog.Error($"{file.Place}: this is no Ogg Vorbis sound ({fault.Message})");

    static bool IsWav(ReadOnlySpan<byte> data) =>
        Encoding.ASCII.GetString(data[..4]) == "RIFF" && Encoding.ASCII.GetString(data[8..12]) == "WAVE";

    static float[] ToFloats(ReadOnlySpan<byte> data)
    {
        var samples = new float[data.Length / 2];
        for (var i = 0; i < samples.Length; i++)
        {
            samples[i] = BinaryPrimitives.ReadInt16LittleEndian(data[(i * 2)..]) / 32768f;
        }

        return samples;
    }
}
