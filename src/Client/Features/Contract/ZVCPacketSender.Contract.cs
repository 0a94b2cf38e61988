/*
 * Sends the contract requests whose answers ZVCPacketHandlersLobby receives. The methods that
 * return a bool ask Rules first and send nothing when it refuses, whereas the others send at once.
 * True means only that the request went out, as the server can still refuse it.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    /// <summary>
    /// Item and count go out unchecked, so the caller has to make sure of them.
    /// </summary>
    public static void Send_ZVMPacket_MISC_CONTRACT_OPEN_REQ(int itemID, int count) =>
        Send(new ZVMPacket_MISC_CONTRACT_OPEN_REQ { miscItemId = itemID, count = count });

    public static void Send_ZVMPacket_CONTRACT_STATE_LIST_REQ() => Send(new ZVMPacket_CONTRACT_STATE_LIST_REQ());

    /// <returns>Whether the request went out.</returns>
    public static bool Send_ZVMPacket_CONTRACT_REQ(int contractID, ContractCostType costType, int contractCnt)
    {
        var answer = Rules.CanTryContract(Host.CurrentUserData, contractID, costType, contractCnt);
        if (answer != ZVM_ERROR_CODE.NEC_OK)
        {
            // The second operand opens a popup as a side effect and runs only when resources are
            // lacking. The plain box is left for other errors and for a lack that ShowLackingItem
            // couldn't name.
            if (answer != ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_RESOURCE || !ShowLackingItem(contractID, contractCnt))
            {
                Host.OpenOKBox(answer);
            }

            return false;
        }

        Log.Debug($"Send_ZVMPacket_CONTRACT_REQ : Contract ID {contractID} Cost Type : {costType}, Contract Count : {contractCnt}");
        Send(
            new ZVMPacket_CONTRACT_REQ
            {
                contractId = contractID,
                costType = costType,
                count = contractCnt,
            }
        );
        return true;
    }

    /// <inheritdoc cref="Send_ZVMPacket_CONTRACT_REQ"/>
    public static bool Send_ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_REQ(int contractID)
    {
        // Refuses silently, so a caller that wants to tell the player must look at the result.
        if (!Rules.IsSelectableContract(contractID))
        {
            return false;
        }

        Log.Debug($"ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_REQ : Contract ID {contractID}");
        Send(new ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_REQ { contractId = contractID });
        return true;
    }

    /// <inheritdoc cref="Send_ZVMPacket_CONTRACT_REQ"/>
    public static bool Send_ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_REQ(int contractID)
    {
        // Checks only the kind of contract. The price is checked by ZVCUIContractSelection before
        // the player can confirm.
        if (!Rules.IsSelectableContract(contractID))
        {
            return false;
        }

        Log.Debug($"ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_REQ : Contract ID {contractID}");
        Send(new ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_REQ { contractId = contractID });
        return true;
    }

    // A lack of the first item alone is told by its result code.
    static bool ShowLackingItem(int contractID, int contractCnt)
    {
        var inventory = Host.CurrentUserData?.m_InventoryData;
        // Stops at the first lacking item, so at most one popup opens.
        foreach (var (itemID, count) in Rules.GetSingleTryRequireItems(contractID).Skip(1))
        {
            // The need grows with the tries: at 2 each, 10 tries need 20, and holding 19 is a
            // lack. Without a user the holding counts as 0.
            if ((inventory?.GetCountMiscItem(itemID) ?? 0) >= count * contractCnt)
            {
                continue;
            }

            Host.OpenItemLackPopup(itemID, (int)count);
            return true;
        }

        // Reached when no item after the first is lacking, and the caller then shows the result
        // code.
        return false;
    }
}
