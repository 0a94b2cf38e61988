using static Veltrane.Client.ZVCUIUnitSelectList;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

// Which trophies go in.
public sealed partial class ZVCUIModuleSubUIMerge
{
    ZVCUIUnitSelectList? m_UIUnitSelectList;

    void ClearSlots()
    {
        m_lstSelectedUnit = [];
        ShowSlots();
    }

    void OnClickSlot(ZVCUISlot.SlotData? slotData, bool bLocked)
    {
        if (m_dicRecipeGroup.TryGetValue(m_iCurTargetGradeGroupID, out var trophies))
        {
            m_UIUnitSelectList = OpenNewInstance();
            m_UIUnitSelectList?.Open(MakeOptions(trophies), OnUnitSelected);
        }
    }

    UnitSelectListOptions MakeOptions(List<ZVMEventCollectionDetailTemplet> trophies)
    {
        var options = new UnitSelectListOptions(TargetTabType.Trophy, true, ZVM_DECK_TYPE.NDT_NORMAL)
        {
            iMaxMultipleSelect = m_iCurMergeInputCnt,
            setSelectedUnitUID = [.. m_lstSelectedUnit],
            setUnitFilterCategory = setDefaultUnitFilterCategory,
            setUnitSortCategory = setDefaultUnitSortCategory,
            strEmptyMessage = ZVCStringTable.GetString("SI_EVENT_MERGE_TARGET_EMPTY"),
            m_bUseFavorite = true,
        };
        options.m_SortOptions.setOnlyIncludeUnitID = [.. trophies.Select(static trophy => trophy.Key)];
        options.m_SortOptions.lstSortOption = [eSortOption.Rarity_High, eSortOption.UID_First];
        options.m_SortOptions.bDescending = false;
        options.m_SortOptions.bHideDeckedUnit = true;
        options.m_SortOptions.bUseDeckedState = true;
        options.m_SortOptions.bUseLockedState = true;
        options.m_SortOptions.bUseDormInState = true;
        return options;
    }

    void OnUnitSelected(List<long> chosen)
    {
        if (m_UIUnitSelectList is { IsOpen: true } picker)
        {
            picker.Close();
        }

        m_lstSelectedUnit = [.. chosen];
        ShowSlots();
    }

    void ShowSlots()
    {
        for (var i = 0; i < m_lstSelectedItems.Count; i++)
        {
            var slot = m_lstSelectedItems[i];
            if (i < m_lstSelectedUnit.Count)
            {
                if (User?.m_ArmyData.GetTrophyFromUID(m_lstSelectedUnit[i]) is { } trophy)
                {
                    slot.SetData(ZVCUISlot.SlotData.MakeUnitData(trophy), onClick: OnClickSlot);
                }
            }
            else if (i < m_iCurMergeInputCnt)
            {
                slot.SetEmptyMaterial(OnClickSlot);
            }
            else
            {
                slot.SetEmpty();
                slot.SetDisable(true);
            }
        }
    }

    /// <summary>Chooses the first trophies that are not locked. With too few of them nothing changes.</summary>
    void OnClickAuto()
    {
        if (!m_dicRecipeGroup.TryGetValue(m_iCurTargetGradeGroupID, out var trophies))
        {
            return;
        }

        List<long> free =
        [
            .. trophies
                .SelectMany(OwnedOf)
                .Where(static unit => !unit.m_bLock)
                .Select(static unit => unit.m_UnitUID)
                .Take(m_iCurMergeInputCnt),
        ];
        if (free.Count == m_iCurMergeInputCnt)
        {
            OnUnitSelected(free);
        }
    }
}
