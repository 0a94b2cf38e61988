using System.Collections;

namespace Veltrane.Client;

/// <summary>
/// The connection was lost while the player waited for an answer. Whether the server has done what he asked for, only his record tells; unless
/// he hears of it, he buys twice.
/// </summary>
static class LostAnswer
{
    const float SecondsOfCalm = 0.3f;

    static bool IsCalm => ZVCScenManager.IsSceneSettled() && !ZVMPopUpBox.IsOpenedWaitBox() && !ZVCPacketHandlersLobby.IsBeingRead;

    /// <param name="before">The record as it was when the connection was lost.</param>
    public static void Tell(ZVMUserData before, ZVMUserData now)
    {
        var gains = GainsSince(before, now);
        var hasGained = ZVCUISlot.MakeSlotDataListFromReward(gains).Count > 0;
        if (hasGained || now.m_InventoryData.MiscItems.Values.Any(HasShrunk))
        {
            ZVCScenManager.GetScenManager()?.StartRoutine(Show(hasGained ? gains : null));
        }

        bool HasShrunk(ZVMItemMiscData item) => item.TotalCount < before.m_InventoryData.GetCountMiscItem(item.ItemID);
    }

    /// <summary>What has come into the player's hands, without what comes back by itself. Records are the player's own.</summary>
    internal static ZVMRewardData GainsSince(ZVMUserData before, ZVMUserData now)
    {
        var (army, hadArmy) = (now.m_ArmyData, before.m_ArmyData);
        var (stock, hadStock) = (now.m_InventoryData, before.m_InventoryData);
        return new()
        {
            unitDataList = [.. New(army.m_dicMyUnit, hadArmy.m_dicMyUnit), .. New(army.m_dicMyShip, hadArmy.m_dicMyShip)],
            operatorList = [.. New(army.m_dicMyOperator, hadArmy.m_dicMyOperator)],
            equipItemDataList = [.. New(stock.m_ItemEquipData, hadStock.m_ItemEquipData)],
            skinIdList = [.. stock.m_ItemSkinData.Except(hadStock.m_ItemSkinData)],
            miscItemDataList =
            [
                .. stock
                    .MiscItems.Values.Select(item => new ZVMItemMiscData(
                        item.ItemID,
                        item.TotalCount - hadStock.GetCountMiscItem(item.ItemID) - Refilled(item.ItemID),
                        0
                    ))
                    .Where(static gain => gain.TotalCount > 0),
            ],
            moldItemDataList =
            [
                .. now
                    .m_CraftData.m_dicMoldItem.Values.Select(mold => new ZVMMoldItemData(
                        mold.m_MoldID,
                        mold.m_Count - before.m_CraftData.GetMoldCount(mold.m_MoldID)
                    ))
                    .Where(static gain => gain.m_Count > 0),
            ],
            interiors =
            [
                .. now
                    .OfficeData.GetAllInteriorData()
                    .Select(piece => new ZVMInteriorData
                    {
                        itemId = piece.itemId,
                        count = piece.count - before.OfficeData.GetFreeInteriorCount(piece.itemId),
                    })
                    .Where(static gain => gain.count > 0),
            ],
        };

        // Tickets are the one thing that the server dates in service time.
        long Refilled(int item) =>
            TimedRefill.Of(before, item, item == ZVMMain.IMI_ASYNC_PVP_TICKET ? ServiceTime.Now : ServerClock.UtcNow).Gain;

        static IEnumerable<T> New<T>(Dictionary<long, T> now, Dictionary<long, T> before) =>
            now.Where(one => !before.ContainsKey(one.Key)).Select(static one => one.Value);
    }

    /// <summary>Most scenes begin again after a join, or lead elsewhere, and close what has opened before.</summary>
    static IEnumerator Show(ZVMRewardData? gains)
    {
        for (var calm = 0f; calm < SecondsOfCalm; calm = IsCalm ? calm + Time.UnscaledDelta : 0)
        {
            yield return null;
        }

        if (gains is null)
        {
            Prompts.Report("SI_LAST_REQUEST_DONE");
        }
        else
        {
            ZVCUIResult.Instance?.OpenRewardGain(gains, null, ZVCStringTable.GetString("SI_LAST_REQUEST_GAINS"));
        }
    }
}
