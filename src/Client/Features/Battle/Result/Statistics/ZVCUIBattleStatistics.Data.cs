namespace Veltrane.Client;

// Sums the server's record of the battle: one row for each kind of unit on each side.
public sealed partial class ZVCUIBattleStatistics
{
    public static BattleData? MakeBattleData(ZVMGame? game, ZVMPacket_GAME_END_NOT sPacket) =>
        MakeBattleData(game, sPacket.gameRecord, sPacket.totalPlayTime, ZVM_GAME_TYPE.NGT_INVALID);

    public static BattleData? MakeBattleData(ZVMGame? game, ZVMGameRecord? gameRecord, ZVM_GAME_TYPE gameType) =>
        MakeBattleData(game, gameRecord, game?.GetGameRuntimeData().GetGamePlayTime() ?? 0, gameType);

    public static BattleData? MakeBattleData(ZVMGame? game, ZVMGameRecord? gameRecord, float totalGameTime, ZVM_GAME_TYPE gameType)
    {
        if (game?.GetGameData() is not { } match || gameRecord is null)
        {
            return null;
        }

        var side = match.GetTeamType(ZVCScenManager.CurrentUserData()?.m_UserUID ?? 0);
        var isA = game.IsATeam(side) || side == ZVM_TEAM_TYPE.NTT_INVALID;
        var (own, other) = isA
            ? (match.m_ZVMGameTeamDataA, match.m_ZVMGameTeamDataB)
            : (match.m_ZVMGameTeamDataB, match.m_ZVMGameTeamDataA);
        BattleData data = new()
        {
            dungeon = ZVMDungeonManager.GetDungeonTempletBase(match.m_DungeonID),
            playTime = totalGameTime,
            m_bBanGame = match.IsBanGame(),
            m_bUpUnitGame = match.IsUpUnitGame(),
            m_bHideUpBanUITeamA = gameType is ZVM_GAME_TYPE.NGT_PVP_STRATEGY or ZVM_GAME_TYPE.NGT_PVP_STRATEGY_REVENGE,
            teamA = Rows(game, gameRecord, isA, own, dividesSummons: true),
            teamB = Rows(game, gameRecord, !isA, other, dividesSummons: false),
            squad = [.. own.m_listUnitData.OrderByDescending(unit => unit.m_UnitUID == own.m_LeaderUnitUID)],
        };
        foreach (var row in data.teamA.Concat(data.teamB))
        {
            var most = Math.Max(Math.Max(row.recordData.recordGiveDamage, row.recordData.recordTakeDamage), row.recordData.recordHeal);
            (data.maxValue, data.maxDps) = (Math.Max(data.maxValue, most), Math.Max(data.maxDps, row.PerSecond(most)));
        }

        data.mainShipA = TakeFirstRow(data.teamA, own);
        data.mainShipB = TakeFirstRow(data.teamB, other);
        return data;
    }

    static List<UnitBattleData> Rows(ZVMGame game, ZVMGameRecord record, bool ofTeamA, ZVMGameTeamData team, bool dividesSummons)
    {
        List<UnitBattleData> rows = [];
        var entries = record.unitRecords.Where(entry => game.IsATeam(entry.Value.teamType) == ofTeamA);
        foreach (
            var kind in entries.GroupBy(static one =>
                (one.Value.unitId, one.Value.isSummonee, one.Value.isAssistUnit, one.Value.isLeader, one.Value.changeUnitName)
            )
        )
        {
            var (first, all) = (kind.First(), kind.Select(static entry => entry.Value).ToList());
            // A card that sends out several figures counts as one deployment.
            var figures =
                dividesSummons || !kind.Key.isSummonee
                    ? Math.Max(1, ZVMUnitManager.GetUnitStatTemplet(kind.Key.unitId)?.m_RespawnCount ?? 1)
                    : 1;
            var sum = first.Value.DeepCopy();
            sum.recordGiveDamage = all.Sum(static one => one.recordGiveDamage);
            sum.recordTakeDamage = all.Sum(static one => one.recordTakeDamage);
            sum.recordHeal = all.Sum(static one => one.recordHeal);
            sum.recordDieCount = all.Sum(static one => one.recordDieCount);
            sum.recordKillCount = all.Sum(static one => one.recordKillCount);
            sum.recordSummonCount = all.Sum(static one => one.recordSummonCount) / figures;
            sum.playtime = all.Sum(static one => one.playtime) / figures;
            rows.Add(new(UnitOf(game, first.Key, first.Value, team), sum));
        }

        return rows;
    }

    static ZVMUnitData UnitOf(ZVMGame game, short gameUnitUID, ZVMGameRecordUnitData entry, ZVMGameTeamData team)
    {
        List<ZVMUnit> alike = [];
        game.GetUnitByUnitID(alike, entry.unitId, bChain: true, bPool: true);
        var unit =
            alike.Find(one => one == game.GetUnit(gameUnitUID, bChain: true, bPool: true))
            ?? alike.Find(one =>
                one.GetTeam() == entry.teamType
                && team.IsAssistUnit(one.GetUnitData()?.m_UnitUID ?? 0) == entry.isAssistUnit
                && (one.GetMasterUnit() is not null) == entry.isSummonee
            );
        return unit?.GetUnitData()
            ?? ZVCPhaseManager.GetTempUnitData(entry)
            ?? ZVMDungeonManager.MakeUnitDataFromID(entry.unitId, -1, entry.unitLevel, -1, 0);
    }

    /// <summary>A side's ship, or the boss of a side without one.</summary>
    static UnitBattleData? TakeFirstRow(List<UnitBattleData> rows, ZVMGameTeamData team)
    {
        var first = rows.Find(row => team.m_MainShip is { } ship ? row.UnitID == ship.m_UnitID && !row.bSummon : row.bLeader);
        rows.RemoveAll(row => ReferenceEquals(row, first));
        return first;
    }

    public sealed record UnitBattleData(ZVMUnitData unitData, ZVMGameRecordUnitData recordData)
    {
        public int UnitID => recordData.unitId;

        public bool bSummon => recordData.isSummonee;

        public bool bLeader => recordData.isLeader;

        public bool bAssist => recordData.isAssistUnit;

        public float PerSecond(float amount) => recordData.playtime < 1 ? 0 : amount / recordData.playtime;
    }

    public sealed class BattleData
    {
        public UnitBattleData? mainShipA;
        public UnitBattleData? mainShipB;
        public List<UnitBattleData> teamA = [];
        public List<UnitBattleData> teamB = [];

        /// <summary>None in matches.</summary>
        public ZVMDungeonTempletBase? dungeon;

        /// <summary>The player's whole squad, also who was never sent out. Its leader comes first.</summary>
        public List<ZVMUnitData> squad = [];

        /// <summary>One of each kind: who was sent out, the leader first, and then the others.</summary>
        public IEnumerable<ZVMUnitData> Fighters =>
            teamA
                .Where(static row => !row.bSummon)
                .OrderByDescending(static row => row.bLeader)
                .Select(static row => row.unitData)
                .Concat(squad)
                .DistinctBy(static unit => unit.m_UnitID);

        /// <summary>What a full bar stands for.</summary>
        public float maxValue;
        public float maxDps;
        public float playTime;
        public bool m_bBanGame;
        public bool m_bUpUnitGame;
        public bool m_bHideUpBanUITeamA;
    }
}
