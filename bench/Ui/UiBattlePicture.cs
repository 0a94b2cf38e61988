namespace Veltrane.Bench;

/// <summary>How often a second a full battle screen is drawn at 1280 x 720, on whatever draws here; often that is no graphics card.</summary>
public sealed class UiBattlePicture : UiFigure
{
    const string What = "battle picture at 1280 x 720";

    public override void Measure(Figures figures)
    {
        if (!RaylibPlatform.HasDisplay)
        {
            Figures.Say(What, "not measured, there is no display (xvfb-run brings one)");
            return;
        }

        using var loop = new GameLoop(new RaylibPlatform("Bench", 1280, 720, sound: false));
        BattlePicture.Create();
        var frames = FrameTimes.Measure(loop.RunFrame);
        figures.AtLeast(What, 1000 / frames.Milliseconds, "frames a second", 40);
        figures.AtMost("garbage of such a frame", frames.Bytes, "bytes", 0);
        if (Environment.GetEnvironmentVariable("BENCH_PICTURE") is { } file)
        {
            Picture.RequestScreen(picture => picture?.SavePng(file));
            loop.RunFrame();
        }
    }
}
