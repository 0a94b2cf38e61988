using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client;

/// <summary>All that a stage can give, in a row of slots that appear one after another.</summary>
public sealed class ZVCUIComDungeonRewardList : Component
{
    const float SecondsBetweenSlots = 0.08f;

    readonly Queue<ZVCUISlot> m_listSlotToShow = [];
    List<StageRewardData> m_listRewardData = [];
    float m_fElapsedTime;

    public SceneObject m_ZVM_UI_OPERATION_POPUP_DROP_ITEM_Content = null!;
    public ZVCUISlot m_pfbSlot = null!;

    /// <summary>The groups that its battles draw from.</summary>
    public static List<int> GetListNRGI(ZVMStageTemplet stage) =>
        [
            .. stage.PhaseTemplet?.Rewards.Select(static one => one.m_RewardGroupID) ?? [],
            .. stage.WarfareTemplet?.RewardList.Select(static one => one.m_RewardGroupID) ?? [],
            .. stage.Dungeons.SelectMany(static dungeon => dungeon.m_listDungeonReward).Select(static one => one.m_RewardGroupID),
            .. stage.WarfareTemplet?.ContainerRewardTemplet is { } container ? [container.GroupId] : (int[])[],
        ];

    /// <summary>Opens the list of these rewards, each kind in its own order. Operators stand among the units.</summary>
    public static void OpenList(Func<ZVM_REWARD_TYPE, IEnumerable<int>> idsOf) =>
        ZVCUISlotListViewer
            .GetNewInstance()
            ?.OpenRewardList(
                new()
                {
                    [RT_UNIT] = GetUnitRewardIdList(idsOf(RT_UNIT), idsOf(RT_OPERATOR)),
                    [RT_EQUIP] = GetEquipRewardIdList(idsOf(RT_EQUIP)),
                    [RT_MOLD] = GetMoldRewardIdList(idsOf(RT_MOLD)),
                    [RT_MISC] = GetMiscRewardIdList(idsOf(RT_MISC)),
                },
                ZVCStringTable.GetString("SI_DP_REWARD_LIST_POPUP_TITLE"),
                ZVCStringTable.GetString("SI_DP_REWARD_LIST_POPUP_DESC")
            );

    public static List<int> GetUnitRewardIdList(IEnumerable<int> unitIDs, IEnumerable<int> operatorIDs) =>
        Sorted(unitIDs.Concat(operatorIDs), ZVMUnitManager.GetUnitTempletBase, new CompTemplet.CompNUTB());

    public static List<int> GetEquipRewardIdList(IEnumerable<int> ids) =>
        Sorted<ZVMEquipTemplet>(ids, ZVMItemManager.GetEquipTemplet, new CompTemplet.CompNET());

    public static List<int> GetMoldRewardIdList(IEnumerable<int> ids) =>
        Sorted(ids, ZVMItemManager.GetItemMoldTempletByID, new CompTemplet.CompNMT());

    public static List<int> GetMiscRewardIdList(IEnumerable<int> ids) =>
        Sorted(ids, ZVMItemManager.GetItemMiscTempletByID, new CompTemplet.CompNIMT());

    public void InitUI()
    {
        m_listRewardData =
        [
            new FirstClearData(NewSlot()),
            new FirstAllClearData(NewSlot()),
            .. Enumerable.Range(0, 3).Select(index => new OneTimeReward(NewSlot(), index)),
            new MainReward(NewSlot()),
            .. Enumerable.Range(0, 3).Select(index => new EventDropReward(NewSlot(), index)),
            .. RewardKind.All.Select(kind => new RandomItemReward(NewSlot(), kind)),
            .. MiscItemReward.Items.Select(item => new MiscItemReward(NewSlot(), item)),
        ];

        ZVCUISlot NewSlot()
        {
            var slot = m_pfbSlot.Copy(m_ZVM_UI_OPERATION_POPUP_DROP_ITEM_Content);
            slot.Init();
            return slot;
        }
    }

    public void CreateRewardSlotDataList(ZVMStageTemplet stage)
    {
        var row = m_ZVM_UI_OPERATION_POPUP_DROP_ITEM_Content;
        row.AnchoredPosition = row.AnchoredPosition with { X = 0 };
        m_fElapsedTime = 0;
        m_listSlotToShow.Clear();
        foreach (var entry in m_listRewardData)
        {
            if (entry.CreateSlotData(stage))
            {
                m_listSlotToShow.Enqueue(entry.m_cSlot);
            }

            entry.SetSlotActive(false);
        }

        Object.SetActive(m_listSlotToShow.Count > 0);
    }

    protected override void OnFrame()
    {
        m_fElapsedTime += Time.Delta;
        if (m_fElapsedTime > SecondsBetweenSlots && m_listSlotToShow.TryDequeue(out var slot))
        {
            m_fElapsedTime = 0;
            slot.SetActive(true);
            slot.PlaySmallToOrgSize();
        }
    }

    static List<int> Sorted<T>(IEnumerable<int> ids, Func<int, T?> find, IComparer<T> order)
        where T : class, IZVMTemplet => [.. ids.Distinct().Select(find).OfType<T>().Order(order).Select(static row => row.Key)];
}
