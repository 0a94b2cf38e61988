namespace Veltrane.Client;

/// <summary>Both sides of a match between two get ready.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_PRIVATE_READY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletPrivateReady : FriendlyReadyScreen<ZVCUIGauntletPrivateReady>
{
    protected override ZVMPvpGameLobbyUserState? Left => ZVCPrivatePVPMgr.GetMyPvpGameLobbyUserState();

    protected override ZVMPvpGameLobbyUserState? Right => ZVCPrivatePVPMgr.GetTargetPvpGameLobbyUserState();

    protected override bool CanEditDeck => ZVCPrivatePVPMgr.CanEditDeck;

    public ZVMDeckIndex GetLastDeckIndex() => CurrentDeckIndex;

    /// <summary>Cancels the invitation, which the server takes as leaving.</summary>
    public override void OnBackButton() => ZVCPrivatePVPMgr.SendInviteCancel();

    /// <summary>As it is now: the server's news of a change may still be on its way.</summary>
    protected override void ShowLeftSquad()
    {
        if (ZVCScenManager.CurrentUserData() is { } user)
        {
            m_Mine.SetSquad(user.m_ArmyData, CurrentDeckIndex);
        }
    }

    protected override void SendChoice(ZVMDeckIndex deckIndex) =>
        ZVCPrivatePVPMgr.Send_ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_REQ(deckIndex);

    protected override void SendReady(ZVMDeckIndex deckIndex) => ZVCPrivatePVPMgr.SendDeckSelectComplete(deckIndex);

    protected override void SendExit() => ZVCPrivatePVPMgr.SendReadyCancel();
}
