namespace Veltrane.Client;

/// <summary>The two players of a room choose their squads, and the others look on.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_PRIVATE_ROOM_DECK_SELECT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletPrivateRoomDeckSelect : FriendlyReadyScreen<ZVCUIGauntletPrivateRoomDeckSelect>
{
    protected override ZVMPvpGameLobbyUserState? Left => ZVCPrivatePVPRoomMgr.GetLeftPvpGameLobbyUserState();

    protected override ZVMPvpGameLobbyUserState? Right => ZVCPrivatePVPRoomMgr.GetRightPvpGameLobbyUserState();

    protected override bool IsPlaying => ZVCPrivatePVPRoomMgr.IsPlayer(ZVCPrivatePVPRoomMgr.GetMyPvpGameLobbyUserState());

    protected override bool CanEditDeck => ZVCPrivatePVPRoomMgr.CanEditDeck;

    /// <summary>The server takes it as leaving.</summary>
    public override void OnBackButton() => ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PVP_ROOM_CANCEL_INVITE_REQ();

    /// <summary>As everybody sees it, but the player's own with its exact power: a room's records lack skills and equipment.</summary>
    protected override void ShowLeftSquad()
    {
        if (Left is { } entry)
        {
            m_Mine.SetSquad(entry);
        }

        if (IsPlaying && ZVCScenManager.CurrentUserData() is { } user)
        {
            m_Mine.m_Squad.Power.Text = $"{user.m_ArmyData.GetArmyAvarageOperationPower(CurrentDeckIndex):N0}";
        }
    }

    protected override void SendChoice(ZVMDeckIndex deckIndex) =>
        ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_REQ(deckIndex);

    protected override void SendReady(ZVMDeckIndex deckIndex) => ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PRIVATE_PVP_READY_REQ(deckIndex);

    protected override void SendExit() => ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PRIVATE_PVP_EXIT_REQ();
}
