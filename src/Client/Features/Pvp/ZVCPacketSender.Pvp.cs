using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_UPDATE_DEFENCE_DECK_REQ(ZVMDeckData deckData) =>
        Send(new ZVMPacket_UPDATE_DEFENCE_DECK_REQ { deckData = deckData });

    public static void Send_ZVMPacket_PVP_RANK_WEEK_REWARD_REQ() => Send(new ZVMPacket_PVP_RANK_WEEK_REWARD_REQ());

    public static void Send_ZVMPacket_PVP_RANK_SEASON_REWARD_REQ() => Send(new ZVMPacket_PVP_RANK_SEASON_REWARD_REQ());

    public static void Send_ZVMPacket_ASYNC_PVP_RANK_WEEK_REWARD_REQ() => Send(new ZVMPacket_ASYNC_PVP_RANK_WEEK_REWARD_REQ());

    public static void Send_ZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_REQ() => Send(new ZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_REQ());

    public static void Send_ZVMPacket_LEAGUE_PVP_SEASON_REWARD_REQ() => Send(new ZVMPacket_LEAGUE_PVP_SEASON_REWARD_REQ());

    /// <summary>The match screen shows the search itself.</summary>
    public static void Send_ZVMPacket_PVP_GAME_MATCH_REQ(byte deckIndex, ZVM_GAME_TYPE gameType) =>
        Send(new ZVMPacket_PVP_GAME_MATCH_REQ { selectDeckIndex = deckIndex, gameType = gameType }, NOWBT_INVALID);

    public static void Send_ZVMPacket_LEAGUE_PVP_MATCH_REQ() => Send(new ZVMPacket_LEAGUE_PVP_MATCH_REQ(), NOWBT_INVALID);

    public static void Send_ZVMPacket_PVP_GAME_MATCH_CANCEL_REQ() => Send(new ZVMPacket_PVP_GAME_MATCH_CANCEL_REQ());

    public static void Send_ZVMPacket_LEAGUE_PVP_MATCH_CANCEL_REQ() => Send(new ZVMPacket_LEAGUE_PVP_MATCH_CANCEL_REQ());

    public static void Send_ZVMPacket_ASYNC_PVP_TARGET_LIST_REQ() => Send(new ZVMPacket_ASYNC_PVP_TARGET_LIST_REQ());

    public static void Send_ZVMPacket_REVENGE_PVP_TARGET_LIST_REQ() => Send(new ZVMPacket_REVENGE_PVP_TARGET_LIST_REQ());

    public static void Send_ZVMPacket_NPC_PVP_TARGET_LIST_REQ(int iTargetTier) =>
        Send(new ZVMPacket_NPC_PVP_TARGET_LIST_REQ { targetTier = iTargetTier });

    public static void Send_ZVMPacket_PVP_CHARGE_POINT_REFRESH_REQ(int itemID) =>
        Send(new ZVMPacket_PVP_CHARGE_POINT_REFRESH_REQ { itemId = itemID }, NOWBT_SMALL);

    public static void Send_ZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_REQ() => Send(new ZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_REQ(), NOWBT_INVALID);

    public static void Send_ZVMPacket_PVP_CASTING_VOTE_SHIP_REQ(List<int> lstShipGroupIDs) =>
        Send(new ZVMPacket_PVP_CASTING_VOTE_SHIP_REQ { shipIdList = lstShipGroupIDs }, NOWBT_INVALID);

    public static void Send_ZVMPacket_PVP_CASTING_VOTE_OPERATOR_REQ(List<int> lstOperIDs) =>
        Send(new ZVMPacket_PVP_CASTING_VOTE_OPERATOR_REQ { operatorIdList = lstOperIDs }, NOWBT_INVALID);

    public static void Send_ZVMPacket_PVP_RANK_LIST_REQ(RANK_TYPE type, bool all) =>
        Send(new ZVMPacket_PVP_RANK_LIST_REQ { rankType = type, isAll = all }, NOWBT_INVALID);

    public static void Send_ZVMPacket_LEAGUE_PVP_RANK_LIST_REQ(RANK_TYPE type, bool all) =>
        Send(
            new ZVMPacket_LEAGUE_PVP_RANK_LIST_REQ { rankType = type, range = all ? LeaderBoardRangeType.ALL : LeaderBoardRangeType.TOP10 },
            NOWBT_INVALID
        );

    public static void Send_ZVMPacket_ASYNC_PVP_RANK_LIST_REQ(RANK_TYPE type, bool all) =>
        Send(new ZVMPacket_ASYNC_PVP_RANK_LIST_REQ { rankType = type, isAll = all }, NOWBT_INVALID);

    public static void Send_ZVMPacket_ASYNC_PVP_START_GAME_REQ(long friendCode, byte deckIndex, ZVM_GAME_TYPE gameType) =>
        Send(
            new ZVMPacket_ASYNC_PVP_START_GAME_REQ
            {
                targetFriendCode = friendCode,
                selectDeckIndex = deckIndex,
                gameType = gameType,
            },
            NOWBT_INVALID
        );

    public static void Send_ZVMPacket_PVP_CASTING_VOTE_UNIT_REQ(List<int>? lstUnitIDs)
    {
        if (lstUnitIDs != null)
        {
            Send(new ZVMPacket_PVP_CASTING_VOTE_UNIT_REQ { unitIdList = lstUnitIDs }, NOWBT_INVALID);
        }
    }
}
