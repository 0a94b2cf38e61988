using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_EVENT_BINGO_REWARD_REQ(int eventID, int rewardIndex) =>
        Send(new ZVMPacket_EVENT_BINGO_REWARD_REQ { eventId = eventID, rewardIndex = rewardIndex });

    public static void Send_ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_REQ() => Send(new ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_REQ());

    public static void Send_ZVMPacket_EVENT_PASS_MISSION_REQ(EventPassMissionType eventPassMissionType) =>
        Send(new ZVMPacket_EVENT_PASS_MISSION_REQ { missionType = eventPassMissionType });

    public static void Send_ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_REQ(EventPassMissionType eventPassMissionType) =>
        Send(new ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_REQ { missionType = eventPassMissionType });

    public static void Send_cZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_REQ(int retryMissionId) =>
        Send(new ZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_REQ { missionId = retryMissionId });

    public static void Send_ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_REQ() => Send(new ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_REQ());

    public static void Send_ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_PLUS_REQ() =>
        Send(new ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_PLUS_REQ());

    public static void Send_ZVMPacket_EVENT_PASS_LEVEL_UP_REQ(int increasedLevel) =>
        Send(new ZVMPacket_EVENT_PASS_LEVEL_UP_REQ { increaseLv = increasedLevel });

    public static void Send_ZVMPACKET_RACE_TEAM_SELECT_REQ(RaceTeam selectedTeam) =>
        Send(new ZVMPACKET_RACE_TEAM_SELECT_REQ { selectTeam = selectedTeam });

    public static void Send_ZVMPACKET_RACE_START_REQ(int selectedLine) => Send(new ZVMPACKET_RACE_START_REQ { selectLine = selectedLine });

    public static void Send_ZVMPacket_KAKAO_MISSION_REFRESH_STATE_REQ(int eventID) =>
        Send(new ZVMPacket_KAKAO_MISSION_REFRESH_STATE_REQ { eventId = eventID });

    public static void Send_ZVMPacket_WECHAT_COUPON_REWARD_REQ(int eventTabTempletId) =>
        Send(new ZVMPacket_WECHAT_COUPON_REWARD_REQ { templetId = eventTabTempletId });

    public static void Send_ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_REQ(int cocktailItemId, int count) =>
        Send(new ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_REQ { cocktailItemId = cocktailItemId, count = count });

    public static void Send_ZVMPacket_EVENT_BAR_GET_REWARD_REQ(int cocktailItemId) =>
        Send(new ZVMPacket_EVENT_BAR_GET_REWARD_REQ { cocktailItemId = cocktailItemId });

    public static void Send_ZVMPacket_AD_ITEM_REWARD_REQ(int adItemId) => Send(new ZVMPacket_AD_ITEM_REWARD_REQ { aditemId = adItemId });

    public static void Send_ZVMPacket_AD_INVENTORY_EXPAND_REQ(ZVM_INVENTORY_EXPAND_TYPE inventoryType) =>
        Send(new ZVMPacket_AD_INVENTORY_EXPAND_REQ { inventoryExpandType = inventoryType });

    public static void Send_ZVMPacket_TESSAL_COUPON_USE_REQ(string code) => Send(new ZVMPacket_TESSAL_COUPON_USE_REQ { couponCode = code });

    public static void Send_ZVMPacket_EVENT_COLLECTION_MERGE_REQ(int mergeID, int groupID, List<long> lstConsumeUids) =>
        Send(
            new ZVMPacket_EVENT_COLLECTION_MERGE_REQ
            {
                collectionMergeId = mergeID,
                mergeRecipeGroupId = groupID,
                consumeTrophyUids = lstConsumeUids,
            }
        );

    public static void Send_ZVMPacket_EVENT_BINGO_RANDOM_MARK_REQ(int eventID) =>
        Send(new ZVMPacket_EVENT_BINGO_RANDOM_MARK_REQ { eventId = eventID }, NOWBT_SMALL);

    public static void Send_ZVMPacket_EVENT_BINGO_INDEX_MARK_REQ(int eventID, int tileIndex) =>
        Send(new ZVMPacket_EVENT_BINGO_INDEX_MARK_REQ { eventId = eventID, tileIndex = tileIndex }, NOWBT_SMALL);

    public static void Send_ZVMPacket_EVENT_PASS_REQ(ZVC_OPEN_WAIT_BOX_TYPE waitBoxType) =>
        Send(new ZVMPacket_EVENT_PASS_REQ(), waitBoxType);

    public static void Send_ZVMPacket_WECHAT_COUPON_CHECK_REQ(int eventTabTempletId, ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE)
    {
        if (TryGetServerID(out var serverID))
        {
            Send(
                new ZVMPacket_WECHAT_COUPON_CHECK_REQ { templetId = eventTabTempletId, pirrekServerId = serverID },
                eZVC_OPEN_WAIT_BOX_TYPE
            );
        }
    }
}
