/*
 * Hooks the skeleton's update event on the first frame and drives the animator from it until
 * destruction.
 */
namespace Veltrane.Client;

/// <summary>Steps an animator whenever a skeleton has moved, at that skeleton's speed.</summary>
public sealed class ZVC_FX_ROOT_STATIC : Component
{
    SkeletonFigure? figure;

    public SkeletonAnimation? skeletonAnimation;
    public Animator? AnimatorStatic;

    protected override void OnFirstFrame()
    {
        // Without an animator the figure stays null and nothing is subscribed, so the handler can
        // rely on both.
        figure = AnimatorStatic is null ? null : skeletonAnimation?.Figure;
        figure?.Updated += OnUpdateComplete;
    }

    protected override void OnDestroyed() => figure?.Updated -= OnUpdateComplete;

    void OnUpdateComplete()
    {
        AnimatorStatic!.Step(Time.Delta);
        AnimatorStatic.Speed = figure!.State.TimeScale;
    }
}
