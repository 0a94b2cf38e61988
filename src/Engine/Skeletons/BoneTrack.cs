namespace Veltrane.Engine;

enum BoneChannel
{
    Angle,
    X,
    Y,
    ScaleX,
    ScaleY,
}

/// <summary>One number of one bone over time: added to the setup pose, or multiplied with its scale.</summary>
sealed record BoneTrack(int Bone, BoneChannel Channel, Curve Curve)
{
    public void Apply(Span<BonePose> pose, float time)
    {
        ref var bone = ref pose[Bone];
        var value = Curve.Evaluate(time);
        switch (Channel)
        {
            case BoneChannel.Angle:
                bone.Angle += value;
                break;
            case BoneChannel.X:
                bone.X += value;
                break;
            case BoneChannel.Y:
                bone.Y += value;
                break;
            case BoneChannel.ScaleX:
                bone.ScaleX *= value;
                break;
            default:
                bone.ScaleY *= value;
                break;
        }
    }
}
