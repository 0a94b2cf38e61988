using System.Numerics;
using static Veltrane.Client.ZVCUIModuleContractResult.GACHA_SEQUENCE;

namespace Veltrane.Client;

// The film of the opening follows the pointer; let go beyond its middle, it runs on by itself.
public sealed partial class ZVCUIModuleContractResult : IPotentialDrag, IPointerDown, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Units of the canvas, so that the way is the same in every window.</summary>
    const float SecondsPerUnit = 0.003f;
    const float ShakeTime = 1;
    const float ReturnTime = 0.1f;

    Vector3 m_ShakeObjectOriPos;
    Tween? shaking;
    float m_fAniEndTime;
    float m_fMoveY;
    float m_fOffset;
    bool m_bDragging;
    float m_fStartVal;
    float m_fEndVal;

    public float m_fMoveRate = 1;
    public float m_fAutoMoveSpeed = 3;

    /// <summary>How near to its end, in seconds, a run counts as done.</summary>
    public float m_fAutoMoveOffSet = 0.03f;
    public bool m_bShakeCharacter = true;
    public ObjectShake? m_ObjectShake;

    TrackEntry? Film => m_SkeletonGraphicMain.State?.GetCurrent(0);

    public void OnInitializePotentialDrag(PointerEventData eventData) => eventData.UseDragThreshold = false;

    public void OnPointerDown(PointerEventData eventData)
    {
        if (m_curState is BASE or IDLE)
        {
            UpdateAniState(DRAG);
        }
    }

    public void OnBeginDrag(PointerEventData eventData)
    {
        if (m_curState == DRAG && m_SkeletonGraphicMain.State?.SetAnimation(0, nameof(BASE2), loop: false) is { } film)
        {
            (m_fAniEndTime, film.TimeScale, film.TrackTime) = (film.AnimationEnd, 0, 0);
            (m_fMoveY, m_fOffset) = (0, 0);
        }
    }

    public void OnDrag(PointerEventData eventData)
    {
        if (m_curState == DRAG)
        {
            m_bDragging = true;
            m_fOffset += m_fMoveRate * eventData.Delta.Y * Object.Size.Y / Screen.Height;
            m_fMoveY = m_fOffset * -SecondsPerUnit;
            MoveTrack(m_fMoveY);
        }
    }

    public void OnEndDrag(PointerEventData eventData)
    {
        if (m_curState != DRAG || !m_bDragging)
        {
            return;
        }

        m_bDragging = false;
        shaking?.Stop();
        m_ObjectShake?.trTarget.TweenLocal(m_ShakeObjectOriPos, ReturnTime);
        var isOpen = m_fMoveY > m_fAniEndTime / 2;
        m_curState = isOpen ? AUTO_PLAY : AUTO_BACK;
        (m_fStartVal, m_fEndVal) = (Math.Clamp(m_fMoveY, 0, m_fAniEndTime), isOpen ? m_fAniEndTime : 0);
        (m_fOffset, m_fMoveY) = (0, 0);
    }

    protected override void OnFrame()
    {
        if (m_curState == DRAG && m_bDragging)
        {
            ShakeWithProgress();
        }
        else if (m_curState is AUTO_PLAY or AUTO_BACK)
        {
            m_fStartVal = float.Lerp(m_fStartVal, m_fEndVal, Math.Min(1, Time.Delta * m_fAutoMoveSpeed));
            MoveTrack(m_fStartVal);
            if (m_curState == AUTO_PLAY && m_fStartVal >= m_fAniEndTime - m_fAutoMoveOffSet)
            {
                SetCachaResult();
            }
            else if (m_curState == AUTO_BACK && m_fStartVal <= m_fAutoMoveOffSet)
            {
                UpdateAniState(DRAG);
            }
        }
    }

    void MoveTrack(float time)
    {
        if (Film is { } film)
        {
            film.TrackTime = Math.Clamp(time, 0, film.AnimationEnd);
        }
    }

    void ShakeWithProgress()
    {
        var progress = m_fAniEndTime > 0 ? Math.Min(1, m_fMoveY / m_fAniEndTime) : 0;
        if (!m_bShakeCharacter || m_ObjectShake is not { } shake || progress <= shake.startValue || progress > shake.endValue)
        {
            return;
        }

        var part = (progress - shake.startValue) / (shake.endValue - shake.startValue);
        shaking?.Stop();
        shaking = shake.trTarget.ShakePosition(
            ShakeTime,
            new Shake(
                Vector3.Lerp(shake.startStrength, shake.endStrength, part),
                (int)float.Lerp(shake.startVibrato, shake.EndVibrato, part),
                float.Lerp(shake.startRandomness, shake.endRandomness, part)
            )
        );
    }

    /// <summary>What trembles while the player pulls, between two points of the way (0 to 1), and how much at each.</summary>
    [LayoutRecord]
    public sealed class ObjectShake
    {
        public SceneObject trTarget = null!;
        public float startValue;
        public float endValue = 1;
        public Vector3 startStrength;
        public Vector3 endStrength;
        public int startVibrato = 10;
        public int EndVibrato = 10;
        public float startRandomness = 90;
        public float endRandomness = 90;
    }
}
