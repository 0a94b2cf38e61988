namespace Veltrane.Client;

/// <summary>The same as its base, for a figure on a canvas.</summary>
public sealed class ZVC_FXM_SPINE_ILLUST : ZVC_FXM_SPINE
{
    SkeletonGraphic? skeletonGraphic;

    protected override AnimationState? State => skeletonGraphic?.State;

    protected override bool TakeOver(SceneObject target)
    {
        skeletonGraphic = target.GetComponent<SkeletonGraphic>();
        skeletonGraphic?.Frozen = Enabled;
        return skeletonGraphic is not null;
    }

    protected override void Show(bool shown) => skeletonGraphic!.Color = skeletonGraphic.Color.WithAlpha(shown || !SyncRenderer ? 1 : 0);

    protected override void Step(float seconds) => skeletonGraphic!.Step(seconds);
}
