namespace Veltrane.Model;

public sealed partial class ZVMArmyData
{
    /// <summary>Most uids that one deletion request may name.</summary>
    public const int UNIT_DELETE_COUNT = 100;

    [NotWired]
    List<long> listUnitDelete = [];

    [NotWired]
    List<ZVMItemMiscData> listUnitDeleteReward = [];

    public void InitUnitDelete()
    {
        listUnitDelete = [];
        listUnitDeleteReward = [];
    }

    public void SetUnitDeleteList(List<long> list) => listUnitDelete.AddRange(list);

    /// <summary>Takes the next batch out of the queue.</summary>
    public List<long> GetUnitDeleteList()
    {
        var batch = listUnitDelete.Take(UNIT_DELETE_COUNT).ToList();
        listUnitDelete.RemoveRange(0, batch.Count);
        return batch;
    }

    public bool IsEmptyUnitDeleteList() => listUnitDelete.Count == 0;

    public void AddUnitDeleteRewardList(List<ZVMItemMiscData> list) => listUnitDeleteReward.AddRange(list);

    /// <summary>Gained from all batches of the current queue.</summary>
    public List<ZVMItemMiscData> GetUnitDeleteReward() => listUnitDeleteReward;
}
