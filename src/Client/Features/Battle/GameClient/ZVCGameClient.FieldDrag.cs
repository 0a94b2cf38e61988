using System.Numerics;
using static Veltrane.Client.ZVM_GAME_CAMERA_MODE;

namespace Veltrane.Client;

// A drag on the field aims the selected card. Without one it moves the camera, which coasts on after a flick.
public sealed partial class ZVCGameClient
{
    const float WhileHeld = 99999;

    /// <summary>Seconds without a move after which lifting the finger is no flick.</summary>
    const float FingerRestTime = 0.1f;

    /// <summary>A flick goes as far as the finger would in this many seconds.</summary>
    const float FlickReach = 0.5f;
    const float FlickTime = 1;

    /// <summary>The camera's x while the player has it.</summary>
    readonly ZVMTrackingFloat m_CameraDrag = new();
    bool m_bCameraDrag;
    bool m_bCameraTouchDown;
    Vector2 m_vLastDragPos;
    float m_fCameraStopDragTime;

    // Time, length and direction of the finger's stroke since it last turned or rested.
    float m_CameraDragTime;
    float m_CameraDragDist;
    bool m_CameraDragPositive;

    bool IsUnitCardSelected => Hud.GetSelectUnitDeckIndex() >= 0;

    bool IsShipSkillCardSelected => Hud.GetSelectShipSkillDeckIndex() >= 0;

    public bool IsCardSelected => IsUnitCardSelected || IsShipSkillCardSelected;

    bool DragsCamera => m_ZVM_GAME_CAMERA_MODE == NGCM_DRAG && !IsCardSelected && !IsCameraStopRequired;

    static float LaneUnitsOfPixel => 2 * ZVCCamera.GetCameraSizeNow() / Screen.Height;

    public bool GetCameraTouchDown() => m_bCameraTouchDown;

    public void UI_GAME_CAMERA_TOUCH_DOWN() => m_bCameraTouchDown = true;

    public void UI_GAME_CAMERA_TOUCH_UP() => m_bCameraTouchDown = false;

    public void UI_GAME_CAMERA_DRAG_BEGIN(Vector2 pos)
    {
        m_ZVCEffectManager.StopCutInEffect();
        m_vLastDragPos = pos;
        m_bCameraDrag = true;
        if (IsUnitCardSelected)
        {
            OnDragBeginDeck(pos);
        }
        else if (IsShipSkillCardSelected)
        {
            OnDragBeginShipSkill(pos);
        }
        else if (!IsCameraStopRequired)
        {
            TakeCamera(NGCM_DRAG, WhileHeld);
            PutCameraAt(WithinCameraRange(ZVCCamera.GetPosNowX()));
            GrabCamera();
        }
    }

    public void UI_GAME_CAMERA_DRAG(Vector2 delta, Vector2 pos)
    {
        m_vLastDragPos = pos;
        if (DragsCamera)
        {
            DragCamera(delta.X * LaneUnitsOfPixel);
        }
        else if (IsUnitCardSelected)
        {
            OnDragDeck(pos);
        }
        else if (IsShipSkillCardSelected)
        {
            OnDragShipSkill(pos);
        }
    }

    public void UI_GAME_CAMERA_DRAG_END(Vector2 delta, Vector2 pos)
    {
        m_bCameraDrag = false;
        if (DragsCamera)
        {
            ReleaseCamera();
        }
        else if (IsUnitCardSelected)
        {
            DropUnitCard(Hud.GetSelectUnitDeckIndex());
        }
        else if (IsShipSkillCardSelected)
        {
            DropShipSkillCard(Hud.GetSelectShipSkillDeckIndex());
        }
    }

    /// <summary>A pause takes the field away, so that it never hears of the finger's end.</summary>
    void LetGoOfField()
    {
        m_bCameraTouchDown = false;
        if (IsDraggingCard && IsCardSelected)
        {
            CancelDrags();
            UnselectCards();
        }
        else if (m_bCameraDrag)
        {
            m_bCameraDrag = false;
            TakeCamera(NGCM_DRAG);
        }
    }

    /// <summary>A range narrower than the view has its ends crossed.</summary>
    float WithinCameraRange(float x) => Math.Min(Math.Max(x, CameraLeftEnd), CameraRightEnd);

    void GrabCamera()
    {
        ZVCCamera.StopTrackingCamera();
        m_CameraDrag.SetNowValue(ZVCCamera.GetPosNowX());
        BeginStroke(m_CameraDragPositive);
    }

    void BeginStroke(bool isPositive) => (m_CameraDragTime, m_CameraDragDist, m_CameraDragPositive) = (0, 0, isPositive);

    void DragCamera(float distance)
    {
        TakeCamera(NGCM_DRAG, WhileHeld);
        m_fCameraStopDragTime = 0;
        PutCameraAt(WithinCameraRange(ZVCCamera.GetPosNowX() - distance));
        m_CameraDrag.SetNowValue(ZVCCamera.GetPosNowX());
        if (distance < 0 && m_CameraDragPositive)
        {
            BeginStroke(isPositive: false);
        }
        else if ((distance > 0 && !m_CameraDragPositive) || Math.Abs(distance) < 1)
        {
            BeginStroke(isPositive: true);
        }

        m_CameraDragDist += distance;
    }

    void ReleaseCamera()
    {
        TakeCamera(NGCM_DRAG);
        if (m_CameraDragTime > 0)
        {
            var target = m_CameraDrag.GetNowValue() - FlickReach * m_CameraDragDist / m_CameraDragTime;
            m_CameraDrag.SetTracking(target, FlickTime, TRACKING_DATA_TYPE.TDT_SLOWER);
        }
    }

    void FollowDrag()
    {
        m_fCameraStopDragTime += m_fDeltaTime;
        m_CameraDragTime += m_fDeltaTime;
        m_CameraDrag.Update(m_fDeltaTime);
        var x = WithinCameraRange(m_CameraDrag.GetNowValue());
        PutCameraAt(x);
        ZoomBack();
        if (!m_CameraDrag.IsTracking() && m_fCameraStopDragTime > FingerRestTime)
        {
            m_CameraDrag.SetNowValue(x);
            BeginStroke(m_CameraDragPositive);
        }
    }
}
