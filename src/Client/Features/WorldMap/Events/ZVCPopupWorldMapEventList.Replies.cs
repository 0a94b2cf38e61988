/*
 * Applies server replies and notices to the cached lists of the event popup. Replies that end an
 * event go through Forget, which drops its city and raid from the caches and redraws. List replies
 * replace a cache, and redraw only while their own tab is open. A season notice reruns SetState,
 * which leaves the season tab if no season is running.
 */
namespace Veltrane.Client;

// The player's record has all of it already; here only the rows follow.
public sealed partial class ZVCPopupWorldMapEventList
{
    public void OnRecv(ZVMPacket_RAID_RESULT_ACCEPT_ACK sPacket, int cityID) => Forget([sPacket.raidUID], [cityID]);

    public void OnRecv(ZVMPacket_RAID_RESULT_ACCEPT_ALL_ACK sPacket, List<int> lstCity) => Forget(sPacket.raidUids, lstCity);

    public void OnRecv(ZVMPacket_RAID_RESULT_LIST_ACK sPacket)
    {
        m_RaidResultDataList = sPacket.raidResultDataList ?? [];
        if (m_eState == eState.JoinList)
        {
            ShowRows();
        }
    }

    public void OnRecv(ZVMPacket_RAID_COOP_LIST_ACK sPacket)
    {
        // The red dot follows the reply on any tab. The calls themselves are kept only on the help
        // tab, because entering it requests them anew.
        m_objHelpListReddot.SetActive(sPacket.coopRaidDataList is { Count: > 0 });
        if (m_eState == eState.HelpList)
        {
            m_CoopRaidDataList = sPacket.coopRaidDataList ?? [];
            ShowRows();
        }
    }

    public void OnRecv(ZVMPacket_RAID_SEASON_NOT sPacket)
    {
        m_objSeasonPointReddot.SetActive(ZVCAlarmManager.CheckRaidSeasonRewardNotify());
        SetState(m_eState);
    }

    public void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket) => ShowRows(fromFirst: false);

    public void OnRecv(ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_ACK sPacket) => Forget([], [sPacket.cityID]);

    public void OnRecv(ZVMPacket_WORLDMAP_EVENT_CANCEL_ACK sPacket)
    {
        // Others' raids have a city too, but it is theirs.
        var own = m_RaidResultDataList.Find(result => result.cityID == sPacket.cityID && result.userUID == User?.m_UserUID);
        // Without an own result, as for a dive, only the city is dropped. The event tab keeps its
        // scroll position.
        Forget(own is null ? [] : [own.raidUID], [sPacket.cityID], fromFirst: m_eState != eState.EventList);
    }

    void Forget(List<long> raids, List<int> cities, bool fromFirst = true)
    {
        m_lstCityHasEvent.RemoveAll(city => cities.Contains(city.cityID));
        m_RaidResultDataList.RemoveAll(result => raids.Contains(result.raidUID));
        ShowRows(fromFirst);
    }
}
