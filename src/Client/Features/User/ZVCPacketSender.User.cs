/*
 * Builds requests about the player's inventory, post, background and options, and hands them to
 * Send. Some calls name the wait box to use: NOWBT_SMALL for the post and the inventory,
 * NOWBT_INVALID for the company buff refresh; where none is named, Send's own default applies. No
 * method here changes local state or waits for the answer.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_INVENTORY_EXPAND_REQ(ZVM_INVENTORY_EXPAND_TYPE inventoryType, int count) =>
        Send(new ZVMPacket_INVENTORY_EXPAND_REQ { inventoryExpandType = inventoryType, count = count }, NOWBT_SMALL);

    public static void Send_ZVMPacket_TEAM_COLLECTION_REWARD_REQ(int teamID) =>
        Send(new ZVMPacket_TEAM_COLLECTION_REWARD_REQ { teamID = teamID });

    public static void Send_ZVMPacket_BACKGROUND_CHANGE_REQ(ZVMBackgroundInfo bgInfo) =>
        Send(new ZVMPacket_BACKGROUND_CHANGE_REQ { backgroundInfo = bgInfo });

    public static void Send_ZVMPacket_POST_LIST_REQ(long lastindex) =>
        Send(new ZVMPacket_POST_LIST_REQ { lastPostIndex = lastindex }, NOWBT_SMALL);

    public static void Send_ZVMPacket_POST_RECEIVE_REQ(long index) =>
        Send(new ZVMPacket_POST_RECEIVE_REQ { postIndex = index }, NOWBT_SMALL);

    public static void Send_ZVMPacket_REFRESH_COMPANY_BUFF_REQ() => Send(new ZVMPacket_REFRESH_COMPANY_BUFF_REQ(), NOWBT_INVALID);

    public static void Send_ZVMPacket_UPDATE_PVP_INVITATION_OPTION_REQ(PrivatePvpInvitation value) =>
        Send(new ZVMPacket_UPDATE_PVP_INVITATION_OPTION_REQ { value = value });

    /// <summary>
    /// The packet carries five options at once. A caller who changes one must pass the present
    /// values of the other four, since false means off and not unchanged.
    /// </summary>
    public static void Send_ZVMPacket_GAME_OPTION_CHANGE_REQ(
        bool bActionCamera,
        bool bTrackCamera,
        bool bViewSkillCutIn,
        ZVM_GAME_AUTO_RESPAWN_TYPE ePvpAutoRespawn,
        bool bAutoSyncFriendDeck,
        bool bLocal
    )
    {
        var packet = new ZVMPacket_GAME_OPTION_CHANGE_REQ
        {
            isActionCamera = bActionCamera,
            isTrackCamera = bTrackCamera,
            isViewSkillCutIn = bViewSkillCutIn,
            defaultPvpAutoRespawn = ePvpAutoRespawn,
            autoSyncFriendDeck = bAutoSyncFriendDeck,
        };
        // bLocal is not part of the packet; it only tells Send how to treat it.
        Send(packet, bLocal);
    }
}
