using System.Numerics;

namespace Veltrane.Client;

/// <summary>Shows the character through a strip that widens, like a picture pinned to a wall.</summary>
public sealed class ZVCUICharacterViewEffectPinup : ZVCUICharacterViewEffectBase
{
    const float m_fPipupActiveValueX = 300;
    const float m_fPipupActiveValueY = 3000;

    Mask? m_rRectMask;
    Image? m_PipupMask;
    SceneObject? m_PipupBackGround;
    Tween? opening;

    /// <summary>None where there is nothing to cut with.</summary>
    public SceneObject? GetRectTransform() => GetComponent<Mask>()?.Object;

    public void StartPinupEffect(float fEasingTime)
    {
        if (opening is not { IsRunning: true })
        {
            opening = Widen(m_fPipupActiveValueX, fEasingTime);
        }
    }

    public void ClosePinupEffect(float fEasingTime) => Widen(0, fEasingTime);

    public void SetDeActive() => SetActivePinupObject(false);

    public void SetActivePinupObject(bool bActive)
    {
        m_PipupBackGround?.SetActive(bActive);
        m_PipupMask?.Enabled = bActive;
        m_rRectMask?.Enabled = bActive;
        if (!bActive && m_rRectMask is not null)
        {
            Tweens.Stop(Object);
            Object.SizeDelta = new Vector2(0, m_fPipupActiveValueY);
        }
    }

    public override void SetEffect(ZVCASUIUnitIllust illustration, SceneObject root) { }

    public override void CleanUp(ZVCASUIUnitIllust? illustration, SceneObject? root)
    {
        if (m_rRectMask is not null)
        {
            SetDeActive();
        }
    }

    public override void SetColor(float fR, float fG, float fB, float fA) { }

    protected override void OnCreated()
    {
        m_rRectMask = GetComponent<Mask>();
        m_PipupMask = GetComponent<Image>();
        m_PipupBackGround = Object.Find("PinupBackGround");
        SetDeActive();
    }

    Tween? Widen(float width, float seconds)
    {
        if (m_rRectMask is null)
        {
            return null;
        }

        SetActivePinupObject(true);
        Tweens.Stop(Object);
        var tween = Object.TweenSize(new Vector2(width, m_fPipupActiveValueY), seconds).Eased(Ease.InOutQuart);
        if (seconds <= 0)
        {
            tween.Complete();
        }

        return tween;
    }
}
