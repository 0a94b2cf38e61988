namespace Veltrane.Client;

/// <summary>All rankings, with a tab for each kind.</summary>
[ScreenLayout("AB_UI_ZVM_UI_LEADER_BOARD", "ZVM_UI_LEADER_BOARD", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUILeaderBoard : LeaderBoardScreen<ZVCUILeaderBoard>
{
    /// <summary>The scene that led here, and to which back leads. NSI_INVALID leaves it at the lobby beneath.</summary>
    public ZVM_SCEN_ID Opener { get; set; }

    public override void OnBackButton()
    {
        var opener = Opener;
        base.OnBackButton();
        if (opener != ZVM_SCEN_ID.NSI_INVALID)
        {
            ModeDoor.ReturnTo(opener);
        }
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        Opener = ZVM_SCEN_ID.NSI_INVALID;
    }
}
