/*
 * Steers the battle camera by a mode and a wait time. ProcessCamera first lets a focused unit move
 * it, then reads keys and wheel, then either tracks the front or lets RestCamera count the wait
 * down; once that has run out, the mode goes back to normal tracking. Jumps, key pans and dragged
 * cards take the camera through TakeCamera, which sets mode and wait time together. In drag mode
 * FollowDrag has the last word in each pass.
 */
using static Veltrane.Client.ZVM_GAME_CAMERA_MODE;

namespace Veltrane.Client;

// Where the camera should be: with the front of the player's units, unless the player, a skill or a dragged card has taken it.
public sealed partial class ZVCGameClient
{
    /// <summary>For <see cref="ZVCCamera"/>: this coordinate stays.</summary>
    const float Keep = -1;
    const float CameraDepth = -1000;

    /// <summary>Seconds for which the camera stays where the player has put it.</summary>
    const float CameraRestTime = 3;
    const float FocusRestTime = 0.1f;
    const float CameraFollowTime = 3;
    const float CameraZoomTime = 0.2f;

    /// <summary>Lane units per second.</summary>
    const float CameraKeySpeed = 2500;

    /// <summary>Lane units per notch.</summary>
    const float CameraWheelStep = 120;

    ZVM_GAME_CAMERA_MODE m_ZVM_GAME_CAMERA_MODE;
    /// <summary>
    /// Seconds left until normal tracking returns. RestCamera counts them down; tracking and
    /// TakeCamera fill them up.
    /// </summary>
    float m_fCameraNormalTackingWaitTime;

    /// <summary>The unit whose skill moves the camera; 0 for none.</summary>
    public short m_CameraFocusGameUnitUID { get; set; }

    static bool IsCameraStopRequired => ZVCGameEventManager.IsGameCameraStopRequired();

    /// <summary>
    /// A size of 800 and an aspect of 2 give 800. The current size is used, so both ends below move
    /// when the camera zooms.
    /// </summary>
    static float CameraMargin => ZVCCamera.GetCameraSizeNow() * ZVCCamera.GetCameraAspect() * 0.5f;

    /// <summary>
    /// Held off the map's edge by the margin: a map from 0 to 4000 with a margin of 800 has its
    /// ends at 800 and 3200.
    /// </summary>
    float CameraLeftEnd => (m_ZVMMapTemplet?.m_fCamMinX ?? 0) + CameraMargin;

    float CameraRightEnd => (m_ZVMMapTemplet?.m_fCamMaxX ?? 0) - CameraMargin;

    /// <summary>
    /// Of the foremost ally, ships included, who has an enemy within sight. Whoever has run ahead has nothing to show while the ship is
    /// under attack.
    /// </summary>
    float? FightingFrontX
    {
        get
        {
            float? found = null;
            foreach (var ally in m_listZVMUnit)
            {
                if (
                    IsOnField(ally)
                    && !IsEnemy(m_MyTeam, ally.m_UnitDataGame.m_ZVM_TEAM_TYPE)
                    && ally.m_UnitSyncData.m_PosX is var x
                    && (found is null || x > found)
                )
                {
                    // HasEnemyNear walks all units again, so it is asked only for an ally further
                    // ahead than the best so far. One without an enemy near changes nothing:
                    // allies at 100 with an enemy and at 900 without one give 100.
                    found = HasEnemyNear(x) ? x : found;
                }
            }

            return found;
        }
    }

    bool TracksFront => Options is { TrackCamera: true } && GameType != ZVM_GAME_TYPE.NGT_DEV && !IsWatching && !IsPause();

    public ZVM_GAME_CAMERA_MODE GetCameraMode() => m_ZVM_GAME_CAMERA_MODE;

    public void SetCameraMode(ZVM_GAME_CAMERA_MODE mode)
    {
        m_ZVM_GAME_CAMERA_MODE = mode;
        if (mode != NGCM_FOCUS_UNIT)
        {
            m_CameraFocusGameUnitUID = 0;
        }

        // This can only clear the flag, never set it: a mode other than NGCM_DRAG ends a drag that
        // is under way.
        m_bCameraDrag &= mode == NGCM_DRAG;
    }

    public void SetCameraFocusUnit(short gameUnitUID) => m_CameraFocusGameUnitUID = gameUnitUID;

    public void SetCameraFocusUnitOut(short gameUnitUID)
    {
        // Only the unit that holds the focus can give it up, so a late call for another unit does
        // not end the present one.
        if (m_CameraFocusGameUnitUID == gameUnitUID)
        {
            m_CameraFocusGameUnitUID = 0;
        }
    }

    public void SetCameraNormalTackingWaitTime(float seconds) => m_fCameraNormalTackingWaitTime = seconds;

    /// <summary>Of the foremost ally, or of the rearmost that is no ship or tower; the left end when there is none.</summary>
    public float GetTrackingCamPosX(bool bFront)
    {
        float? found = null;
        foreach (var unit in m_listZVMUnit)
        {
            var now = unit.m_UnitSyncData;
            var counts =
                now.m_ZVM_UNIT_PLAY_STATE == ZVM_UNIT_PLAY_STATE.NUPS_PLAY
                && !IsEnemy(m_MyTeam, unit.m_UnitDataGame.m_ZVM_TEAM_TYPE)
                && (bFront || unit.m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL);
            if (counts && (found is null || (bFront ? now.m_PosX > found : now.m_PosX < found)))
            {
                found = now.m_PosX;
            }
        }

        return found ?? m_ZVMMapTemplet?.m_fCamMinX ?? 0;
    }

    public void QuickCamMove(ZVM_GAME_QUICK_MOVE move)
    {
        if (IsCardSelected || IsCameraStopRequired)
        {
            return;
        }

        // An unknown move gives Keep: X stays, but the camera is still taken into drag mode for
        // the rest time.
        JumpCamera(
            move switch
            {
                ZVM_GAME_QUICK_MOVE.NGCQM_LEFT_END => CameraLeftEnd,
                ZVM_GAME_QUICK_MOVE.NGCQM_LEFT => GetTrackingCamPosX(bFront: false),
                ZVM_GAME_QUICK_MOVE.NGCQM_RIGHT => GetTrackingCamPosX(bFront: true),
                ZVM_GAME_QUICK_MOVE.NGCQM_RIGHT_END => CameraRightEnd,
                _ => Keep,
            }
        );
    }

    /// <param name="mapPositionRatio">0 is the left end, 1 the right one.</param>
    public void TutorialForceCamMove(float mapPositionRatio)
    {
        if (!IsCardSelected)
        {
            // With ends at 800 and 3200, a ratio of 0.25 gives 1400; ratios outside 0 to 1 stop at
            // an end.
            JumpCamera(float.Lerp(CameraLeftEnd, CameraRightEnd, Math.Clamp(mapPositionRatio, 0, 1)));
        }
    }

    static void PutCameraAt(float x) => ZVCCamera.SetPos(x, 0, Keep, bTrackingStop: true, bForce: false);

    static void ZoomBack() => ZVCCamera.TrackingZoom(CameraZoomTime, ZVCCamera.GetCameraSizeOrg());

    static bool IsOnField(ZVMUnit unit) => unit.m_UnitSyncData.m_ZVM_UNIT_PLAY_STATE == ZVM_UNIT_PLAY_STATE.NUPS_PLAY;

    bool HasEnemyNear(float x)
    {
        foreach (var unit in m_listZVMUnit)
        {
            // The distance is taken to the enemy's edge, not its middle: 1000 away with a size of
            // 600 leaves 700, which is within a margin of 800.
            if (
                IsOnField(unit)
                && IsEnemy(m_MyTeam, unit.m_UnitDataGame.m_ZVM_TEAM_TYPE)
                // Of a great ship the bow is enough: that is what is shot at.
                && Math.Abs(unit.m_UnitSyncData.m_PosX - x) - ((unit.m_UnitTemplet?.m_UnitSizeX ?? 0) / 2) < CameraMargin
            )
            {
                return true;
            }
        }

        return false;
    }

    void ResetCamera()
    {
        TakeCamera(NGCM_NORMAL_TRACKING);
        m_bCameraTouchDown = false;
        m_fCameraStopDragTime = 0;
        m_CameraDrag.SetNowValue(0);
        BeginStroke(isPositive: true);
    }

    void SetCamera()
    {
        if (m_ZVMMapTemplet is not { } map)
        {
            return;
        }

        ZVCCamera.InitBattle(map.m_fCamMinX, map.m_fCamMaxX, map.m_fCamMinY, map.m_fCamMaxY, map.m_fCamSize, map.m_fCamSizeMax);
        ZVCCamera.EnableBloom(true);
        // The depth is set here; PutCameraAt and the tracking calls pass Keep for it.
        ZVCCamera.SetPos(map.m_fCamMinX, 0, CameraDepth, bTrackingStop: true, bForce: true);
        ResetCamera();
    }

    /// <summary>
    /// Mode and wait time belong together: with a spent wait time, the next RestCamera would put
    /// the mode straight back to normal tracking.
    /// </summary>
    void TakeCamera(ZVM_GAME_CAMERA_MODE mode, float restTime = CameraRestTime)
    {
        SetCameraMode(mode);
        m_fCameraNormalTackingWaitTime = restTime;
    }

    /// <summary>The lane must not move under a dragged card.</summary>
    void HoldCamera()
    {
        // A tracking move that is already running would go on under the card, so it is stopped
        // before the mode changes. The hold wears off after the rest time like other modes; a
        // longer one needs another call.
        ZVCCamera.StopTrackingCamera();
        TakeCamera(NGCM_STOP);
    }

    void JumpCamera(float x)
    {
        m_ZVCEffectManager.StopCutInEffect();
        TakeCamera(NGCM_DRAG);
        PutCameraAt(x);
        GrabCamera();
    }

    void ProcessCamera()
    {
        if (IsCameraStopRequired)
        {
            return;
        }

        if (
            m_ZVM_GAME_CAMERA_MODE == NGCM_FOCUS_UNIT
            && GetUnit(m_CameraFocusGameUnitUID, bChain: true, bPool: false) is ZVCUnitClient focus
            && focus.ProcessCamera()
        )
        {
            // Renewed as long as the unit moves the camera, so the wait begins when it lets go:
            // 0.1 seconds, or 3 if it has something to say.
            m_fCameraNormalTackingWaitTime = focus.SaysSomething ? CameraRestTime : FocusRestTime;
        }

        // Comes before the mode is tested, so that a key press leaves tracking in this very pass
        // and FollowDrag below can act on it.
        ProcessCameraShortcut();
        if (m_ZVM_GAME_CAMERA_MODE == NGCM_NORMAL_TRACKING && State != ZVM_GAME_STATE.NGS_FINISH && TracksFront)
        {
            ZVCCamera.TrackingPos(CameraFollowTime, FightingFrontX ?? GetTrackingCamPosX(bFront: true), 0, Keep);
            ZoomBack();
            // Kept full while tracking lasts, so that RestCamera starts from the whole time if the
            // front is no longer to be tracked.
            m_fCameraNormalTackingWaitTime = CameraRestTime;
        }
        else
        {
            RestCamera();
        }

        if (m_ZVM_GAME_CAMERA_MODE == NGCM_DRAG)
        {
            FollowDrag();
        }
    }

    void RestCamera()
    {
        if (m_ZVM_GAME_CAMERA_MODE == NGCM_STOP)
        {
            // Keeps X and depth, puts Y at 0 and stops a tracking move that has begun in the
            // meantime.
            PutCameraAt(Keep);
        }

        m_fCameraNormalTackingWaitTime -= m_fDeltaTime;
        if (m_fCameraNormalTackingWaitTime <= 0)
        {
            // The wait time is not refilled here, so while the front is not tracked this repeats
            // on each pass. Keep for X means that the lane position is left alone.
            SetCameraMode(NGCM_NORMAL_TRACKING);
            ZoomBack();
            ZVCCamera.TrackingPos(CameraFollowTime, Keep, 0, Keep);
        }
    }

    void ProcessCameraShortcut()
    {
        if (IsDraggingCard || m_bCameraDrag)
        {
            // The lane would slip away under the hand.
            return;
        }

        if (ZVCInputManager.IsHotkeyPressed(HotkeyEventType.Right))
        {
            Pan(CameraKeySpeed * Time.Delta);
        }
        else if (ZVCInputManager.IsHotkeyPressed(HotkeyEventType.Left))
        {
            Pan(-CameraKeySpeed * Time.Delta);
        }

        if (Input.Wheel != default)
        {
            // The vertical wheel counts against the horizontal one: one notch of Y at a
            // sensibility of 1 pans by -120, to the left.
            Pan((Input.Wheel.X - Input.Wheel.Y) * CameraWheelStep * ZVCInputManager.ScrollSensibility);
        }

        void Pan(float distance)
        {
            // Only the wanted X is stored here, measured from where the camera is now; drag mode
            // makes ProcessCamera call FollowDrag, which comes after this.
            m_CameraDrag.SetNowValue(ZVCCamera.GetPosNowX() + distance);
            TakeCamera(NGCM_DRAG);
        }
    }
}
