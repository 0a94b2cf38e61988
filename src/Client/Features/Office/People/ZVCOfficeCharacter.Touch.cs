using System.Numerics;

namespace Veltrane.Client;

// Taps, and the hand that lifts him.
public partial class ZVCOfficeCharacter : IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    readonly LongPress hold = new();
    float m_fGrabWaitTime;
    Vector3 m_touchLocalOffset;

    public bool m_bCanTouch = true;
    public bool m_bCanGrab = true;
    public Graphic? m_gpTouchTarget;

    /// <summary>Seconds of a press until the ring shows.</summary>
    public float GRAB_WAIT_TIME = 0.2f;

    /// <summary>Seconds until the ring is full.</summary>
    public float grabUITime = 0.5f;

    /// <summary>Answers whether the tap is dealt with.</summary>
    Func<bool>? dOnClick;

    public void SetOnClick(Func<bool>? onClick) => dOnClick = onClick;

    public void SetEnableTouch(bool value) => m_gpTouchTarget?.CatchesHits = value;

    public void OnPointerDown(PointerEventData eventData)
    {
        // The signs over his head take clicks, too, but none while the room is being furnished.
        if (m_eState == State.AI && m_gpTouchTarget?.CatchesHits != false)
        {
            SetState(State.WaitGrab, bForce: false);
            hold.Begin(eventData.Position);
            m_touchLocalOffset = Object.LocalPosition - m_OfficeBuilding.m_Floor.GetLocalPosFromScreenPos(eventData.Position);
        }
    }

    public void OnPointerUp(PointerEventData eventData)
    {
        if (m_eState == State.WaitGrab && m_fGrabWaitTime < GRAB_WAIT_TIME && !OnTouchAction() && m_bCanTouch)
        {
            PlayTouchAnimation();
            PlayTouchVoice();
        }

        SetState(State.AI, bForce: false);
    }

    /// <summary>Here so that the room does not take the drag.</summary>
    public void OnBeginDrag(PointerEventData eventData) { }

    public void OnDrag(PointerEventData eventData)
    {
        if (m_eState == State.Grab)
        {
            var floor = m_OfficeBuilding.m_Floor;
            Object.LocalPosition = floor.Object.ClampLocalPos(floor.GetLocalPosFromScreenPos(eventData.Position) + m_touchLocalOffset);
        }
    }

    public void OnEndDrag(PointerEventData eventData) => SetState(State.AI, bForce: false);

    public void PlayTouchAnimation() => EnqueueSimpleAni(ZVCASUIUnitIllust.eAnimation.SD_TOUCH, bNow: false);

    /// <returns>Whether the tap is dealt with.</returns>
    protected virtual bool OnTouchAction()
    {
        // A trophy's heart fills unseen, and cannot be taken.
        if (m_UnitData?.CheckOfficeRoomHeartFull() == true && ZVMUnitManager.GetUnitTempletBase(m_UnitData)?.IsTrophy() != true)
        {
            ZVCPacketSender.Send_ZVMPacket_OFFICE_TAKE_HEART_REQ(m_UnitData.m_UnitUID);
            return true;
        }

        if (m_UnitData is null && m_FriendUID > 0)
        {
            ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_INFO_REQ(m_FriendUID, ZVM_DECK_TYPE.NDT_NORMAL);
            return true;
        }

        return dOnClick?.Invoke() ?? false;
    }

    protected virtual void PlayTouchVoice() =>
        ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_TOUCH, m_UnitData, bIgnoreShowNormalAfterLifeTimeOption: false, bShowCaption: true);

    /// <summary>Only his own ring: others may be pressed, or busy, at the same time.</summary>
    void ClearHolding()
    {
        hold.End();
        m_fGrabWaitTime = 0;
    }

    void WaitForGrab()
    {
        if (Input.TouchCount > 1)
        {
            SetState(State.AI, bForce: false);
        }
        else if (m_fGrabWaitTime < GRAB_WAIT_TIME)
        {
            m_fGrabWaitTime += Time.Delta;
        }
        else if (m_bCanGrab && hold.Step(delay: 0, grabUITime))
        {
            SetState(State.Grab, bForce: false);
        }
    }

    void BeHeld()
    {
        PlaySpineAnimation(ZVCASUIUnitIllust.eAnimation.SD_DRAG, loop: true, 1, bDefaultAnim: false);
        if (GetBTValue(GrabEmotion, "") is { Length: > 0 } sign)
        {
            PlayEmotion(sign, 1);
        }
        else
        {
            PlayEmotion(ZVCUIComCharacterEmotion.Type.Sweat, 1);
        }

        UnregisterInteraction();
        Object.SetParent(m_OfficeBuilding.m_Floor.m_rtSelectedFunitureRoot);
    }
}
