namespace Veltrane.Client;

/// <summary>What an event's recruitment and merging have brought, on the event's own popup if it has one.</summary>
static class ModuleGains
{
    /// <returns>The event's popup, for a page that may close before it.</returns>
    public static ZVCUIPopupModuleResult? Show(ZVMEventCollectionIndexTemplet running, ZVMRewardData reward, Action? onClose = null)
    {
        if (ZVCUIPopupModuleResult.MakeInstance(running.EventResultPrefabID) is not { } popup)
        {
            ZVCUIResult.Instance?.OpenBoxGain([reward], ZVCUtilString.GET_STRING_CONTRACT_SLOT_UNIT, onClose, bDefaultSort: false);
            return null;
        }

        popup.Open(
            reward,
            () =>
            {
                ZVCUIManager.CloseInstance(popup);
                onClose?.Invoke();
            }
        );
        return popup;
    }

    /// <summary>The drawer comes first, and then who was in it.</summary>
    public static void ShowOfContract(int mergeID, ZVMRewardData reward)
    {
        if (
            ZVMEventCollectionIndexTemplet.Values.FirstOrDefault(row => row.IsOpen && row.CollectionMergeId == mergeID) is { } running
            && ZVCUIModuleContractResult.MakeInstance(running.EventContractAnimationPrefabID) is { } sequence
        )
        {
            sequence.Open(
                reward.unitDataList,
                () =>
                {
                    ZVCUIManager.CloseInstance(sequence);
                    Show(running, reward);
                }
            );
        }
    }

    /// <returns>False where no such event is in view: the rewards are shown as everywhere else.</returns>
    public static bool ShowOfMissions(ZVMRewardData? reward, ZVMAdditionalReward? additional)
    {
        var running = ZVCUIModuleHome
            .Opened.Select(static home => home.EventCollectionIndexTemplet)
            .FirstOrDefault(static running => !string.IsNullOrEmpty(running?.EventMergeResultPrefabID));
        if (ZVCUIPopupModuleResult.MakeInstance(running?.EventResultPrefabID) is not { } popup)
        {
            return false;
        }

        popup.Open(reward, additional, () => ZVCUIManager.CloseInstance(popup));
        return true;
    }
}
