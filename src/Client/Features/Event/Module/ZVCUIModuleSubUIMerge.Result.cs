namespace Veltrane.Client;

// First the press at work, then what has come out of it.
public sealed partial class ZVCUIModuleSubUIMerge
{
    ZVCUIModuleResult? m_result;
    ZVCUIPopupModuleResult? m_popupResult;

    public void OnCompleteMerge(int mergeID, List<ZVMUnitData> units)
    {
        if (ZVMEventCollectionIndexTemplet.Values.FirstOrDefault(row => row.IsOpen && row.CollectionMergeId == mergeID) is not { } running)
        {
            return;
        }

        m_result = ZVCUIModuleResult.MakeInstance(running.EventMergeResultPrefabID);
        if (m_result is { } result)
        {
            result.Open(() => ShowUnits(running, units));
        }
        else
        {
            ShowUnits(running, units);
        }
    }

    public override void OnClose()
    {
        ZVCUIManager.CloseInstance(m_result);
        ZVCUIManager.CloseInstance(m_popupResult);
        (m_result, m_popupResult) = (null, null);
    }

    void ShowUnits(ZVMEventCollectionIndexTemplet running, List<ZVMUnitData> units)
    {
        ZVCUIManager.CloseInstance(m_result);
        m_result = null;
        m_popupResult = ModuleGains.Show(running, new() { unitDataList = [.. units] });
    }
}
