using System.Buffers;

namespace Veltrane.Engine.Tests;

public sealed class MixerTests
{
    readonly AudioSource source;

    public MixerTests()
    {
        World.Reset();
        source = new SceneObject("speaker").AddComponent<AudioSource>();
    }

    /// <summary>Samples that count up from 1, so that each tells its place.</summary>
    static AudioClip Ramp(int frames) =>
        new DecodedClip("ramp", [.. Enumerable.Range(0, frames * 2).Select(static i => ((i / 2) + 1) / 1000f)]);

    /// <summary>What comes out on the left, in thousandths.</summary>
    static int[] Hear(int frames)
    {
        var block = new float[frames * 2];
        Mixer.Mix(block);
        return [.. block.Where(static (_, i) => i % 2 == 0).Select(static sample => (int)MathF.Round(sample * 1000))];
    }

    [Fact]
    public void A_clip_ends_and_a_loop_goes_round()
    {
        source.Clip = Ramp(4);
        source.Play();
        Assert.Equal([1, 2, 3, 4, 0, 0], Hear(6));
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.Play();
        Assert.Equal([1, 2, 3, 4, 1, 2, 3, 4, 1], Hear(9));
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void It_begins_where_it_is_told_to()
    {
        source.Clip = Ramp(44100);
        source.Position = 0.5f;
        source.Play();
        Assert.Equal(0.5f, source.Position);
        Hear(4410);
        Assert.Equal(0.6f, source.Position, 0.0001f);
        source.Position = 0.25f;
        Hear(441);
        Assert.Equal(0.26f, source.Position, 0.0001f);
        source.Play();
        Assert.Equal(0.25f, source.Position, 0.0001f);
    }

    [Fact]
    public void The_same_clip_sounds_twice_at_once_and_volumes_multiply()
    {
        var other = new SceneObject("other").AddComponent<AudioSource>();
        source.Clip = other.Clip = Ramp(40);
        (source.Volume, Mixer.Volume) = (0.5f, 0.5f);
        Hear(1);
        source.Play();
        Hear(4);
        other.Play();
        Assert.Equal([2, 3, 4], Hear(4)[1..]);
    }

    [Fact]
    public void Peaks_make_all_softer_for_a_moment_instead_of_being_cut()
    {
        source.Clip = new DecodedClip(
            "loud",
            [.. Enumerable.Range(0, 88200).Select(static i => i is >= 200 and < 400 ? 2f + (i / 400f) : 0.5f)]
        );
        source.Play();
        var heard = Hear(44100);
        Assert.Equal(500, heard[50]);
        Assert.True(heard.Max() < 1000);
        Assert.InRange(heard[250], 100, 300);
        Assert.Equal(500, heard[^1]);
    }

    [Fact]
    public void Without_a_sound_card_the_frames_bring_it_to_its_end()
    {
        source.Clip = Ramp(4410);
        source.Play();
        World.Step(0.05f);
        Assert.True(source.IsPlaying);
        World.Step(0.06f);
        Assert.False(source.IsPlaying);

        source.Play();
        source.Object.Hide();
        Assert.False(source.IsPlaying);
    }

    static string Music =>
        Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content", "sounds", "ab_music", "ui_lobby", "UI_LOBBY.ogg");

    static AudioClip Read(ReadOnlyMemory<byte> file) =>
        (AudioClip)AssetReaders.Read(new AssetFile("ab_music", "UI_LOBBY", Music, file), ".ogg", typeof(AudioClip))!;

    [Fact]
    public void Music_is_decoded_while_it_plays()
    {
        var music = Read(File.ReadAllBytes(Music));
        source.Clip = music;
        source.Loop = true;
        source.Position = music.Length - 0.1f;
        source.Play();
        Assert.Contains(Hear(44100), static sample => sample > 20);
        Assert.Equal(0.9f, source.Position, 0.01f);
    }

    [Fact]
    public void Music_goes_round_without_a_seam_and_begins_anywhere_to_the_sample()
    {
        var music = Read(File.ReadAllBytes(Music));
        var round = (int)MathF.Round(music.Length * 44100);
        (source.Clip, source.Loop) = (music, true);
        source.Play();
        var heard = Hear((2 * round) + 44100);
        Assert.Contains(heard[..44100], static sample => sample > 20);
        Assert.Equal(heard[..44100], heard[round..(round + 44100)]);
        Assert.Equal(heard[..44100], heard[(2 * round)..]);

        source.Position = 0.25f;
        Assert.Equal(heard[11025..44100], Hear(44100 - 11025));
    }

    [Fact]
    public void No_frame_waits_while_the_mixer_waits_for_a_decoder()
    {
        var file = new SlowFile(File.ReadAllBytes(Music));
        source.Clip = Read(file.Memory);
        var other = new SceneObject("other").AddComponent<AudioSource>();
        other.Clip = Ramp(4);
        var hasPlayed = false;
        var mixer = new Thread(() => Hear(1));
        file.Reading = () =>
        {
            SpinWait.SpinUntil(() => Thread.CurrentThread == mixer || mixer.ThreadState == ThreadState.WaitSleepJoin);
            hasPlayed = Task.Run(other.Play).Wait(TimeSpan.FromSeconds(10));
        };
        source.Play();
        mixer.Start();
        mixer.Join();
        Assert.True(hasPlayed);
    }

    [Theory]
    [InlineData(200, 0)]
    [InlineData(200, 50_000)]
    public void A_damaged_sound_is_silent_and_ends(int headLength, int tailLength)
    {
        var file = File.ReadAllBytes(Music);
        source.Clip = Read((byte[])[.. file[..headLength], .. file[^tailLength..]]);
        source.Play();
        Assert.All(Hear(4410), static sample => Assert.Equal(0, sample));
        Assert.False(source.IsPlaying);
    }

    /// <summary>Something else happens whenever the file is read.</summary>
    sealed class SlowFile(byte[] data) : MemoryManager<byte>
    {
        public Action Reading { get; set; } = static () => { };

        public override Span<byte> GetSpan()
        {
            Reading();
            return data;
        }

        public override MemoryHandle Pin(int elementIndex = 0) => throw new NotSupportedException();

        public override void Unpin() { }

        protected override void Dispose(bool disposing) { }
    }
}
