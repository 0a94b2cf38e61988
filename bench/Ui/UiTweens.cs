using System.Numerics;

namespace Veltrane.Bench;

public sealed class UiTweens : UiFigure
{
    const int Count = 1000;

    public override void Measure(Figures figures)
    {
        for (var i = 0; i < Count; i++)
        {
            new SceneObject("Moved").TweenLocal(new Vector3(100, 50, 0), 0.5f).Eased(Ease.InOutCubic).ThereAndBack();
        }

        var frames = FrameTimes.Measure(static () =>
        {
            World.Step(1f / 60);
            World.EndFrame();
        });
        figures.AtMost("frame with 1,000 tweens", frames.Milliseconds, "ms", 0.5);
        figures.AtMost("garbage of such a frame", frames.Bytes, "bytes", 0);
    }
}
