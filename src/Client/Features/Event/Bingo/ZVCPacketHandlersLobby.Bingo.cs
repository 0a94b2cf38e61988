/*
 * Takes in the server's replies for the bingo board: a tile drawn at random, a tile picked by the
 * player and a claimed reward. Each reply goes on only if Check accepts its error code; then the
 * player's data is updated before the windows that show it. The two tile replies share KeepBingo.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_EVENT_BINGO_RANDOM_MARK_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // Of the two tile replies, this is the one that brings an updated cost item, so the
            // holdings are corrected before the tile is shown.
            UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
            KeepBingo(sPacket.eventId, sPacket.mileage, sPacket.rewardData, bRandom: true);
        }
    }

    public static void OnRecv(ZVMPacket_EVENT_BINGO_INDEX_MARK_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            KeepBingo(sPacket.eventId, sPacket.mileage, sPacket.rewardData, bRandom: false);
        }
    }

    public static void OnRecv(ZVMPacket_EVENT_BINGO_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            UserData?.GetReward(sPacket.rewardData);
            // Has to come before the refreshes, because the reward popup reads from the board
            // which rewards are claimed.
            ZVMEventManager.GetBingoData(sPacket.eventId)?.RecvReward(sPacket.rewardIndex);
            ZVCUIEvent.OpenedInstance?.RefreshUI();
            ZVCPopupEventBingoReward.OpenedInstance?.Refresh();
            ZVCUIResult.Instance?.OpenComplexResult(sPacket.rewardData, onClose: null);
        }
    }

    /// <summary>
    /// The mileage is kept even when no reward came. A tile is marked only with a reward, since the
    /// list of tiles is part of it, and that comes last so the window finds the board up to date.
    /// </summary>
    static void KeepBingo(int eventID, int mileage, ZVMRewardData? reward, bool bRandom)
    {
        UserData?.GetReward(reward);
        ZVMEventManager.GetBingoData(eventID)?.SetMileage(mileage);
        if (reward is not null)
        {
            ZVCUIEvent.OpenedInstance?.MarkBingo(eventID, reward.bingoTileList, bRandom);
        }
    }
}
