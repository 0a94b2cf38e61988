using System.Globalization;

namespace Veltrane.Client;

/// <summary>All trophies of the event, those that the player has ever had in colour.</summary>
public sealed class ZVCUIModuleSubUICollection : ZVCUIModuleSubUIBase
{
    readonly List<(int GradeGroupID, List<(int UnitID, bool IsCollected)> Trophies)> m_unitList = [];
    ZVMEventCollectionTemplet? m_eventCollectionTemplet;
    string m_slotBundleName = "";
    string m_slotAssetName = "";
    bool m_bScrollRectInit;

    /// <summary>A row for each grade.</summary>
    public LoopingList m_loopScrollFlxRect = null!;
    public Label m_lbAchieveRate = null!;
    public Label m_lbAchieveCount = null!;
    public Image m_imgAchieveGauge = null!;

    public override void OnOpen(ZVMEventCollectionIndexTemplet running)
    {
        m_eventCollectionTemplet = ZVMEventCollectionTemplet.Find(running.EventCollectionGroupId);
        (m_slotBundleName, m_slotAssetName) = (running.EventPrefabId ?? "", running.EventCollectionSlotPrefabId ?? "");
        if (!m_bScrollRectInit)
        {
            m_loopScrollFlxRect.GetCell = _ => GetSlot();
            m_loopScrollFlxRect.ReturnCell = ReturnSlot;
            m_loopScrollFlxRect.FillCell = ProvideData;
            m_bScrollRectInit = true;
        }

        Refresh();
    }

    public override void Refresh()
    {
        if (!Object.IsActive || m_eventCollectionTemplet is not { } collection)
        {
            return;
        }

        var collected = User?.EventCollectionInfo.goodsCollection ?? [];
        m_unitList.Clear();
        m_unitList.AddRange(
            collection
                .Details.Where(static trophy => ZVMUnitManager.GetUnitTempletBase(trophy.Key) is not null)
                .GroupBy(
                    static trophy => trophy.CollectionGradeGroupId,
                    trophy => (trophy.Key, collected.Contains(trophy.Key)),
                    static (grade, trophies) => (grade, trophies.ToList())
                )
                .OrderByDescending(static group => group.grade)
        );
        m_loopScrollFlxRect.Show(m_unitList.Count, fromFirst: true);
        ShowProgress(
            m_unitList.Sum(static group => group.Trophies.Count(static trophy => trophy.IsCollected)),
            m_unitList.Sum(static group => group.Trophies.Count)
        );
    }

    public override void OnClose()
    {
        (m_slotBundleName, m_slotAssetName, m_eventCollectionTemplet) = ("", "", null);
        m_unitList.Clear();
    }

    void ShowProgress(int have, int all)
    {
        m_lbAchieveRate.Text = (all == 0 ? 0 : have * 100 / all).ToString(CultureInfo.CurrentCulture);
        m_lbAchieveCount.Text = $"{have}/{all}";
        m_imgAchieveGauge.FillAmount = all == 0 ? 0 : (float)have / all;
    }

    SceneObject? GetSlot()
    {
        var name = ZVMAssetName.ParseBundleName(m_slotBundleName, m_slotAssetName);
        return ZVCUIModuleCollectionGroup.GetNewInstance(null, name.m_BundleName.ToLowerInvariant(), name.m_AssetName)?.Object;
    }

    static void ReturnSlot(SceneObject cell)
    {
        cell.SetParent(null);
        if (cell.GetComponent<ZVCUIModuleCollectionGroup>() is { } row)
        {
            row.DestoryInstance();
        }
        else
        {
            cell.Destroy();
        }
    }

    void ProvideData(SceneObject cell, int index)
    {
        if (cell.GetComponent<ZVCUIModuleCollectionGroup>() is { } row && index < m_unitList.Count)
        {
            row.SetData(m_unitList[index].GradeGroupID, m_unitList[index].Trophies);
        }
    }
}
