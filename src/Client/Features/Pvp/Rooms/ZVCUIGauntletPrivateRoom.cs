namespace Veltrane.Client;

/// <summary>A room in which friends gather: two to play, and some to watch.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_PRIVATE_ROOM", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletPrivateRoom : PrivateMatchScreen<ZVCUIGauntletPrivateRoom>
{
    public ZVCUIComStateButton m_btnLeaveRoom = null!;

    /// <summary>Only the host has it.</summary>
    public ZVCUIComStateButton m_btnStartDeckSelect = null!;

    /// <summary>Tells all others whom they wait for.</summary>
    public SceneObject m_objWaiting = null!;
    public List<ZVCUIGauntletPrivateRoomUserSlot> m_slotPlayers = [];
    public List<ZVCUIGauntletPrivateRoomUserSlot> m_slotObservers = [];
    public ZVCUIGauntletCustomOption m_customOption = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    static bool HasObservers => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_PRIVATE_OBSERVE_MODE);

    public override void Open()
    {
        RefreshUI();
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    /// <summary>Called with each news of the room.</summary>
    public void RefreshUI()
    {
        if (ZVCPrivatePVPRoomMgr.PvpGameLobbyState is not { } room)
        {
            return;
        }

        var isHost = ZVCPrivatePVPRoomMgr.IsHost(ZVCPrivatePVPRoomMgr.GetMyPvpGameLobbyUserState());
        m_btnStartDeckSelect.Object.SetActive(isHost);
        m_objWaiting.SetActive(!isHost);
        m_customOption.SetOption(room.config);
        Fill(m_slotPlayers, room.users);
        if (HasObservers)
        {
            Fill(m_slotObservers, room.observers);
        }
    }

    /// <summary>A room is left only on purpose.</summary>
    public override void OnBackButton() { }

    public override void CloseInternal()
    {
        base.CloseInternal();
        ZVCUIGauntletPrivateRoomInvite.CheckInstanceAndClose();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnLeaveRoom, OnTouchLeaveRoom);
        ZVCUtil.SetBindFunction(m_btnStartDeckSelect, OnTouchStartDeckSelect);
        m_slotPlayers.ForEach(static slot => slot.Init());
        m_slotObservers.ForEach(static slot => slot.Init());
        m_slotObservers.ForEach(static slot => slot.Object.SetActive(HasObservers));
        ZVCPrivatePVPRoomMgr.ResetSearchData();
    }

    static void Fill(List<ZVCUIGauntletPrivateRoomUserSlot> slots, List<ZVMPvpGameLobbyUserState> people)
    {
        foreach (var (index, slot) in slots.Index())
        {
            slot.SetUI(people.ElementAtOrDefault(index));
        }
    }

    internal static void OnTouchLeaveRoom() =>
        ZVCPopupOKCancel.OpenOKCancelBox(
            ZVCUtilString.GET_STRING_PRIVATE_PVP_READY_CANCEL_TITLE,
            ZVCUtilString.GET_STRING_PRIVATE_PVP_READY_CANCEL,
            ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PRIVATE_PVP_EXIT_REQ
        );

    static void OnTouchStartDeckSelect()
    {
        if (ZVCPrivatePVPRoomMgr.GetTargetPvpGameLobbyUserState() is null)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_PVP_ROOM_NOT_ENOUGH_PLAYER);
            return;
        }

        ZVCPopupOKCancel.OpenOKCancelBox(
            ZVCStringTable.GetString("SI_FRIENDLY_START_TITLE"),
            ZVCStringTable.GetString("SI_FRIENDLY_START_CHECK"),
            ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PVP_ROOM_START_GAME_SETTING_REQ
        );
    }
}
