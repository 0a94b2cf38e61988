/*
 * Leads to the operations scene and, while a warfare game is not stopped, offers a second button
 * straight back to it. FindRunningWarfare is the one source for both: ContentsUpdate uses it to
 * show the name and the shortcut, and OnMoveToOngoingMission asks it again on a click.
 */
namespace Veltrane.Client;

/// <summary>The way into battle, with a shortcut back into a warfare map that the player has left.</summary>
public sealed class ZVCUILobbyMenuOperation : ZVCUILobbyMenuButtonBase
{
    public ZVCUIComStateButton? m_csbtnMenu;
    public ZVCUIComStateButton? m_csbtnMoveToOngoingMission;
    public SceneObject? m_objNoOngoingMission;
    public Label? m_lbMissionOnProgress;
    public SceneObject? m_objEvent;

    public void Init()
    {
        ZVCUtil.SetBindFunction(m_csbtnMenu, static () => ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_OPERATION));
        ZVCUtil.SetBindFunction(m_csbtnMoveToOngoingMission, OnMoveToOngoingMission);
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        ZVCUtil.SetGameobjectActive(m_objEvent, false);
        var warfare = FindRunningWarfare();
        ZVCUtil.SetLabelText(m_lbMissionOnProgress, warfare is null ? "" : MakeWFString(warfare));
        // The shortcut and its "none" counterpart change together, so just one of them shows.
        ZVCUtil.SetGameobjectActive(m_csbtnMoveToOngoingMission, warfare is not null);
        ZVCUtil.SetGameobjectActive(m_objNoOngoingMission, warfare is null);
        SetNotify(warfare is not null);
    }

    /// <summary>
    /// Without an episode number the text would begin with the space between the parts; TrimStart
    /// removes it.
    /// </summary>
    static string MakeWFString(ZVMWarfareTemplet warfare) =>
        $"{ZVCUtilString.GetWFEpisodeNumber(warfare)} {warfare.GetWarfareName()}".TrimStart();

    /// <summary>
    /// Null if there is no manager or game data, if the game is stopped, or if its templet is not
    /// found; callers treat these alike.
    /// </summary>
    static ZVMWarfareTemplet? FindRunningWarfare() =>
        ZVCScenManager.GetScenManager()?.WarfareGameData is { warfareGameState: not ZVM_WARFARE_GAME_STATE.NWGS_STOP } game
            ? ZVMWarfareTemplet.Find(game.warfareTempletID)
            : null;

    static void OnMoveToOngoingMission()
    {
        // The warfare may have ended since the button was last refreshed; the click then does
        // nothing.
        if (FindRunningWarfare() is not { } warfare)
        {
            return;
        }

        // Without a map the scene is not entered; the player gets an error box, and the log gets
        // the templet's key.
        if (warfare.MapTemplet is null)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_WARFARE_GAME_CANNOT_FIND_WARFARE_MAP_TEMPLET);
            Log.Error($"can't find warfare map templet, warfare templet ID : {warfare.Key}");
        }
        else
        {
            // The scene must be told which warfare to show before the change to it begins.
            ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_WARFARE_GAME()?.SetWarfareStrID(warfare.m_WarfareStrID);
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_WARFARE_GAME, force: true);
        }
    }
}
