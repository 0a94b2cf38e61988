using System.Numerics;
using eAnimation = Veltrane.Client.ZVCASUIUnitIllust.eAnimation;

namespace Veltrane.Client;

public sealed partial class ZVCUICharacterView
{
    bool bTouchEventPossible;
    bool bMovePossible;

    /// <summary>The character reacts. Ships do not.</summary>
    public void TouchIllust()
    {
        if (m_eCurrentUnitType is ZVM_UNIT_TYPE.NUT_NORMAL or ZVM_UNIT_TYPE.NUT_OPERATOR)
        {
            m_ZVCASUIUnitIllust?.SetAnimation(eAnimation.UNIT_TOUCH, loop: false);
            PlayTouchVoice();
        }
    }

    public void PlayTouchVoice()
    {
        if (m_ZVMUnitData is { } unit)
        {
            ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_TOUCH, unit, bIgnoreShowNormalAfterLifeTimeOption: false, bShowCaption: true);
        }
        else
        {
            ZVCUIVoiceManager.PlayVoice(
                VOICE_TYPE.VT_TOUCH,
                m_CurrentIllustUnitID,
                m_CurrentIllustSkinID,
                bIgnoreShowNormalAfterLifeTimeOption: false,
                bShowCaption: true
            );
        }
    }

    void IPointerDown.OnPointerDown(PointerEventData eventData)
    {
        var isFullView = CurrentMode == eMode.CharacterView;
        bTouchEventPossible = !isFullView || Input.TouchCount <= 1;
        bMovePossible = isFullView && bTouchEventPossible;
        EnableScroll(bMovePossible);
    }

    void IPointerUp.OnPointerUp(PointerEventData eventData)
    {
        if (!bTouchEventPossible)
        {
            return;
        }

        if (dOnTouchEvent is null)
        {
            TouchIllust();
        }
        else
        {
            dOnTouchEvent(eventData, this);
        }
    }

    void IBeginDrag.OnBeginDrag(PointerEventData eventData) => bTouchEventPossible = false;

    void IDrag.OnDrag(PointerEventData eventData)
    {
        if (CurrentMode == eMode.CharacterView)
        {
            MoveAndZoom(eventData);
        }

        dOnDragEvent?.Invoke(eventData);
    }

    void IEndDrag.OnEndDrag(PointerEventData eventData) => m_srScrollRect?.OnEndDrag(eventData);

    void IScroll.OnScroll(PointerEventData eventData)
    {
        if (CurrentMode == eMode.CharacterView)
        {
            OnPinchZoom(eventData.Position, scrollSensibility * eventData.ScrollDelta.Y);
        }
    }

    void MoveAndZoom(PointerEventData eventData)
    {
        if (ZVCScenManager.GetScenManager() is { } manager && manager.GetHasPinch())
        {
            OnPinchZoom(manager.GetPinchCenter(), manager.GetPinchDeltaMagnitude());
        }

        if (Input.IsHeld(Key.LeftShift) || Input.IsHeld(Key.RightShift))
        {
            EnableScroll(false);
            OnPinchZoom(eventData.Position, (eventData.Delta.X + eventData.Delta.Y) / Screen.Size.X);
        }
        else if (bMovePossible && m_srScrollRect is { } panning)
        {
            panning.Enabled = true;
            if (!panning.IsDragging)
            {
                panning.OnBeginDrag(eventData);
            }

            panning.OnDrag(eventData);
        }
    }
}
