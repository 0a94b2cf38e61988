using System.Numerics;

namespace Veltrane.Bench;

public sealed class UiTweens : UiFigure
{
    const int Count = 1000;
    const int Frames = 200;

    public override void Measure(Figures figures)
    {
        for (var i = 0; i < Count; i++)
        {
            new SceneObject("Moved").TweenLocal(new Vector3(100, 50, 0), 0.5f).Eased(Ease.InOutCubic).ThereAndBack();
        }

        Run();
        Run();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var start = Time.SinceStart;
        Run();
        var (time, garbage) = (Time.SinceStart - start, GC.GetAllocatedBytesForCurrentThread() - bytes);
        figures.AtMost("frame with 1,000 tweens", time * 1000 / Frames, "ms", 0.5);
        figures.AtMost("garbage of such a frame", garbage / (double)Frames, "bytes", 0);
    }

    static void Run()
    {
        for (var frame = 0; frame < Frames; frame++)
        {
            World.Step(1f / 60);
            World.EndFrame();
        }
    }
}
