/*
 * Shows the album's categories in a looping list, one cell for each. Open works out anew which
 * groups are unlocked, shows the list and reports the counts of opened and existing groups. Each
 * cell gets its picture size from PictureSize and opens the full view on a click.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The album: pictures by category, each group of them opened by something that the player has done.</summary>
public sealed class ZVCUICollectionIllust : Component, ICollectionTab
{
    const int Columns = 4;
    const float Gap = 20;
    const float Heading = 60;
    const float BetweenCategories = 24;
    const float Height = 280;
    const float MostHeight = 380;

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
            (slot, index) => slot.SetData(categories[index], PictureSize(), IllustView)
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
        // States are set before the list is shown and counted, since the count below asks each
        // group for them.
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

    /// <summary>They fill the width, and in tall windows they are taller, as long as all stay in view.</summary>
    Vector2 PictureSize()
    {
        // Rows are rounded up in each category: 5 groups give (5 + 3) / 4 = 2 rows, 4 give 1.
        var (view, rows) = (
            m_LoopScrollRect.Object.Size,
            categories.Sum(static one => (one.m_dicIllustData.Count + Columns - 1) / Columns)
        );
        // Gaps lie between rows of the same category only. Two categories with three rows in all
        // have one such gap and one between them: 20 + 24 = 44.
        var gaps = (Gap * (rows - categories.Count)) + (BetweenCategories * (categories.Count - 1));
        // Two categories of one row each in a view 900 high give (900 - 120 - 24) / 2 = 378,
        // within the limits. With three rows it would be about 245, so 280 is used and the list
        // has to scroll. The Max keeps an empty album from dividing by zero.
        return new(
            (view.X - (Gap * Columns)) / Columns,
            Math.Clamp((view.Y - (Heading * categories.Count) - gaps) / Math.Max(rows, 1), Height, MostHeight)
        );
    }

    static void IllustView(ZVCCollectionIllustData group) => ZVCUICollectionIllustView.Instance?.Open(group);
}
