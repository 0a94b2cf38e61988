namespace Veltrane.Client;

/// <summary>The album: pictures by category, each group of them opened by something that the player has done.</summary>
public sealed class ZVCUICollectionIllust : Component, ICollectionTab
{
    ZVCUICollection.OnSyncCollectingData? dOnSyncCollectingData;
    List<ZVCCollectionIllustTemplet> categories = [];

    public LoopingList m_LoopScrollRect = null!;
    public ZVCUICollectionIllustSlot m_pfCollectionAlbumSlot = null!;

    public void Init(ZVCUICollection.OnSyncCollectingData callBack)
    {
        dOnSyncCollectingData = callBack;
        _ = new CellPool<ZVCUICollectionIllustSlot>(
            m_LoopScrollRect,
            m_pfCollectionAlbumSlot,
            (slot, index) => slot.SetData(categories[index], IllustView)
        );
        m_LoopScrollRect.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect);
    }

    /// <summary>The list stays where the player left it.</summary>
    public void Open()
    {
        var user = ZVCScenManager.CurrentUserData();
        categories = [.. ZVCCollectionManager.GetIllustData().Values];
        List<ZVCCollectionIllustData> groups = [.. categories.SelectMany(static category => category.m_dicIllustData.Values)];
        foreach (var group in groups)
        {
            group.SetClearState(ZVMContentUnlockManager.IsContentUnlocked(user, group.Condition));
        }

        m_LoopScrollRect.Show(categories.Count, fromFirst: false);
        dOnSyncCollectingData?.Invoke(
            ZVCUICollection.CollectionType.CT_ILLUST,
            groups.Count(static group => group.IsClearMission()),
            groups.Count
        );
    }

    public void Clear()
    {
        m_LoopScrollRect.JumpTo(0);
        ZVCUIManager.CloseInstance(ZVCUICollectionIllustView.LoadedInstance);
    }

    static void IllustView(ZVCCollectionIllustData group) => ZVCUICollectionIllustView.Instance?.Open(group);
}
