/*
 * Lists the teams with the members met, and asks the server for their rewards. Init connects the
 * cells and callbacks before the first Open. Open rebuilds the list by the shared counting rules,
 * shows it and reports the counts and any waiting reward. Clicks in a row come back to
 * TryGetReward and TryUnitInfoOpen.
 */
namespace Veltrane.Client;

/// <summary>The teams: who belongs together, who of them the player has met, and a reward for meeting enough of them.</summary>
public sealed partial class ZVCUICollectionTeamUp : Component, ICollectionTab
{
    /// <summary>
    /// Open replaces the whole list; the cells read this field when they are filled, so they get
    /// the new one.
    /// </summary>
    List<TeamUpSlotData> m_list_TeamUp = [];
    ZVCUICollection.OnSyncCollectingData? dOnSyncCollectingData;
    ZVCUICollection.OnNotify? dOnNotify;

    public LoopingList m_LoopScrollRect = null!;
    public ZVCUICollectionTeamUpSlot m_pfbTeamUpSlot = null!;

    public void Init(ZVCUICollection.OnSyncCollectingData callback, ZVCUICollection.OnNotify notify)
    {
        (dOnSyncCollectingData, dOnNotify) = (callback, notify);
        _ = new CellPool<ZVCUICollectionTeamUpSlot>(
            m_LoopScrollRect,
            m_pfbTeamUpSlot,
            (row, index) => row.SetData(m_list_TeamUp[index], TryGetReward, TryUnitInfoOpen),
            static row => row.Init()
        );
        m_LoopScrollRect.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect);
    }

    /// <summary>The list stays where the player left it.</summary>
    public void Open()
    {
        if (ZVCScenManager.CurrentUserData()?.m_ArmyData is { } armyData)
        {
            var (complete, total) = (0, 0);
            m_list_TeamUp = UpdateTeamUpList(ref complete, ref total, armyData, getTeamUpList: true, out var bNotify);
            m_LoopScrollRect.Show(m_list_TeamUp.Count, fromFirst: false);
            dOnSyncCollectingData?.Invoke(ZVCUICollection.CollectionType.CT_TEAM_UP, complete, total);
            // With team rewards closed the teams are still listed and counted, but no reward is
            // announced.
            dOnNotify?.Invoke(bNotify && ZVCUnitMissionManager.GetOpenTagCollectionTeamUp());
        }
    }

    public void Refresh() => Open();

    public void Clear() => m_LoopScrollRect.JumpTo(0);

    static void TryGetReward(int teamID)
    {
        if (ZVCUnitMissionManager.GetOpenTagCollectionTeamUp())
        {
            ZVCPacketSender.Send_ZVMPacket_TEAM_COLLECTION_REWARD_REQ(teamID);
        }
    }

    /// <summary>A member's profile, to be leafed through the team.</summary>
    static void TryUnitInfoOpen(TeamUpSlotData team, int unitID)
    {
        // Ids that yield no unit drop out, so the position is searched for afterwards: of 5, 8, 9
        // without 8, unit 9 is at index 1, not 2.
        List<ZVMUnitData> members = [.. team.Units.Select(static id => ZVCUtil.MakeDummyUnit(id, bSetMaximum: true)).OfType<ZVMUnitData>()];
        var index = members.FindIndex(unit => unit.m_UnitID == unitID);
        // The chosen member may itself have dropped out; then nothing opens.
        if (index >= 0)
        {
            ZVCUICollectionUnitInfo.CheckInstanceAndOpen(members[index], new(members, index));
        }
    }
}
