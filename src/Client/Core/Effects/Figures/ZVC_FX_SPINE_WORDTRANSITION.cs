namespace Veltrane.Client;

/// <summary>Wipes a picture in as far as a bone is turned, so that a movement can time it.</summary>
public sealed class ZVC_FX_SPINE_WORDTRANSITION : Component
{
    Bone? targetBone;

    /// <summary>The image gets a copy of it; none: its own material is written to.</summary>
    public Material? wordMat;
    public SkeletonGraphic uiGraphic = null!;
    public string boneName = "";
    public Image wordImage = null!;

    /// <summary>Degrees at which all is shown. Between this and a full turn nothing is.</summary>
    public float rotStandard = 270;

    protected override void OnFirstFrame()
    {
        targetBone = uiGraphic.Skeleton?.FindBone(boneName);
        wordImage.Material = wordMat?.Copy() ?? wordImage.Material;
    }

    protected override void OnFrame()
    {
        if (targetBone is { Angle: var targetRot })
        {
            var wordRot = targetRot > rotStandard && targetRot < 360 ? -1 : targetRot;
            wordImage.Material?.Set("_subIntense", wordRot / rotStandard);
        }
    }
}
