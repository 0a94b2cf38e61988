namespace Veltrane.Client;

/// <summary>The raids that this client has heard of: the player's own, and those that the player has joined.</summary>
public sealed class ZVCRaidDataMgr
{
    readonly List<ZVMRaidDetailData> m_RaidDataList = [];

    public List<ZVMRaidDetailData> GetDataList() => m_RaidDataList;

    public ZVMRaidDetailData? Find(long raidUID) => m_RaidDataList.Find(raid => raid.raidUID == raidUID);

    public ZVMRaidDetailData? Find(int cityID, int stageID) =>
        m_RaidDataList.Find(raid => raid.cityID == cityID && raid.stageID == stageID);

    public void Remove(long raidUID) => m_RaidDataList.RemoveAll(raid => raid.raidUID == raidUID);

    public void Clear() => m_RaidDataList.Clear();

    /// <summary>A held record stays the same object: screens keep it.</summary>
    public void SetData(ZVMRaidDetailData data)
    {
        if (Find(data.raidUID) is { } held)
        {
            held.DeepCopyFrom(data);
        }
        else
        {
            m_RaidDataList.Add(data);
        }
    }

    /// <summary>They go to the end, in their order, and keep the participants that were known. No list at all forgets every raid.</summary>
    public void SetDataList(List<ZVMMyRaidData>? mine)
    {
        if (mine is null)
        {
            Clear();
            return;
        }

        foreach (var entry in mine)
        {
            var raid = new ZVMRaidDetailData();
            raid.DeepCopyFromSource(entry);
            raid.raidJoinDataList = Find(entry.raidUID)?.raidJoinDataList ?? raid.raidJoinDataList;
            Remove(entry.raidUID);
            m_RaidDataList.Add(raid);
        }
    }

    public void SetDataList(List<ZVMRaidResultData>? results)
    {
        foreach (var result in results ?? [])
        {
            if (Find(result.raidUID) is not { } raid)
            {
                m_RaidDataList.Add(raid = new());
            }

            raid.DeepCopyFromSource(result);
        }
    }

    /// <summary>Nothing is left to fight: the time is over, the boss dead, or a solo raid's tries are used up.</summary>
    public bool CheckCompletableRaid(long raidUID) =>
        Find(raidUID) is { } raid && (raid.curHP <= 0 || ZVCSynchronizedTime.IsFinished(raid.expireDate) || raid.AreSoloTriesUsed());

    public bool CheckRaidCoopOn(long raidUID) => Find(raidUID)?.isCoop == true;

    public void SetRaidCoopOn(long raidUID, List<ZVMRaidJoinData> participants)
    {
        if (Find(raidUID) is { } raid)
        {
            (raid.raidJoinDataList, raid.isCoop) = (participants, true);
        }
    }
}
