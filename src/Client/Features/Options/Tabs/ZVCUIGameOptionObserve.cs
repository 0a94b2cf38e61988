namespace Veltrane.Client;

/// <summary>The way out of a match that the player only watches.</summary>
public sealed class ZVCUIGameOptionObserve : ZVCUIGameOptionContentBase
{
    public Label m_ZVM_UI_GAME_OPTION_OBSERVE_TEXT_TITLE = null!;
    public ZVCUIComStateButton m_csbtnExit = null!;

    public override void Init() => Bind(m_csbtnExit, LeaveObserve);

    public override void SetContent() => m_ZVM_UI_GAME_OPTION_OBSERVE_TEXT_TITLE.Text = Text("SI_DP_GAUNTLET").ToUpperInvariant();

    static void LeaveObserve() =>
        ZVCPopupOKCancel.OpenOKCancelBoxbyStringID(
            "SI_PF_OPTION_OBSERVE_LEAVE_TITLE",
            "SI_PF_OPTION_OBSERVE_LEAVE_DESC",
            ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PRIVATE_PVP_EXIT_REQ
        );
}
