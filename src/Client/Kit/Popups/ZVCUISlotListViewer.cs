using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>Lists what a stage, a box or a mission can give, or who waits in a stage. An entry may open another such list.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_ITEM_LIST", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCUISlotListViewer : Popup<ZVCUISlotListViewer>
{
    /// <summary>Room for a name and a chance below each slot.</summary>
    const float COMMON_VIEWER_SPACING_Y = 67;

    readonly List<ZVCUISlot> m_lstSlot = [];

    public ZVCUISlot m_pfbSlot = null!;
    public FittingPanel m_Panel = null!;
    public ScrollView m_srContents = null!;
    public GridGroup m_grid = null!;
    public Label m_ZVM_UI_POPUP_ITEM_LIST_TOP_TEXT = null!;
    public Label m_ZVM_UI_POPUP_ITEM_LIST_TEXT = null!;
    public SceneObject m_objPercentCutInfo = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton? m_csbtnClose;

    public override string MenuName => ZVCUtilString.GET_STRING_SLOT_VIEWR;

    /// <summary>A list that is not open, to lie over those that are.</summary>
    public static ZVCUISlotListViewer? GetNewInstance() => MakeAnother();

    public void OpenRewardList(List<int>? ids, ZVM_REWARD_TYPE type, string title, string desc)
    {
        if (ids is { Count: > 0 })
        {
            OpenRewardList(new Dictionary<ZVM_REWARD_TYPE, List<int>?> { [type] = ids }, title, desc);
        }
    }

    public void OpenRewardList(Dictionary<ZVM_REWARD_TYPE, List<int>?>? rewards, string title, string desc)
    {
        if (rewards is not null)
        {
            Fill(
                [.. rewards.SelectMany(kind => (kind.Value ?? []).Select(id => SlotData.MakeRewardTypeData(kind.Key, id, 1)))],
                static _ => false
            );
            Show(title, desc);
        }
    }

    public void OpenMissionRewardList(List<MissionReward> rewards)
    {
        Fill(
            [.. rewards.Select(static one => SlotData.MakeRewardTypeData(one.reward_type, one.reward_id, one.reward_value))],
            static _ => true
        );
        Show(MenuName, ZVCUtilString.GET_STRING_SLOT_VIEWR_DESC);
    }

    public void OpenItemBoxRatio(int itemID)
    {
        if (FillFromBox(itemID, needsOpenRatio: true) is not { } entries)
        {
            return;
        }

        var total = entries.Sum(static entry => entry.m_Ratio);
        foreach (var (slot, entry) in m_lstSlot.Zip(entries))
        {
            slot.AddProbabilityToName(total > 0 ? (float)entry.m_Ratio / total : 0);
            slot.SetCountRange(entry.TotalQuantity_Min, entry.TotalQuantity_Max);
        }

        Show(MenuName, ZVCStringTable.GetString("SI_DP_SLOT_RATIO_VIEWER_DESC"), showsChances: true);
    }

    public void OpenPackageInfo(int itemID) => OpenBox(itemID, ZVCUtilString.GET_STRING_SLOT_VIEWR_DESC);

    public void OpenChoiceInfo(int itemID) => OpenBox(itemID, ZVCStringTable.GetString("SI_DP_SLOT_CHOICE_VIEWER_DESC"));

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_csbtnOK, Close);
        ZVCUtil.SetBindFunction(m_csbtnClose, Close);
        ZVCUtil.SetHotkey(m_csbtnOK, HotkeyEventType.Confirm, this);
        ZVCUtil.SetScrollHotKey(m_srContents, this);
    }

    static List<ZVMRandomBoxItemTemplet>? EntriesOf(int itemID, bool needsOpenRatio)
    {
        var item = ZVMItemManager.GetItemMiscTempletByID(itemID);
        var entries = item is null ? null : ZVCRandomBoxManager.GetRandomBoxItemTempletList(item.m_RewardGroupID);
        var fault = item switch
        {
            null => $"itemTemplet null! ID : {itemID}",
            { m_RandomBoxRatioBool: false } when needsOpenRatio => $"Ratio probihited! : ID : {itemID}",
            { m_RewardGroupID: 0 } => $"no rewardgroup! ID : {itemID}",
            _ when entries is null => $"rewardgroup null! ID : {item.m_RewardGroupID}",
            _ => null,
        };
        if (fault is null)
        {
            return entries;
        }

        Log.Error(fault);
        return null;
    }

    void OpenBox(int itemID, string desc)
    {
        if (FillFromBox(itemID, needsOpenRatio: false) is not null)
        {
            Show(MenuName, desc);
        }
    }

    List<ZVMRandomBoxItemTemplet>? FillFromBox(int itemID, bool needsOpenRatio)
    {
        var entries = EntriesOf(itemID, needsOpenRatio);
        if (entries is not null)
        {
            Fill(
                [.. entries.Select(static one => SlotData.MakeRewardTypeData(one.m_reward_type, one.m_RewardID, one.TotalQuantity_Max))],
                WillShowCount
            );
        }

        return entries;
    }

    void Fill(List<SlotData> entries, Predicate<SlotData> showsCount)
    {
        m_grid.Spacing = m_grid.Spacing with { Y = COMMON_VIEWER_SPACING_Y };
        m_lstEnemyCard.ForEach(static card => card.Object.Hide());
        foreach (var (slot, entry) in m_lstSlot.ShowCopies(entries, m_pfbSlot, m_grid.Object, static slot => slot.Init()))
        {
            slot.SetData(entry, bShowName: true, showsCount(entry), bEnableLayoutElement: true, null);
            slot.SetOnClickAction(SlotClickType.RatioList, SlotClickType.MoldList, SlotClickType.ChoiceList, SlotClickType.Tooltip);
        }
    }

    void Show(string title, string desc, bool showsChances = false)
    {
        SetLabelText(m_ZVM_UI_POPUP_ITEM_LIST_TOP_TEXT, title);
        SetLabelText(m_ZVM_UI_POPUP_ITEM_LIST_TEXT, desc);
        m_objPercentCutInfo.SetActive(showsChances);
        m_Panel.Fit(m_grid.Object.Children.Count(static cell => cell.ActiveSelf));
        m_srContents.VerticalPosition = 1;
        UIOpened();
    }
}
