namespace Veltrane.Client;

/// <summary>Lets an event choose how a figure of the world is cut by masks.</summary>
public sealed class ZVC_FX_SPINE_SPRITE_MASK : Component
{
    public SkeletonAnimation? SkeletonAnimation;

    public MaskInteraction MaskInteraction { get; private set; }

    /// <param name="_state">1: seen only inside, 2: only outside, otherwise everywhere.</param>
    public void SetMaskIntersection(int _state)
    {
        if (SkeletonAnimation != null)
        {
            MaskInteraction = Enum.IsDefined((MaskInteraction)_state) ? (MaskInteraction)_state : MaskInteraction.None;
            FigureParts.RendererOf(SkeletonAnimation).MaskInteraction = MaskInteraction;
        }
    }
}
