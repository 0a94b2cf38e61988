namespace Veltrane.Engine;

/// <summary>Keeps its object on a bone of a figure on a canvas.</summary>
public sealed class BoneFollower : Component
{
    Bone? found;

    public SkeletonGraphic? Figure { get; set; }

    public string Bone
    {
        get;
        set => (field, found) = (value, null);
    } = "";

    public bool FollowsAngle { get; set; }

    /// <summary>Looks the bone up anew, after the figure was given other data.</summary>
    public void Initialize() => found = null;

    protected override void OnLateFrame()
    {
        if (Figure is not { IsDestroyed: false, Skeleton: { } skeleton } figure || (found ??= skeleton.FindBone(Bone)) is not { } bone)
        {
            return;
        }

        Object.Position = figure.Object.ToWorld(new System.Numerics.Vector3(bone.Position * figure.UnitScale, 0));
        if (FollowsAngle)
        {
            Object.LocalAngles = Object.LocalAngles with { Z = bone.WorldAngle };
        }
    }
}
