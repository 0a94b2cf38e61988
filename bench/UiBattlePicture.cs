namespace Veltrane.Bench;

/// <summary>How often a second a full battle screen is drawn at 1280 x 720, on whatever draws here; often that is no graphics card.</summary>
public sealed class UiBattlePicture : UiFigure
{
    const string What = "battle picture at 1280 x 720";
    const double Seconds = 3;

    public override void Measure(Figures figures)
    {
        if (!RaylibPlatform.HasDisplay)
        {
            Figures.Say(What, "not measured, there is no display (xvfb-run brings one)");
            return;
        }

        using var loop = new GameLoop(new RaylibPlatform("Bench", 1280, 720, sound: false));
        BattlePicture.Create();
        for (var i = 0; i < 20; i++)
        {
            loop.RunFrame();
        }

        var frames = 0;
        var work = Environment.CpuUsage.TotalTime;
        var start = Time.SinceStart;
        while (Time.SinceStart - start < Seconds)
        {
            loop.RunFrame();
            frames++;
        }

        Figures.Say("processor time for one of them, all cores together", $"{(Environment.CpuUsage.TotalTime - work).TotalMilliseconds / frames:0.0} ms");
        figures.AtLeast(What, frames / (Time.SinceStart - start), "frames a second", 40);
        if (Environment.GetEnvironmentVariable("BENCH_PICTURE") is { } file)
        {
            Save(loop, file);
        }
    }

    /// <summary>Has to happen within a frame: after the swap the back buffer may hold anything.</summary>
    public static void Save(GameLoop loop, string file)
    {
        new SceneObject("Photographer").Attach(new Photographer { File = file });
        loop.RunFrame();
    }

    sealed class Photographer : Component
    {
        public string File { get; init; } = "";

        protected override void OnFirstFrame() => StartRoutine(Take());

        System.Collections.IEnumerator Take()
        {
            yield return Wait.EndOfFrame;
            Picture.OfScreen()?.SavePng(File);
        }
    }
}
