/*
 * Moves an illustration that has no lines. OnCreated hooks up the touch and OnActivated plays
 * START; both, like SetAnimation, go through PlayOnce, which returns to defaultAnimation
 * afterwards.
 */
namespace Veltrane.Client;

/// <summary>An illustration without lines: it greets when it is shown, and answers a touch.</summary>
public sealed class ZVCUINPCSpineIllust : Component
{
    public SkeletonGraphic? m_spUnitIllust;
    public bool m_bUseTouch = true;

    [NotInLayout]
    public OnTouch? m_dOnTouch;

    public string defaultAnimation = Illustrations.Idle;

    public delegate void OnTouch();

    public void TouchIllust()
    {
        // The callback depends on the animation: without a TOUCH in the skeleton, the default loop
        // starts again and nobody is told.
        if (m_spUnitIllust.PlayOnce("TOUCH", defaultAnimation))
        {
            m_dOnTouch?.Invoke();
        }
    }

    public void SetAnimation(string animName) => m_spUnitIllust.PlayOnce(animName, defaultAnimation);

    public void SetDefaultAnimation(string animName)
    {
        // A name that the skeleton lacks becomes IDLE, since this value is what later animations
        // return to. The setup pose clears what the former animation has left on the skeleton.
        defaultAnimation = HasAnimation(animName) ? animName : Illustrations.Idle;
        m_spUnitIllust?.Skeleton?.SetToSetupPose();
        m_spUnitIllust?.State?.SetAnimation(0, defaultAnimation, loop: true);
    }

    public string GetCurrentAnimationName() => m_spUnitIllust?.State?.GetCurrent(0)?.Animation.Name ?? "";

    public bool HasAnimation(string animName) => m_spUnitIllust.HasAnimation(animName);

    protected override void OnCreated()
    {
        if (m_bUseTouch && m_spUnitIllust is not null)
        {
            // Triggers that already sit on the illustration are preferred; only without them does
            // this object's own set serve, and it is added if need be.
            var triggers = m_spUnitIllust.GetComponent<PointerTriggers>() ?? Illustrations.TriggersOf(Object);
            Illustrations.AnswerTouch(m_spUnitIllust, triggers, TouchIllust);
        }
    }

    protected override void OnActivated() => SetAnimation("START");
}
