/*
 * Keeps the season, the player's boss records and the selected group and boss, and answers
 * questions about level, name, conditions and entry from them. Init sets the season,
 * UpdateFierceData replaces the records, and ResetBossData and SetBossGroupID move the selection.
 * The level that the player faces is not stored but read from the records on each call. CurBossID
 * is stored, so it has to be picked again when a removed record changes that level.
 */
using Boss = Veltrane.Model.ZVMFierceBossGroupTemplet;

namespace Veltrane.Client;

/// <summary>The running season of the boss battle, and how the player stands in it. A group id of 0 means the current group.</summary>
public sealed partial class ZVCFierceBattleSupportDataMgr
{
    List<ZVMFierceBoss> m_lstFierceBoss = [];

    /// <summary>None until the server has named it.</summary>
    public ZVMFierceTemplet? FierceTemplet { get; private set; }

    /// <summary>
    /// Belongs to CurBossGroupID, except that SetBossGroupID keeps the earlier boss when the new
    /// group has none at the playable level.
    /// </summary>
    public int CurBossID { get; private set; }

    public int CurBossGroupID { get; private set; }

    /// <summary>
    /// Set once a data answer has been applied, and dropped when the season changes.
    /// </summary>
    public bool IsHasFierceData { get; private set; }

    public void Init(int fierceID)
    {
        if (ZVMFierceTemplet.Find(fierceID) is not { } season)
        {
            Log.Error($"격전지원 정보를 확인 할 수 없습니다. - {fierceID}");
            return;
        }

        // What was won in the last one is not worth anything in this.
        if (FierceTemplet is not null && FierceTemplet != season)
        {
            // An almost empty answer takes the normal path, so points, rank and records are reset
            // together. That path also sets IsHasFierceData, so the flag can only be lowered after
            // it.
            UpdateFierceData(new ZVMPacket_FIERCE_DATA_ACK { rankPercent = Everybody });
            IsHasFierceData = false;
            m_dicFierceRanking.Clear();
        }

        FierceTemplet = season;
        // Reads FierceTemplet, so the season must be assigned first. Calling Init again with the
        // same season keeps the records but moves the selection back to the first group.
        ResetBossData();
    }

    public void ResetBossData()
    {
        // Without a season, or with no groups in it, the selection stays as it was.
        if (FierceTemplet?.FierceBossGroupIdList is not [var first, ..])
        {
            return;
        }

        CurBossGroupID = first;
        // Called without an id, so it reads the group set just above. The group's first entry is
        // taken, whatever level the records have reached.
        if (GetBossGroupList() is [var lowest, ..])
        {
            CurBossID = lowest.FierceBossID;
        }
        else
        {
            Log.Error("격전 지원 데이터 확인 필요!");
        }
    }

    public void SetBossGroupID(int newBossGroupID)
    {
        CurBossGroupID = newBossGroupID;
        CurBossID = PlayableBoss(newBossGroupID)?.FierceBossID ?? CurBossID;
    }

    public void UpdateFierceData(ZVMPacket_FIERCE_DATA_ACK sPacket)
    {
        // The point history is copied into a collection of its own, while the boss list is taken
        // over as it is; ClearFierceBattleData later removes entries from that same list.
        m_PointReward = [.. sPacket.pointRewardHistory];
        (totalRankPercent, totalRankNumber, m_bReceivedRankReward) = (sPacket.rankPercent, sPacket.rankNumber, sPacket.isRankRewardGotten);
        (m_lstFierceBoss, IsHasFierceData) = (sPacket.bossList, true);
    }

    /// <summary>After its battle the lobby opens on that boss.</summary>
    public void SetLastSelectedFierceDungeon(int iLastDungeon)
    {
        var fought = FierceTemplet?.FierceBossGroupIdList.FindLast(group =>
            GetBossGroupList(group)?.Exists(boss => boss.DungeonID == iLastDungeon) == true
        );
        // FindLast gives 0 when no group has the dungeon, and the result is null without a season;
        // the pattern turns both away.
        if (fought is > 0 and var group && ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FIERCE_BATTLE_SUPPORT() is { } scene)
        {
            scene.m_iReservationBossGroupID = group;
        }
    }

    /// <summary>Called when the player has reset that boss.</summary>
    public void ClearFierceBattleData(int bossID)
    {
        m_lstFierceBoss.RemoveAll(record => record.bossId == bossID);
        // Without the record the playable level may differ, so the boss is picked again. If the
        // group's only record was at level 3, the player is back at level 1.
        SetBossGroupID(CurBossGroupID);
    }

    public int GetFierceBattleID() => FierceTemplet?.FierceID ?? 0;

    /// <summary>
    /// Null for a group id that has no entry.
    /// </summary>
    public List<Boss>? GetBossGroupList(int fierceBossGroupID = 0) => Boss.Groups.GetValueOrDefault(OrCurrent(fierceBossGroupID));

    public Boss? GetBossGroupTemplet() => GetBossGroupTemplet(CurBossID);

    public static Boss? GetBossGroupTemplet(int bossID) => Boss.Find(bossID);

    /// <summary>
    /// A group without a record is played from level 1.
    /// </summary>
    public int GetPlayableLevel(int bossGroupID = 0) => RecordOf(bossGroupID) is { } record ? LevelOf(record) : 1;

    /// <summary>
    /// The level faced counts only once it is cleared: a record at level 3 gives 3 if cleared and 2
    /// if not. An uncleared level 1 gives 0, as does no record.
    /// </summary>
    public int GetClearLevel(int bossGroupID = 0) =>
        RecordOf(bossGroupID) is { } record ? Math.Max(LevelOf(record) - (record.isCleared ? 0 : 1), 0) : 0;

    public int GetTargetDungeonID() => PlayableBoss(0)?.DungeonID ?? 0;

    /// <summary>
    /// The name is reached from the boss through its dungeon to the unit; a missing link gives an
    /// empty name.
    /// </summary>
    public string GetTargetBossName(int targetBossGroupID, int curBossLv) =>
        Boss.GetBossGroupTemplet(OrCurrent(targetBossGroupID), curBossLv) is { } boss
        && ZVMDungeonManager.GetDungeonTemplet(boss.DungeonID) is { m_BossUnitStrID.Length: > 0 } dungeon
            ? ZVMUnitManager.GetUnitTempletBase(dungeon.m_BossUnitStrID)?.GetUnitName() ?? ""
            : "";

    public string GetCurBossName() => GetTargetBossName(CurBossGroupID, GetPlayableLevel());

    public string GetCurBossDesc() => GetBossGroupTemplet()?.UI_BossDesc is { Length: > 0 } key ? ZVCStringTable.GetString(key) : "";

    public int GetRecommandOperationPower() => GetBossGroupTemplet()?.OperationPower ?? 0;

    public List<ZVMBattleConditionTemplet> GetCurBattleCondition(bool bAdditionSelfPenalty = false)
    {
        // Condition ids without a templet are dropped below. The boss's own conditions come first,
        // the self-chosen penalties after them on request.
        string[] own = GetBossGroupTemplet() is { } boss ? [boss.BCondStrID_1, boss.BCondStrID_2] : [];
        var conditions = own.Select(ZVMBattleConditionManager.GetTempletByStrID).OfType<ZVMBattleConditionTemplet>();
        return [.. conditions, .. bAdditionSelfPenalty ? GetSelfPenaltyBattleCondList() : []];
    }

    /// <summary>The squad of the best run against the current group.</summary>
    public ZVMEventDeckData? GetBestLineUp() =>
        RecordsOf(0)
            .Where(static record => record is { point: > 0, deckData.m_dicUnit.Count: > 0 })
            .MaxBy(static record => record.point)
            ?.deckData;

    /// <summary>Whether the player has an entry left today and can pay for it. If not, says so.</summary>
    public bool IsCanStart()
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return true;
        }

        if (GetBossGroupTemplet() is { } boss && !Bill.Check((boss.StageReqItemID, boss.StageReqItemCount)))
        {
            return false;
        }

        // Without a season the limit is null and the comparison false, so the entry is refused.
        return user.GetStatePlayCnt(ZVMFierceConst.StageId, IsServiceTime: true) < FierceTemplet?.DailyEnterLimit
            || Refuse("SI_PF_FIERCE_BATTLE_ENTER_LIMIT");
    }

    /// <summary>
    /// Returns false so that a check can end in it as a single expression.
    /// </summary>
    static bool Refuse(string textKey)
    {
        Prompts.Tell(textKey);
        return false;
    }

    /// <summary>
    /// Needs a boss that has a templet. RecordsOf lets only such records through, since a missing
    /// group id equals no group.
    /// </summary>
    static int LevelOf(ZVMFierceBoss record) => Boss.Find(record.bossId)!.Level;

    int OrCurrent(int groupID) => groupID == 0 ? CurBossGroupID : groupID;

    Boss? PlayableBoss(int groupID) => Boss.GetBossGroupTemplet(OrCurrent(groupID), GetPlayableLevel(groupID));

    IEnumerable<ZVMFierceBoss> RecordsOf(int groupID) =>
        m_lstFierceBoss.Where(record => Boss.Find(record.bossId)?.FierceBossGroupID == OrCurrent(groupID));

    /// <summary>The lowest level that has a record is the one that the player faces.</summary>
    ZVMFierceBoss? RecordOf(int groupID) => RecordsOf(groupID).MinBy(LevelOf);
}
