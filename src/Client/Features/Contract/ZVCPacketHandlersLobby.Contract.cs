/*
 * Applies the server's contract answers to the client. Each handler lets Check judge the error
 * code first and changes no held data if it fails. On success the counters and the player's items
 * and units are brought up to date before a scene or result screen is told, so that it draws from
 * current data. TakeRecruits is the shared step for answers that cost items and bring recruits.
 */
using ClientPacket.Contract;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    /// <summary>Null while another scene is open.</summary>
    static ZVC_SCEN_CONTRACT? ContractScene =>
        ZVCScenManager.GetScenManager() is { } scenes && scenes.GetNowScenID() == ZVM_SCEN_ID.NSI_CONTRACT
            ? scenes.GET_SCEN_CONTRACT()
            : null;

    public static void OnRecv(ZVMPacket_CONTRACT_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            // These refusals say that a free chance or a ticket remained, so the screen that
            // offered another way to pay is redrawn.
            if (
                sPacket.errorCode
                is NEC_FAIL_CANNOT_USE_TICKET_WHEN_FREE_CHANCE_REMAINED
                    or NEC_FAIL_CANNOT_USE_MONEY_WHEN_FREE_CHANCE_REMAINED
                    or NEC_FAIL_CANNOT_USE_MONEY_WHEN_TICKET_REMAINED
            )
            {
                ContractScene?.OnUIForceRefresh();
            }

            return;
        }

        ZVCContractDataMgr.Current.UpdateContractBonusState(sPacket.contractBonusState);
        ZVCContractDataMgr.Current.UpdateContractState(sPacket.contractState);
        TakeRecruits(
            sPacket.costItems,
            new()
            {
                unitDataList = sPacket.units,
                operatorList = sPacket.operators,
                miscItemDataList = sPacket.rewardData?.miscItemDataList ?? [],
            }
        );
        // Goes through the scene manager and not ContractScene, so the answer is delivered
        // whichever scene is open.
        ZVCScenManager.GetScenManager()?.GET_SCEN_CONTRACT()?.OnRecv(sPacket);
        ZVCUIModuleHome.RefreshOpened();
    }

    public static void OnRecv(ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // Stored before the scene is told, because the new pool is read from this state.
            ZVCContractDataMgr.Current.SetSelectableContractState(sPacket.selectableContractState);
            ContractScene?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRecruits(sPacket.costItems, new() { unitDataList = sPacket.units });
            // Replaces the state of the finished selection, so a later look doesn't find the old
            // pool.
            ZVCContractDataMgr.Current.SetSelectableContractState(sPacket.selectableContractState);
            ContractScene?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_CONTRACT_STATE_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // A missing list leaves the held states alone. Passing null on would empty them. The
            // refresh below happens either way.
            if (sPacket.contractState is { } states)
            {
                ZVCContractDataMgr.Current.SetContractState(states);
            }

            ContractScene?.OnUIForceRefresh();
        }
    }

    public static void OnRecv(ZVMPacket_MISC_CONTRACT_OPEN_ACK sPacket)
    {
        // The pattern needs at least one result, so a null or empty list shows nothing. The last
        // entry supplies the item id for the result screen.
        if (Check(sPacket.errorCode) && sPacket.result is [.., var last])
        {
            var reward = new ZVMRewardData { contractList = [.. sPacket.result] };
            TakeRecruits(sPacket.costItems, reward);
            ZVCUIResult.Instance?.OpenBoxGain([reward], last.miscItemId);
        }
    }

    /// <summary>
    /// The inventory gets the cost items before the rewards are added. Without a user both steps
    /// are skipped.
    /// </summary>
    static void TakeRecruits(List<ZVMItemMiscData> costItems, ZVMRewardData recruits)
    {
        ZVCScenManager.CurrentUserData()?.m_InventoryData.UpdateItemInfo(costItems);
        ZVCScenManager.CurrentUserData()?.GetReward(recruits);
    }
}
