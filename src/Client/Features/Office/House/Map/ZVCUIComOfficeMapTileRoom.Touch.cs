/*
 * Decides what a click on a room tile does. OnBtnTile answers closed rooms with a message or an
 * offer to buy, and passes open ones to Enter, which goes by the mode of the map: visit the host's
 * room, choose members, or open one's own room. The tile whose members are being chosen is held in
 * a static field that all tiles share.
 */
using static Veltrane.Client.ZVCUIComOfficeMapTileRoom.RoomState;

namespace Veltrane.Client;

public sealed partial class ZVCUIComOfficeMapTileRoom
{
    void OnBtnTile()
    {
        if (Templet is not { } room || Map is not { } map)
        {
            return;
        }

        if (map.IgnoreRoomLockState)
        {
            // Replaces the stored state, so the switch below takes the way into the room whatever
            // was there before.
            m_eRoomState = m_bIsLobby ? LOBBY : NORMAL;
        }

        switch (m_eRoomState)
        {
            case LOCK:
                Prompts.Say("SI_DP_OFFICE_ROOM_IN_LOCKED_SECTION");
                break;
            case NO_SIGNAL:
                // A guest can open nothing here.
                Prompts.Say("SI_OFFICE_DARK_ROOM");
                break;
            case CANNOT_PURCHASE:
                ZVCPopupMessageManager.AddPopupMessage(room.ConditionText);
                break;
            case NEED_PURCHASE:
                room.AskToBuy(
                    ZVCStringTable.GetString("SI_DP_OFFICE_PURCHASE_ROOM", m_currentRoomNameText?.Text ?? ""),
                    () => ZVCPacketSender.Send_ZVMPacket_OFFICE_OPEN_ROOM_REQ(m_iRoomId)
                );
                break;
            default:
                Enter(map);
                break;
        }
    }

    void Enter(ZVCUIOfficeMapFront map)
    {
        switch (map.CurrentMinimapState)
        {
            case ZVCUIOfficeMapFront.MinimapState.Visit:
                ZVCUIOffice.Instance?.Open(map.OfficeData?.CurrentFriendUid ?? 0, m_iRoomId);
                break;
            case ZVCUIOfficeMapFront.MinimapState.Edit:
                ZVCUIPopupOfficeMemberEdit.Instance?.Open(m_iRoomId, OnCloseMemberEdit);
                map.ShowMemberEditUI(false);
                // The shared field changes before either tile updates, because UpdateFxState
                // compares it with its own tile. The former tile thus falls from 2 to 1 and this
                // one rises to 2.
                var before = chosen;
                chosen = this;
                before?.UpdateFxState();
                UpdateFxState();
                map.MoveMiniMap(m_rtBgShape, restrictScroll: false);
                break;
            default:
                ZVCUIOffice.Instance?.Open(m_iRoomId);
                break;
        }
    }

    static void OnCloseMemberEdit()
    {
        // Cleared before the update, or the tile would still take itself for the chosen one.
        var before = chosen;
        chosen = null;
        before?.UpdateFxState();
        Map?.RevertScrollRectRange();
        Map?.ShowMemberEditUI(true);
    }
}
