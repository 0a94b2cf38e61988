/*
 * Carries the office scene from loading to leaving. ScenLoadUIStart begins loading the room
 * screen, the map and the user's room assets, and ScenLoadUIComplete logs a screen that is
 * missing. ScenStart sets the camera, opens the map and then follows a reserved shortcut. ScenEnd
 * closes both screens, unloads them and resets the camera for the next scene.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The headquarters: a map of the house, and above it the room that one has entered.</summary>
public sealed partial class ZVC_SCEN_OFFICE() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_OFFICE)
{
    const float CameraDistance = -1000;

    readonly RoomAssets rooms = new();
    ZVCUIManager.LoadedUIData? m_loadUIDataOffice;
    ZVCUIManager.LoadedUIData? m_loadUIDataMapFront;

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        ZVCOfficeManager.LoadTemplets();
        m_loadUIDataOffice = ZVCUIOffice.OpenNewInstanceAsync();
        m_loadUIDataMapFront = ZVCUIOfficeMapFront.OpenNewInstanceAsync();
        if (ZVCScenManager.CurrentUserData() is { } user)
        {
            rooms.Load(user);
        }
    }

    public override void ScenLoadUIComplete()
    {
        base.ScenLoadUIComplete();
        // A missing screen is only logged here. ScenStart answers a missing map with a message and
        // the way home, while the room screen is reached through null checks.
        Report(ZVCUIOffice.Instance, "AB_UI_OFFICE");
        Report(ZVCUIOfficeMapFront.Instance, "AB_UI_OFFICE_MAP_UI_FRONT");
    }

    public override void ScenLoadLastStart()
    {
        base.ScenLoadLastStart();
        ZVCUIOffice.LoadedInstance?.Preload();
    }

    public override void ScenStart()
    {
        base.ScenStart();
        if (ZVCUIOfficeMapFront.LoadedInstance is not { } map)
        {
            Log.Error("MapFront ui not found");
            ZVCPopupOKCancel.OpenOKBox(
                ZVM_ERROR_CODE.NEC_FAIL_GAME_LOAD_FAILED,
                static () => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME)
            );
            return;
        }

        ZVCCamera.EnableBloom(false);
        ZVCCamera.SetPos(0, 0, CameraDistance, bTrackingStop: true, bForce: true);
        map.Open();
        // Has to follow map.Open: ProcessShortcut raises the map to the top and opens the room
        // above it.
        if (m_reservedShortcut != ZVM_SHORTCUT_TYPE.SHORTCUT_NONE)
        {
            ProcessShortcut();
        }

        // Asks only while the count is 0, and TryRefreshOfficePost still applies its own
        // conditions.
        if (ZVCScenManager.CurrentUserData()?.OfficeData is { BizcardCount: 0 } office)
        {
            office.TryRefreshOfficePost(bForce: false);
        }

        // Somebody who has woken the game meanwhile listens no more.
        if (ZVCUIJukeBox.LoadedInstance is { AlreadyJukeBoxMode: true } && ZVCPowerSaveMode.IsOn)
        {
            ZVCUIPowerSaveMode.OpenedInstance?.SetFinishJukeBox(true);
            ZVCScenManager.GetScenManager()?.GetZVCPowerSaveMode().SetJukeBoxMode(true);
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIOffice.CheckInstanceAndClose();
        ZVCUIOfficeMapFront.CheckInstanceAndClose();
        // It is static and would outlive the scene, so it is reset on leaving.
        ZVCUIOfficeMapFront.ReserveScenID = ZVM_SCEN_ID.NSI_INVALID;
        UnloadUI();

        // Rooms are shown without perspective, other scenes are not.
        ZVCCamera.GetCamera()?.Orthographic = false;
        ZVCCamera.SetPos(0, 0, CameraDistance, bTrackingStop: true, bForce: true);
    }

    public override void UnloadUI()
    {
        base.UnloadUI();
        rooms.Close();
        // Both handles are set to null afterwards, so a second call closes neither screen twice.
        m_loadUIDataOffice?.CloseInstance();
        m_loadUIDataMapFront?.CloseInstance();
        (m_loadUIDataOffice, m_loadUIDataMapFront) = (null, null);
    }

    static void Report(ZVCUIBase? screen, string asset)
    {
        if (screen is null)
        {
            Log.Error($"ZVC_SCEN_OFFICE.ScenLoadUIComplete - ui load {asset} fail");
        }
    }
}
