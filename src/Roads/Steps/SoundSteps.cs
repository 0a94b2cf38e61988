/*
 * Records the game's sound by putting itself between mixer and audio platform. RecordSound mutes
 * unwanted tracks, writes the head and then installs a source that mixes each buffer and appends
 * it to the file. The head must describe exactly the samples that the mixer delivers, since they
 * are written as they are.
 */
using System.Runtime.InteropServices;

namespace Veltrane.Roads;

public static class SoundSteps
{
    [Step("writes all that is heard from here on into a WAV file; only \"music\", \"effects\" or \"voices\" if one is named")]
    public static void RecordSound(this Road road, string file, string only = "")
    {
        (string Name, Action<float> SetVolume)[] tracks =
        [
            ("music", ZVCSoundManager.SetMusicVolume),
            ("effects", ZVCSoundManager.SetSoundVolume),
            ("voices", ZVCSoundManager.SetVoiceVolume),
        ];
        // "effects" sets music and voices to 0; an empty name leaves every volume alone.
        foreach (var track in tracks.Where(track => only.Length > 0 && track.Name != only))
        {
            track.SetVolume(0);
        }

        // Unbuffered and without a length in its head, so that the file is whole however the road ends.
        var wave = new FileStream(
            Path.GetFullPath(file, road.Options.ShotsFolder),
            FileMode.Create,
            FileAccess.Write,
            FileShare.Read,
            bufferSize: 0
        );
        wave.Write(Head());
        // Mixing comes first because it fills the buffer; the same bytes then go to the file and
        // to the platform.
        App.Platform.Audio.Source = samples =>
        {
            Mixer.Mix(samples);
            wave.Write(MemoryMarshal.AsBytes(samples));
        };
    }

    /// <summary>Two channels of floating-point samples.</summary>
    static byte[] Head()
    {
        const int rate = 44100;
        // Two samples of 4 bytes make a frame of 8, hence 44100 * 8 = 352800 bytes a second in the
        // head.
        const int frame = 2 * sizeof(float);
        using var head = new MemoryStream();
        using var writer = new BinaryWriter(head);
        writer.Write("RIFF"u8);
        writer.Write(uint.MaxValue);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        // The WAV format tag for floating-point samples; with the tag for integers the same bytes
        // would play as noise.
        writer.Write((short)3);
        writer.Write((short)2);
        writer.Write(rate);
        writer.Write(rate * frame);
        writer.Write((short)frame);
        writer.Write((short)(8 * sizeof(float)));
        writer.Write("data"u8);
        writer.Write(uint.MaxValue);
        return head.ToArray();
    }
}
