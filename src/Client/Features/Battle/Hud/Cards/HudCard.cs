using System.Numerics;

namespace Veltrane.Client;

/// <summary>A place at the foot of the HUD, and the card that lies on it. The card gives way to a press and follows a drag.</summary>
public abstract class HudCard : Component
{
    protected const float SelectedScale = 1.1f;
    const float PressedScale = 0.9f;
    const float TouchTime = 0.1f;

    /// <summary>So far from its place a dragged card has shrunk to nothing, and what it stands for shows on the field.</summary>
    const float VanishDistance = 200;

    readonly ZVMTrackingFloat m_TouchScale = new();
    float m_fMoveScale = 1;
    bool m_bEventControl;

    /// <summary>The card itself. Its animator has the state "READY".</summary>
    public Animator m_Card = null!;

    public int m_Index { get; private set; }

    protected ZVCGameHud? m_ZVCGameHud { get; private set; }

    protected virtual float DealScale => 1;

    public void InitUI(ZVCGameHud cZVCGameHud, int index) => (m_ZVCGameHud, m_Index) = (cZVCGameHud, index);

    public virtual void Init()
    {
        m_bEventControl = false;
        m_TouchScale.SetNowValue(1);
        PutBack();
    }

    /// <param name="bEventControl">A scripted event asks. What it has hidden, only it can show again.</param>
    public void SetActive(bool bActive, bool bEventControl)
    {
        if (!bActive || bEventControl || !m_bEventControl)
        {
            m_bEventControl = bEventControl;
            Object.SetActive(bActive);
        }
    }

    public void TouchDown() => EaseScale(PressedScale);

    public void TouchUp() => EaseScale(1);

    public void MoveTo(Vector2 screenPoint)
    {
        if (ScreenPoints.TryToLocal(Object, screenPoint, null, out var point))
        {
            var offset = point - Object.Rect.Center;
            m_Card.Object.AnchoredPosition = offset;
            m_fMoveScale = Math.Max(1 - (offset.Length() / VanishDistance), 0);
        }
    }

    public virtual void Update(float fDeltaTime)
    {
        m_TouchScale.Update(fDeltaTime);
        var scale = m_fMoveScale * m_TouchScale.GetNowValue() * DealScale;
        m_Card.Object.LocalScale = new Vector3(scale, scale, 1);
    }

    protected void EaseScale(float scale) => m_TouchScale.SetTracking(scale, TouchTime, TRACKING_DATA_TYPE.TDT_SLOWER);

    protected void PutBack()
    {
        m_Card.Object.AnchoredPosition = default;
        m_fMoveScale = 1;
    }

    protected void PlayReady() => m_Card.Play("READY");
}
