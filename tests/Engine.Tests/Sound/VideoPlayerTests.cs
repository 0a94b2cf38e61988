using System.Runtime.InteropServices;
using SkiaSharp;

namespace Veltrane.Engine.Tests;

public class VideoPlayerTests
{
    const int FramesPerSecond = 12;

    /// <summary>Its pictures build on each other.</summary>
    static readonly string File = Path.Combine(
        ContentFolder.FindRepository(AppContext.BaseDirectory),
        "content/ASSET_RAW/Movie/MainStream_Transition.webp"
    );

    [Fact]
    public void Each_moment_shows_its_own_picture_also_after_a_slow_frame_and_from_the_start_again()
    {
        World.Reset();
        var player = new SceneObject("Player").Attach(new VideoPlayer { File = File, Loop = true });
        player.Play();
        var seconds = 0f;
        foreach (var step in new[] { 0.01f, 0.09f, 0.09f, 0.3f, 0.09f, 0.3f, 0.3f, 0.01f, 0.09f })
        {
            World.Step(step);
            seconds += step;
            Assert.True(Decode((int)(seconds % 1 * FramesPerSecond)).AsSpan().SequenceEqual(player.Picture!.Pixels), $"{seconds} s");
        }

        player.Stop();
    }

    static byte[] Decode(int index)
    {
        using var codec = SKCodec.Create(File);
        var format = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[format.BytesSize];
        var pinned = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        codec.GetPixels(format, pinned.AddrOfPinnedObject(), new SKCodecOptions(index));
        pinned.Free();
        return pixels;
    }
}
