using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>The extraction tab: a few units are given up for items, with the chance of a bonus where their roles match or all differ.</summary>
public sealed class ZVCUIRearmamentExtract : Component
{
    List<long> m_lstSelectedUnitsUID = [];

    public List<ZVCUIUnitSelectListSlot> m_lstExtractUnitSlot = [];
    public ExtractYield m_Yield = null!;
    public SceneObject m_objSynergyFx = null!;
    public string m_strSynergyBounsSoundName = "FX_UI_DIVE_START_MOVIE_FRONT";
    public ZVCUIComStateButton m_csbtnSelect = null!;
    public ZVCUIComStateButton m_csbtnExtract = null!;
    public ZVCUIComStateButton m_csbtnSynergyInfo = null!;

    static ZVMArmyData Army => ZVCScenManager.CurrentUserData()?.m_ArmyData ?? new();

    public void Init()
    {
        m_lstExtractUnitSlot.ForEach(static slot => slot.Init());
        ZVCUtil.SetBindFunction(m_csbtnSelect, OpenPicker);
        ZVCUtil.SetBindFunction(m_csbtnExtract, OnClickExtract);
        ZVCUtil.SetBindFunction(m_csbtnSynergyInfo, static () => ZVCUIPopupRearmamentExtractSynergyInfo.Instance?.Open());
    }

    public void Open() => SetUnits([]);

    void SetUnits(List<long> uids)
    {
        m_lstSelectedUnitsUID = uids;
        foreach (var (place, slot) in m_lstExtractUnitSlot.Index())
        {
            slot.Object.SetActive(place < ZVMCommonConst.MaxExtractUnitSelect);
            if (Holdings.Unit(uids.ElementAtOrDefault(place)) is { } unit)
            {
                slot.SetDataForRearm(unit, ZVMDeckIndex.None, false, (_, _, _, _, _) => OpenPicker(), bShowEqup: false);
                slot.SetContractedUnitMark(unit.fromContract);
            }
            else
            {
                slot.SetSelectResource(false, (_, _, _, _, _) => OpenPicker());
            }
        }

        m_Yield.SetData(uids);
        m_csbtnExtract.SetLock(uids.Count == 0);
        m_objSynergyFx.SetActive(ZVCRearmamentUtil.HasSynergy(Army, uids));
        if (m_objSynergyFx.ActiveSelf)
        {
            ZVCSoundManager.PlaySound(m_strSynergyBounsSoundName, 1, 0, 0);
        }
    }

    void OpenPicker()
    {
        var options = SparePicker.MakeMaterialOptions(ZVMCommonConst.MaxExtractUnitSelect, m_lstSelectedUnitsUID);
        options.strEmptyMessage = ZVCStringTable.GetString("NEC_FAIL_EXTRACT_UNIT_TARGET_LACK");
        options.m_bHideUnitCount = options.bOpenedAtRearmExtract = true;
        options.setUnitSortCategory = [eSortCategory.IDX, eSortCategory.Rarity, eSortCategory.UnitSummonCost];
        options.setUnitFilterCategory =
        [
            eFilterCategory.UnitType,
            eFilterCategory.UnitRole,
            eFilterCategory.UnitMoveType,
            eFilterCategory.UnitTargetType,
            eFilterCategory.Rarity,
            eFilterCategory.Cost,
            eFilterCategory.Decked,
            eFilterCategory.Locked,
        ];
        options.m_SortOptions.lstSortOption = [eSortOption.Level_Low, eSortOption.Rarity_Low, eSortOption.ID_First, eSortOption.UID_Last];
        options.m_SortOptions.bPushBackUnselectable = false;
        options.m_SortOptions.AdditionalExcludeFilterFunc = static unit =>
            ZVMUnitManager.GetUnitTempletBase(unit) is { } templet && ZVCRearmamentUtil.IsExtractable(templet);
        SparePicker.Open(options, OnSelectedUnits);
    }

    void OnSelectedUnits(List<long> uids)
    {
        SparePicker.Close();
        SetUnits(uids);
    }

    void OnClickExtract()
    {
        if (ZVCRearmamentUtil.GetExtractRewards(Army, m_lstSelectedUnitsUID).Count == 0)
        {
            Prompts.Tell("NEC_FAIL_EXTRACT_UNIT_LACK");
        }
        else if (!ZVCRearmamentUtil.LeavesEnoughUnits(Army, m_lstSelectedUnitsUID.Count))
        {
            Prompts.Tell("NEC_FAIL_UNIT_REMOVE");
        }
        else
        {
            ZVCUIPopupRearmamentExtractConfirm.Instance?.Open(m_lstSelectedUnitsUID);
        }
    }
}
