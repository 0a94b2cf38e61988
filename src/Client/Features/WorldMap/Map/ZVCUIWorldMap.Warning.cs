/*
 * Presents a new raid or dive once the map is open. SetReservedWarning notes it beforehand in
 * static fields, and ShowReservedWarning takes the note, removes the figure from the pin and opens
 * the warning. When that closes, DoAfterCloseWarning plays the figure's entrance and, unless it
 * was skipped, starts ProcessSDStartCamera. That routine blocks input, runs the steps of FlyToRaid
 * or FlyToDive, returns the camera and releases everything. Dragging is off from the warning on
 * and has to be restored on both ways out.
 */
using System.Collections;
using System.Numerics;
using static Veltrane.Client.ZVC_WORLD_MAP_WARNING_TYPE;
using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.Client;

// Something has turned up: first a warning, then the camera flies there and back.
public sealed partial class ZVCUIWorldMap
{
    const float FlightSeconds = 0.6f;
    const float RaidDepth = -300;
    const float DiveDepth = -400;

    /// <summary>
    /// Static, so the note outlives any one map and can be made while none is open. A city id of -1
    /// stands for none.
    /// </summary>
    static ZVC_WORLD_MAP_WARNING_TYPE m_Reserved_ZVC_WORLD_MAP_WARNING_TYPE;
    static int m_ReservedWarningCityID = -1;
    static int m_ReservedPinIntroCityID = -1;

    Routine? m_crtSDStartCameraMove;

    [DropsPlayer]
    public static void ForgetWarning()
    {
        SetReservedWarning(NWMWT_NONE, -1);
        SetReservedPinIntroCityID(-1);
    }

    /// <summary>The warning is kept until the world map opens next.</summary>
    public static void SetReservedWarning(ZVC_WORLD_MAP_WARNING_TYPE type, int cityID) =>
        (m_Reserved_ZVC_WORLD_MAP_WARNING_TYPE, m_ReservedWarningCityID) = (type, cityID);

    public static void SetReservedPinIntroCityID(int cityID) => m_ReservedPinIntroCityID = cityID;

    public void ShowReservedWarning()
    {
        var (type, cityID) = (m_Reserved_ZVC_WORLD_MAP_WARNING_TYPE, m_ReservedWarningCityID);
        // Cleared before anything is shown, so the same warning doesn't come again at the next
        // opening.
        SetReservedWarning(NWMWT_NONE, -1);
        if (type is not (NWMWT_RAID or NWMWT_DIVE))
        {
            return;
        }

        // The pin may already show the figure; it is removed here so that SD_START can bring it in
        // after the warning.
        CleanUpEventPinSpineSD(cityID);
        SetReservedPinIntroCityID(cityID);
        m_UIWorldmapBack.SetEnableDrag(false);
        var text = type == NWMWT_RAID ? ZVCUtilString.GET_STRING_WORLDMAP_RAID_WARNING : ZVCUtilString.GET_STRING_WORLDMAP_DIVE_WARNING;
        ZVCPopupWarning.Instance?.Open(text, DoAfterCloseWarning);
    }

    /// <summary>Skipping the warning also skips the flight.</summary>
    void DoAfterCloseWarning(bool bCanceled)
    {
        Log.Debug($"DoAfterCloseWarning {bCanceled}");
        // Copied before the reset below, as both the animation and the flight still need the id.
        var cityID = m_ReservedPinIntroCityID;
        SetReservedPinIntroCityID(-1);
        m_UIWorldmapBack.PlayPinSDAniByCityID(cityID, ZVCASUIUnitIllust.eAnimation.SD_START, bLoop: false);
        if (bCanceled)
        {
            m_UIWorldmapBack.SetEnableDrag(true);
        }
        else
        {
            m_crtSDStartCameraMove?.Stop();
            m_crtSDStartCameraMove = StartRoutine(ProcessSDStartCamera(cityID));
        }
    }

    IEnumerator ProcessSDStartCamera(int cityID)
    {
        // A missing city or event leaves found null or of another type. The flight is then left
        // out, but dragging and input are still restored below.
        var found = ZVMWorldMapEventTemplet.Find(Cities?.GetCityData(cityID)?.worldMapEventGroup.worldmapEventID ?? 0);
        if (found?.eventType is WET_RAID or WET_DIVE)
        {
            ZVCUIManager.SetScreenInputBlock(true);
            // Remembered before the first step moves the camera, since this is where the flight
            // returns to.
            var home = new Vector3(ZVCCamera.GetPosNowX(), ZVCCamera.GetPosNowY(), ZVCCamera.GetPosNowZ());
            var there = m_UIWorldmapBack.GetPinSDPos(cityID);
            var steps = found.eventType == WET_DIVE ? FlyToDive(there) : FlyToRaid(found, there);
            // The steps are run by hand instead of being yielded directly, so that each wait can
            // be cut short. Skipping ends only the current step: the next one still runs, and the
            // camera still flies home.
            while (steps.MoveNext())
            {
                yield return UntilSkipped(steps.Current, found.eventType);
            }

            ZVCCamera.TrackingPos(FlightSeconds, home.X, home.Y, home.Z);
            yield return UntilSkipped(FlightSeconds, found.eventType);
        }

        m_UIWorldmapBack.SetEnableDrag(true);
        ZVCUIManager.SetScreenInputBlock(false);
        m_crtSDStartCameraMove = null;
        // The tutorial starts only after input is free again, because it would otherwise begin on
        // a blocked screen.
        if (found?.eventType is WET_RAID or WET_DIVE)
        {
            ZVCTutorialManager.TutorialRequired(LessonOf(found.eventType));
        }
    }

    /// <returns>After each step, the seconds until the next.</returns>
    static IEnumerator<float> FlyToRaid(ZVMWorldMapEventTemplet found, Vector3 there)
    {
        var isSolo = found.raidTemplet?.IsSolo == true;
        ZVCSoundManager.PlaySound("FX_UI_WORLDMAP_BOSS_RAID_HAPPEN", 1, 0, 0);
        ZVCCamera.TrackingPos(FlightSeconds, there.X, there.Y, RaidDepth);
        ZVCCamera.SetFocusBlur(isSolo ? 1.7f : 3.7f, 0.5f, 0.5f, 0);
        if (isSolo)
        {
            yield return 1.6f;
        }
        else
        {
            // The shake waits until the camera has arrived. Unskipped, a shared raid takes 2.2 +
            // 1.6 seconds plus 0.6 for the way back, 4.4 in all; a solo raid takes 1.6 + 0.6 =
            // 2.2.
            yield return 2.2f;
            ZVCCamera.UpDownCrashCamera(5, 1.5f, 0.025f);
            yield return 1.6f;
        }
    }

    static IEnumerator<float> FlyToDive(Vector3 there)
    {
        ZVCSoundManager.PlaySound("FX_UI_WORLDMAP_DIVE_HAPPEN", 1, 0, 0);
        ZVCCamera.TrackingPos(FlightSeconds, there.X, there.Y, DiveDepth);
        yield return 3.3f;
    }

    /// <summary>The first warning of a kind has to be watched to its end, since a tutorial follows.</summary>
    static IWait UntilSkipped(float seconds, ZVM_WORLDMAP_EVENT_TYPE type)
    {
        // Each call counts down a variable of its own, so time left over from a skipped step is
        // not carried into the next.
        var left = seconds;
        return Wait.Until(() =>
            (left -= Time.Delta) <= 0
            || (Input.IsAnyPressed && ZVCTutorialManager.TutorialRequired(LessonOf(type), play: false) == TutorialStep.None)
        );
    }

    static TutorialPoint LessonOf(ZVM_WORLDMAP_EVENT_TYPE type) => type == WET_DIVE ? TutorialPoint.DiveWarning : TutorialPoint.RaidWarning;
}
