/*
 * On each activation, puts the configured movement on track 0 of the skeleton components found on
 * the same object, so a reused object does not resume mid-movement.
 */
namespace Veltrane.Client;

/// <summary>Starts one movement from its beginning whenever the object appears.</summary>
public sealed class ZVCComSpineActiveReset : Component
{
    public string m_AnimName = "BASE";
    public bool m_bLoop;

    protected override void OnActivated()
    {
        if (GetComponent<SkeletonAnimation>() is { } figure)
        {
            figure.State?.SetAnimation(0, m_AnimName, m_bLoop);
            // Steps by zero time, so the movement stays at its beginning.
            figure.Step(0);
        }

        if (GetComponent<SkeletonGraphic>() is { } graphic)
        {
            graphic.State?.SetAnimation(0, m_AnimName, m_bLoop);
            graphic.Step(0);
        }
    }
}
