using System.Numerics;

namespace Veltrane.Engine.Tests;

public class GameLoopTests
{
    readonly NullPlatform platform = new();
    readonly GameLoop loop;
    readonly List<string> heard = [];

    public GameLoopTests()
    {
        World.Reset();
        loop = new GameLoop(platform);
        App.FocusChanged += focus => heard.Add($"focus {focus}");
        App.Paused += paused => heard.Add($"paused {paused}");
    }

    [Fact]
    public void Focus_and_pause_are_told_once_and_frames_go_on()
    {
        loop.RunFrame();
        (platform.HasFocus, platform.IsMinimized) = (false, true);
        loop.RunFrame();
        loop.RunFrame();
        (platform.HasFocus, platform.IsMinimized) = (true, false);
        loop.RunFrame();

        Assert.Equal(["focus False", "paused True", "focus True", "paused False"], heard);
        Assert.Equal(4, Time.Frame);
    }

    [Fact]
    public void A_minimised_window_is_not_drawn_and_stays_laid_out_as_it_was()
    {
        loop.RunFrame();
        (platform.IsMinimized, platform.ScreenSize) = (true, Vector2.One);
        Picture.RequestScreen(_ => heard.Add("drawn"));
        loop.RunFrame();
        Assert.Equal(("paused True", new Vector2(1920, 1080)), (heard.Single(), Screen.Size));

        platform.IsMinimized = false;
        loop.RunFrame();
        Assert.Equal((3, Vector2.One), (heard.Count, Screen.Size));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Closing_the_window_and_quitting_take_the_same_way_out(bool byWindow)
    {
        World.Quitting += () => heard.Add("settings saved");
        World.Quitting += () => throw new InvalidOperationException("on purpose");
        World.Quitting += () => heard.Add($"quitting after {Time.Frame}, {World.Roots.Count} object");
        new SceneObject("Quitter").Attach(
            new Quitter
            {
                End = () => heard.Add("destroyed"),
                ByWindow = byWindow,
                Platform = platform,
            }
        );

        loop.Run();

        Assert.Equal(["quitting after 3, 1 object", "settings saved", "destroyed"], heard);
        Assert.Empty(World.Roots);
    }

    [Fact]
    public void Without_a_sound_card_frames_ask_for_just_the_samples_they_last()
    {
        var samples = 0;
        platform.Audio.Source = block => samples += block.Length / 2;
        platform.FrameTime = 1f / 60;
        for (var i = 0; i < 600; i++)
        {
            loop.RunFrame();
        }

        Assert.InRange(samples, 440_990, 441_010);
    }

    sealed class Quitter : Component
    {
        public required Action End { get; init; }

        public required NullPlatform Platform { get; init; }

        public bool ByWindow { get; init; }

        protected override void OnFrame()
        {
            if (Time.Frame < 3)
            {
                return;
            }

            if (ByWindow)
            {
                Platform.IsCloseWanted = true;
            }
            else
            {
                App.Quit();
            }
        }

        protected override void OnDestroyed() => End();
    }
}
