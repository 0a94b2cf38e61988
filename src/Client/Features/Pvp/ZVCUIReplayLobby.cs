namespace Veltrane.Client;

/// <summary>Keeps a place for a list of replays outside the arena's lobby, whose own tab shows them meanwhile. No door leads here yet.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "REPLAY_LOBBY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIReplayLobby : SingleScreen<ZVCUIReplayLobby>
{
    public override string MenuName => ZVCStringTable.GetString("SI_PF_REPLAY");

    public override string GuideTempletID => "ARTICLE_REPLAY";

    public override IReadOnlyList<int> UpsideMenuShowResourceList => [ZVMMain.IMI_QUARTZ];

    public override void OnBackButton() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_INTRO);

    public static void ResetUIByCurrTab() => ZVCUIManager.UpdateUpsideMenu();
}
