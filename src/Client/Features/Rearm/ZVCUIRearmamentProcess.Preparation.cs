using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

// Who is to be rearmed, and whether all is there.
public sealed partial class ZVCUIRearmamentProcess
{
    long m_iCurRearmResourceUID;

    public SceneObject m_objRearmProcess = null!;
    public ZVCUIRearmamentProcessInfoSummary m_RearmSummarySkill = null!;
    public ZVCUIRearmamentSubUISelectList m_RearmSelectSubUI = null!;
    public ZVCUIUnitSelectListSlot m_RearmTargetUnitSlot = null!;
    public ZVCUIItemCostSlot m_RequestLvSlot = null!;
    public List<ZVCUIItemCostSlot> m_lstRequestItemSlot = [];
    public ZVCUIComStateButton m_RearmBtn = null!;

    ZVMUnitData? Resource => Holdings.Unit(m_iCurRearmResourceUID);

    ZVMUnitRearmamentTemplet? Recipe => ZVCRearmamentUtil.GetRearmamentTemplet(m_iCurSelectedUnitID);

    bool HasLevel => Resource?.m_UnitLevel >= ZVCRearmamentUtil.RequiredLevel;

    bool HasItems => Recipe?.RearmamentUseItems.All(static item => Holdings.Count(item.ItemId) >= item.Count) == true;

    public void SetReserveRearmData(int iTargetRearmTypeUnitID, long iResourceRearmUnitUID) =>
        (m_iCurSelectedUnitID, m_iCurRearmResourceUID) = (iTargetRearmTypeUnitID, iResourceRearmUnitUID);

    public void OnInventoryChange()
    {
        m_RequestLvSlot.SetData(ZVMMain.IMI_UNIT_LEVEL, ZVCRearmamentUtil.RequiredLevel, Resource?.m_UnitLevel ?? 1);
        Bill.Show(m_lstRequestItemSlot, [.. Recipe?.RearmamentUseItems.Select(static item => (item.ItemId, item.Count32)) ?? []]);
        m_RearmBtn.SetLock(!HasLevel || !HasItems);
    }

    void InitProcessUI()
    {
        m_RearmTargetUnitSlot.Init();
        m_RearmSelectSubUI.Init(Select);
        ZVCUtil.SetBindFunction(m_RearmBtn, OnClickRearmBtn);
    }

    void OpenProcess()
    {
        var recipe = Recipe ?? ZVCRearmamentUtil.EnabledTemplets.FirstOrDefault();
        m_RearmSelectSubUI.SetData(recipe?.rearmTargetUnitId ?? 0, m_iCurSelectedUnitID);
    }

    void UpdateProcessUI()
    {
        if (Resource is { } unit)
        {
            m_RearmTargetUnitSlot.SetDataForRearm(unit, ZVMDeckIndex.None, false, (_, _, _, _, _) => OnClickSelectResourceUnit(), false);
        }
        else
        {
            m_RearmTargetUnitSlot.SetSelectResource(false, (_, _, _, _, _) => OnClickSelectResourceUnit());
        }

        m_RearmSummarySkill.SetData(m_iCurSelectedUnitID);
        OnInventoryChange();
    }

    void OnClickSelectResourceUnit()
    {
        if (Recipe is not { } recipe)
        {
            return;
        }

        var options = SparePicker.MakeOptions();
        options.strEmptyMessage = ZVCStringTable.GetString("SI_PF_REARM_PROCESS_UNIT_SELECT_LIST_TITLE");
        options.setSelectedUnitUID = Resource is null ? [] : [m_iCurRearmResourceUID];
        options.setUnitFilterCategory = [eFilterCategory.Level, eFilterCategory.Locked, eFilterCategory.Decked];
        options.setUnitSortCategory = [eSortCategory.Level];
        options.m_bHideUnitCount = true;
        options.m_SortOptions.setOnlyIncludeUnitID = [recipe.rearmTargetUnitId];
        options.m_SortOptions.bIgnoreCityState = options.m_SortOptions.bIgnoreWorldMapLeader = true;
        SparePicker.Open(options, OnConsumeUnitSelected);
    }

    void OnConsumeUnitSelected(List<long> selectedList)
    {
        SparePicker.Close();
        m_iCurRearmResourceUID = selectedList.FirstOrDefault(m_iCurRearmResourceUID);
        UpdateProcessUI();
    }

    void OnClickRearmBtn()
    {
        if (Resource is not { } unit)
        {
            Prompts.Tell("NEC_FAIL_REARM_UNIT_NOT");
        }
        else if (ZVMUnitManager.CanGrowUnit(unit, ZVCScenManager.CurrentUserData()) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
        {
            Prompts.Say(refusal);
        }
        else if (HasLevel && unit.EquipItemUids.Any(static uid => uid > 0))
        {
            Prompts.Ask("NEC_FAIL_REARM_UNIT_EQUIP", () => AutoEquip.UnEquipAllItems(unit));
        }
        else if (!HasLevel || !HasItems)
        {
            Prompts.Tell("NEC_FAIL_REARM_LACK_ITEM_LV");
        }
        else
        {
            ZVCUIPopupRearmamentConfirm.Instance?.Open(m_iCurSelectedUnitID, unit.m_UnitUID);
        }
    }
}
