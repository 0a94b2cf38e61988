namespace Veltrane.Client;

/// <summary>
/// The board of the running dive. It keeps no copy of the run: everything is read from the player's record, to which this screen applies the
/// answers to moves.
/// </summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_DIVE", "NUM_DIVE_PREFAB", ZVCUIManager.eUIBaseRect.UIMidCanvas)]
public sealed partial class ZVCDiveGame : SingleScreen<ZVCDiveGame>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_DIVE;

    static ZVMDiveGameData? GetDiveGameData() => ZVCScenManager.CurrentUserData()?.m_DiveGameData;

    static ZVMDiveTemplet? GetDiveTemplet() => GetDiveGameData()?.Floor?.Templet;

    public void Open()
    {
        if (GetDiveTemplet() is null)
        {
            ZVCScenManager.GetScenManager()!.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
            return;
        }

        // TODO(ZVCDiveGameSectorSetMgr): the board, the film and the cutscenes of a start
        UIOpened();
    }

    // TODO(ZVCDiveGame): asks first, and sends the request
    public void GiveUp() { }

    public void TempLeave()
    {
        ZVCUIGameOption.CheckInstanceAndClose();
        ZVCUtil.SetDiveTargetEventID();
        ZVCScenManager.GetScenManager()!.ScenChangeFade(ZVM_SCEN_ID.NSI_DIVE_READY);
    }
}
