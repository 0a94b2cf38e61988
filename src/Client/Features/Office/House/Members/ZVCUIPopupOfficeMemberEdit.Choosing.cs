namespace Veltrane.Client;

// Who is to live there.
public sealed partial class ZVCUIPopupOfficeMemberEdit
{
    int Places => room?.UnitLimitCount ?? 0;

    /// <summary>The order does not count.</summary>
    bool IsSameUnitAssined() => Record is not { } record || record.unitUids.ToHashSet().SetEquals(m_unitAssignList);

    void OnSelectUnit(long uid)
    {
        if (room is null || User?.m_ArmyData.GetUnitOrTrophyFromUID(uid) is not { } unit)
        {
            return;
        }

        if (m_unitAssignList.Contains(uid))
        {
            Choose([.. m_unitAssignList.Where(chosen => chosen != uid)]);
        }
        else if (m_unitAssignList.Count >= Places)
        {
            Prompts.Say("SI_DP_OFFICE_FULL_ASSIGNED");
        }
        else if (LivesElsewhere(unit))
        {
            Prompts.Warn("SI_DP_OFFICE_ALREADY_ASSIGNED_UNIT", () => AssignUnit(uid));
        }
        else
        {
            AssignUnit(uid);
        }
    }

    void AssignUnit(long uid)
    {
        if (m_unitAssignList.Count < Places && !m_unitAssignList.Contains(uid))
        {
            Choose([.. m_unitAssignList, uid]);
        }
    }

    /// <summary>Whoever has the most to gain from a room, then the strongest.</summary>
    void OnBtnAutoSelect() =>
        Choose([
            .. (m_unitSortSystem?.SortedUnitList ?? [])
                .Where(unit => !LivesElsewhere(unit))
                .OrderBy(static unit => unit.loyalty >= ZVMConst.Unit.LoyaltyMax)
                .ThenByDescending(static unit => unit.loyalty)
                .ThenByDescending(static unit => unit.m_UnitLevel)
                .ThenByDescending(static unit => unit.m_iUnitLevelEXP)
                .ThenByDescending(static unit => unit.GetUnitGrade())
                .ThenByDescending(static unit => unit.GetStarGrade())
                .ThenByDescending(static unit =>
                    ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID)?.GetRespawnCost(bLeader: false, null) ?? 0
                )
                .ThenBy(static unit => unit.m_UnitID)
                .ThenByDescending(static unit => unit.m_UnitUID)
                .Take(Places)
                .Select(static unit => unit.m_UnitUID),
        ]);

    void OnBtnConfirm()
    {
        if (IsSameUnitAssined())
        {
            Prompts.Report("SI_DP_OFFICE_ASSIGN_COMPLETE");
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_OFFICE_ROOM_SET_UNIT_REQ(m_iRoomId, m_unitAssignList);
        }

        Close();
    }

    bool LivesElsewhere(ZVMUnitData unit) => unit.officeRoomId > 0 && unit.officeRoomId != m_iRoomId;

    void Choose(List<long> uids)
    {
        m_unitAssignList = uids;
        ShowCount();
        m_loopScrollRect.Refresh();
    }

    void ShowCount() => m_lbMemberCount.Text = $"{m_unitAssignList.Count}/{Places}";
}
