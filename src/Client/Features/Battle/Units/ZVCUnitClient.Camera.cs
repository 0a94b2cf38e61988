namespace Veltrane.Client;

// The events of a state that move or shake the camera, or darken the map.
public sealed partial class ZVCUnitClient
{
    /// <summary>For a coordinate or the zoom: it stays as it is.</summary>
    const float KeepCamera = -1;

    bool IsCameraDragged => m_ZVCGameClient.GetCameraMode() == ZVM_GAME_CAMERA_MODE.NGCM_DRAG;

    /// <summary>The battle tells of what it does now. Whoever has read that wants to act on it there, and not to look for the place first.</summary>
    public bool SaysSomething => m_UnitStateNow is { m_listZVMEventText.Count: > 0 };

    /// <summary>Called while the unit has the camera's focus. True as long as it wants to keep it.</summary>
    public override bool ProcessCamera()
    {
        if (m_UnitStateNow is not { } state || IsCameraDragged || Options is { ActionCamera: false } || IsPlayerPointing())
        {
            return false;
        }

        var wantsFocus = false;
        foreach (var move in state.m_listZVMEventCameraMove)
        {
            if (IsOpen(move))
            {
                wantsFocus = true;
                if (StateEvents.IsCameraNear(m_UnitSyncData.m_PosX, move.m_fCameraRadius))
                {
                    MoveCamera(move);
                }
            }
        }

        return wantsFocus;
    }

    protected override void ProcessEventCameraMove(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var move in state.m_listZVMEventCameraMove)
        {
            if (!IsCameraDragged && !IsPlayerPointing() && FiresAt(move.m_Condition, move.m_bAnimTime, move.m_fEventTimeMin))
            {
                m_ZVCGameClient.SetCameraMode(ZVM_GAME_CAMERA_MODE.NGCM_FOCUS_UNIT);
                m_ZVCGameClient.m_CameraFocusGameUnitUID = GameUnitUID;
                m_ZVCGameClient.SetCameraNormalTackingWaitTime(0.1f);
            }
        }
    }

    protected override void ProcessEventCameraCrash(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var crash in state.m_listZVMEventCameraCrash)
        {
            if (Fires(crash, bStateEnd))
            {
                StateEvents.Shake(crash, m_UnitSyncData.m_PosX);
            }
        }
    }

    protected override void ProcessEventFadeWorld()
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var fade in state.m_listZVMEventFadeWorld)
        {
            if (EventTimer(fade.m_bAnimTime, fade.m_fEventTimeMin, fade.m_fEventTimeMax))
            {
                m_ZVCGameClient.FadeColor(
                    this,
                    fade.m_fColorR,
                    fade.m_fColorG,
                    fade.m_fColorB,
                    fade.m_fMapColorKeepTime,
                    fade.m_fMapColorReturnTime
                );
            }
        }
    }

    bool IsPlayerPointing() =>
        m_ZVCGameClient.GetDeckDrag()
        || m_ZVCGameClient.GetShipSkillDrag()
        || m_ZVCGameClient.GetDeckTouchDown()
        || m_ZVCGameClient.GetShipSkillDeckTouchDown()
        || m_ZVCGameClient.GetCameraTouchDown();

    void MoveCamera(ZVMEventCameraMove move)
    {
        var place = m_UnitSyncData;
        var x = move.m_fPosXOffset == KeepCamera ? KeepCamera : place.m_PosX + (Facing * (move.m_fPosXOffset + Templet.m_SpriteOffsetX));
        var y = place.m_PosZ + place.m_JumpYPos + move.m_fPosYOffset + Templet.m_SpriteOffsetY;
        ZVCCamera.TrackingPos(move.m_fMoveTrackingTime, x, move.m_fPosYOffset == KeepCamera ? KeepCamera : y, KeepCamera);
        if (move.m_fZoom != KeepCamera)
        {
            ZVCCamera.TrackingZoom(move.m_fZoomTrackingTime, ZVCCamera.GetCameraSizeOrg() + move.m_fZoom);
        }

        if (move.m_fFocusBlur > 0)
        {
            ZVCCamera.SetFocusBlur(move.m_fFocusBlur, x, y + (Templet.m_UnitSizeY * 0.7f), place.m_PosZ);
        }
    }
}
