namespace Veltrane.Client;

/// <summary>Several trophies of one grade become one of a higher grade.</summary>
public sealed partial class ZVCUIModuleSubUIMerge : ZVCUIModuleSubUIBase
{
    /// <summary>What can be merged, by the grade that it has. One tab for each, in this order.</summary>
    readonly OrderedDictionary<int, List<ZVMEventCollectionDetailTemplet>> m_dicRecipeGroup = [];
    ZVMEventCollectionMergeTemplet? m_curMergeTemplet;
    int m_iCurTargetGradeGroupID;
    int m_iCurMergeInputCnt;
    List<long> m_lstSelectedUnit = [];

    public List<ZVCUISlot> m_lstSelectedItems = null!;
    public List<ZVCUIComToggle> m_ctgRecipes = null!;
    public ZVCUIComStateButton m_csbtnMerge = null!;
    public ZVCUIComStateButton m_csbtnAuto = null!;

    /// <summary>Two labels for each recipe, in the order of the recipes.</summary>
    public List<Label> m_lstMergeInputCnt = null!;
    public List<Label> m_lstMergeHaveCnt = null!;

    public override void Init()
    {
        foreach (var slot in m_lstSelectedItems)
        {
            slot.Init();
            slot.SetEmpty(OnClickSlot);
        }

        ZVCUtil.SetBindFunction(m_csbtnAuto, OnClickAuto);
        ZVCUtil.SetBindFunction(m_csbtnMerge, OnClickMerge);
    }

    public override void OnOpen(ZVMEventCollectionIndexTemplet running)
    {
        m_curMergeTemplet = ZVMEventCollectionMergeTemplet.Find(running.CollectionMergeId);
        m_dicRecipeGroup.Clear();
        if (m_curMergeTemplet is not { } merge)
        {
            return;
        }

        foreach (var group in ZVMEventCollectionTemplet.DetailsOf(merge.Key).GroupBy(static trophy => trophy.CollectionGradeGroupId))
        {
            if (merge.GetRecipeTemplet(group.Key) is not null)
            {
                m_dicRecipeGroup.Add(group.Key, [.. group]);
            }
        }

        if (m_dicRecipeGroup.Count > 0)
        {
            ShowTabs();
            OnClickTab(m_dicRecipeGroup.GetAt(0).Key);
            UpdateRecipeUI();
        }
    }

    public override void Refresh()
    {
        ClearSlots();
        UpdateRecipeUI();
    }

    public override void UnHide() => UpdateBackFX();

    void ShowTabs()
    {
        for (var i = 0; i < m_ctgRecipes.Count; i++)
        {
            var tab = m_ctgRecipes[i];
            tab.Object.SetActive(i < m_dicRecipeGroup.Count);
            if (i < m_dicRecipeGroup.Count)
            {
                var group = m_dicRecipeGroup.GetAt(i).Key;
                ZVCUtil.SetToggleValueChangedDelegate(tab, isOn => ChooseTab(isOn, group));
            }
        }

        m_ctgRecipes[0].Select(true, bForce: true, bImmediate: true);
    }

    // Reacts only to the tab that goes on; the one that goes off would take the choice back.
    void ChooseTab(bool isOn, int gradeGroupID)
    {
        if (isOn)
        {
            OnClickTab(gradeGroupID);
        }
    }

    void OnClickTab(int gradeGroupID)
    {
        if (m_dicRecipeGroup.ContainsKey(gradeGroupID) && m_curMergeTemplet?.GetRecipeTemplet(gradeGroupID) is { } recipe)
        {
            (m_iCurMergeInputCnt, m_iCurTargetGradeGroupID) = (recipe.MergeInputValue, gradeGroupID);
            ClearSlots();
            UpdateBackFX();
        }
    }

    void UpdateRecipeUI()
    {
        var place = 0;
        foreach (var recipe in m_curMergeTemplet?.RecipeTemplets ?? [])
        {
            if (place < m_lstMergeInputCnt.Count)
            {
                ZVCUtil.SetLabelText(m_lstMergeInputCnt[place], ZVCStringTable.GetString("SI_DP_MERGE_AMOUNT", recipe.MergeInputValue));
            }

            if (place >= m_lstMergeHaveCnt.Count)
            {
                place++;
            }
            else if (m_dicRecipeGroup.TryGetValue(recipe.MergeInputGradeGroupId, out var trophies))
            {
                var owned = trophies.Sum(static trophy => OwnedOf(trophy).Count);
                ZVCUtil.SetLabelText(m_lstMergeHaveCnt[place++], ZVCStringTable.GetString("SI_DP_MERGE_HAVE_AMOUNT", owned));
            }
        }
    }

    static List<ZVMUnitData> OwnedOf(ZVMEventCollectionDetailTemplet trophy) => User?.m_ArmyData.GetTrophyListByUnitID(trophy.Key) ?? [];

    void OnClickMerge()
    {
        if (m_curMergeTemplet is not { } merge || m_lstSelectedUnit.Count < m_iCurMergeInputCnt)
        {
            Prompts.Tell("SI_EVENT_MERGE_NO_ENOUGH_COUNT");
            return;
        }

        ZVCPopupMergeConfirmBox.Instance?.Open(merge.Key, m_iCurTargetGradeGroupID, m_lstSelectedUnit, () => Send(merge.Key));
    }

    void Send(int mergeID)
    {
        ZVCPopupMergeConfirmBox.CheckInstanceAndClose();
        ZVCPacketSender.Send_ZVMPacket_EVENT_COLLECTION_MERGE_REQ(mergeID, m_iCurTargetGradeGroupID, m_lstSelectedUnit);
    }
}
