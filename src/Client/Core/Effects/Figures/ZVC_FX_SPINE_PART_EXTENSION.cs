/*
 * Plays the part's movement in step with one movement of the base. Start events of the base decide
 * which track entry is followed, and each update of the base then sets the part's clock from that
 * entry.
 */
namespace Veltrane.Client;

/// <summary>Adds a second figure to one movement of another: it appears at a given moment and keeps to the other's clock.</summary>
public sealed class ZVC_FX_SPINE_PART_EXTENSION : Component
{
    SkeletonFigure? listened;
    TrackEntry? baseEntry;
    TrackEntry? partEntry;

    public SkeletonAnimation? BaseSkeletionAnimation;
    public string BaseAnimationName = "";
    public SkeletonAnimation? PartSkeletonAnimation;
    public string PartAnimationName = "";

    /// <summary>Seconds into the base's movement.</summary>
    public float StartTime;

    protected override void OnCreated()
    {
        PartSkeletonAnimation?.Enabled = false;
        InitEventListener();
    }

    protected override void OnFirstFrame() => InitEventListener();

    protected override void OnDestroyed() => StopListening();

    void InitEventListener()
    {
        // Runs at creation and again on the first frame; without the removal each handler would be
        // subscribed twice.
        StopListening();
        // No part means no subscription, so the handlers may use the part without a null check.
        listened = PartSkeletonAnimation is null ? null : BaseSkeletionAnimation?.Figure;
        listened?.State.Start += OnStart;
        listened?.Updated += OnUpdate;
    }

    void StopListening()
    {
        listened?.State.Start -= OnStart;
        listened?.Updated -= OnUpdate;
    }

    void OnStart(TrackEntry entry)
    {
        // Any other movement that starts, on whichever track, ends the pairing.
        baseEntry = entry.Animation.Name == BaseAnimationName ? entry : null;
        partEntry = baseEntry is null ? null : PartSkeletonAnimation!.State?.SetAnimation(0, PartAnimationName, loop: false);
    }

    void OnUpdate()
    {
        // Null without a followed entry, and null >= 0 is false, so the part hides. With StartTime
        // 0.5, 0.3 gives -0.2 (hidden) and 0.75 gives 0.25 (shown).
        var time = baseEntry?.AnimationTime - StartTime;
        FigureParts.Show(PartSkeletonAnimation!, GetComponent<SkeletonSeparator>(), time >= 0);
        if (time >= 0 && partEntry is not null)
        {
            (partEntry.TimeScale, partEntry.TrackTime) = (baseEntry!.TimeScale, time.Value);
            PartSkeletonAnimation!.Step(Time.Delta);
        }
    }
}
