namespace Veltrane.Client;

/// <summary>Asks before trophies are used up, and tells what may come of them.</summary>
[ScreenLayout("ab_ui_eventmerge", "EVENTMERGE_POPUP_MERGE_RESULT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupMergeConfirmBox : Popup<ZVCPopupMergeConfirmBox>
{
    int m_mergeID;
    int m_groupID;
    Action? m_OnClick;

    public List<ZVCUISlot> m_lstUnitSlot = null!;
    public Image m_imgResult = null!;
    public ZVCUIComStateButton m_csbtnResult = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;

    ZVMEventCollectionMergeRecipeTemplet? Recipe => ZVMEventCollectionMergeTemplet.Find(m_mergeID)?.GetRecipeTemplet(m_groupID);

    public void Open(int mergeID, int groupID, List<long> targetUids, Action onClick)
    {
        (m_mergeID, m_groupID, m_OnClick) = (mergeID, groupID, onClick);
        for (var i = 0; i < m_lstUnitSlot.Count; i++)
        {
            var slot = m_lstUnitSlot[i];
            if (i >= targetUids.Count)
            {
                slot.SetActive(false);
            }
            else if (ZVCScenManager.CurrentUserData()?.m_ArmyData.GetTrophyFromUID(targetUids[i]) is { } trophy)
            {
                slot.SetData(ZVCUISlot.SlotData.MakeUnitData(trophy));
                slot.ResetOnClick();
                slot.SetActive(true);
            }
        }

        UpdateResultIcon();
        UIOpened();
    }

    protected override void InitUI()
    {
        m_lstUnitSlot.ForEach(static slot => slot.Init());
        ZVCUtil.SetBindFunction(m_csbtnOK, () => m_OnClick?.Invoke());
        ZVCUtil.SetHotkey(m_csbtnOK, HotkeyEventType.Confirm);
        ZVCUtil.SetBindFunction(m_csbtnCancel, Close);
        ZVCUtil.SetBindFunction(m_csbtnResult, OnClickResult);
    }

    void UpdateResultIcon()
    {
        if (Recipe is { } recipe)
        {
            m_imgResult.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
                new ZVMAssetName(recipe.MergeOutputBundleName ?? "", recipe.MergeOutputAssetName ?? "")
            );
        }
    }

    void OnClickResult()
    {
        if (Recipe is { } recipe)
        {
            ZVCUISlotListViewer
                .GetNewInstance()
                ?.OpenRewardList(
                    [
                        .. ZVMEventCollectionTemplet
                            .DetailsOf(m_mergeID)
                            .Where(trophy => trophy.CollectionGradeGroupId == recipe.MergeOutputGradeGroupId)
                            .Select(static trophy => trophy.Key),
                    ],
                    ZVM_REWARD_TYPE.RT_UNIT,
                    ZVCStringTable.GetString("SI_DP_REWARD_LIST_POPUP_TITLE"),
                    ZVCStringTable.GetString("SI_DP_REWARD_LIST_POPUP_DESC")
                );
        }
    }
}
