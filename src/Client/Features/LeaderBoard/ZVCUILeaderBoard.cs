namespace Veltrane.Client;

/// <summary>All rankings, with a tab for each kind.</summary>
[ScreenLayout("AB_UI_ZVM_UI_LEADER_BOARD", "ZVM_UI_LEADER_BOARD", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUILeaderBoard : LeaderBoardScreen<ZVCUILeaderBoard>;
