namespace Veltrane.Engine;

/// <summary>A skeleton with the movements it plays: what the figures of the world and of canvases have in common.</summary>
public sealed class SkeletonFigure
{
    readonly BonePose[] shown;
    readonly BonePose[] before;
    int changes;
    int visit = -1;
    float blended;
    float blendTime;

    public SkeletonFigure(SkeletonData data)
    {
        Skeleton = new Skeleton(data);
        State = new AnimationState(data);
        (shown, before) = (new BonePose[data.Bones.Count], new BonePose[data.Bones.Count]);
    }

    public Skeleton Skeleton { get; }

    public AnimationState State { get; }

    /// <summary>After each update of the pose.</summary>
    public event Action? Updated;

    /// <param name="seconds">0 shows at once what was set.</param>
    /// <param name="newVisit">Another number than before: the figure was away, and nothing flows from its old pose.</param>
    public void Step(float seconds, int newVisit)
    {
        State.Advance(seconds);
        State.Apply(Skeleton);
        Blend(seconds, newVisit);
        State.Tell();
        Updated?.Invoke();
    }

    void Blend(float seconds, int newVisit)
    {
        if (changes != State.Changes)
        {
            changes = State.Changes;
            shown.CopyTo(before, 0);
            (blended, blendTime) = (0, State.GetCurrent(0)?.Animation.Blend ?? 0);
        }

        if (visit != newVisit)
        {
            (visit, blendTime) = (newVisit, 0);
        }

        var pose = Skeleton.Pose;
        blended += seconds;
        if (blended < blendTime)
        {
            var part = Eases.Evaluate(Ease.OutQuad, blended / blendTime);
            for (var i = 0; i < pose.Length; i++)
            {
                pose[i] = BonePose.Lerp(before[i], pose[i], part);
            }
        }

        pose.CopyTo(shown);
    }
}
