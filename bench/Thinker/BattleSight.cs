namespace Veltrane.Bench;

/// <summary>What a player of the left side sees at a glance, and what he knows of whoever he has met before.</summary>
sealed class BattleSight
{
    readonly ZVMGame battle;

    public BattleSight(ZVMGame battle)
    {
        this.battle = battle;
        var standing = battle.m_listZVMUnit.Where(static unit => unit.IsPlaying && !unit.IsEnv && !unit.IsDyingOrDie()).ToList();
        Enemies = standing.FindAll(static unit => unit.IsBTeam());
        Own = standing.FindAll(static unit => !unit.IsBTeam() && !unit.IsBoss());
        Ship = battle.GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_A1);
        Boss = Enemies.Find(static unit => unit.IsBoss());
    }

    public List<ZVMUnit> Enemies { get; }

    /// <summary>Without the ship.</summary>
    public List<ZVMUnit> Own { get; }

    public ZVMUnit? Ship { get; }

    public ZVMUnit? Boss { get; }

    public float Supply => battle.GetGameRuntimeData().m_ZVMGameRuntimeTeamDataA.m_fRespawnCost;

    /// <summary>Cards whose unit is not out there.</summary>
    public IEnumerable<ZVMUnitData> Hand =>
        Enumerable
            .Range(0, Team.m_DeckData.GetListUnitDeckCount())
            .Select(slot => Team.GetUnitDataByUnitUID(Team.m_DeckData.GetListUnitDeck(slot)))
            .OfType<ZVMUnitData>()
            .Where(unit => battle.IsGameUnitAllDie(unit.m_UnitUID));

    ZVMGameTeamData Team => battle.m_ZVMGameData!.m_ZVMGameTeamDataA;

    public int PriceOf(ZVMUnitData card) =>
        battle.GetRespawnCost(
            ZVMUnitManager.GetUnitStatTemplet(card.m_UnitID),
            card.m_UnitUID == Team.m_LeaderUnitUID,
            ZVM_TEAM_TYPE.NTT_A1
        );

    public static float PlaceOf(ZVMUnit unit) => unit.m_UnitSyncData.m_PosX;

    public static ZVM_UNIT_ROLE_TYPE RoleOf(ZVMUnit unit) => unit.m_UnitTemplet!.m_UnitTempletBase!.m_ZVM_UNIT_ROLE_TYPE;

    public static bool IsWindingUp(ZVMUnit unit) => unit.m_UnitStateNow is { m_DangerCharge.m_fChargeTime: > 0 };

    /// <summary>His heavy blow is announced, and can be broken off.</summary>
    public static bool WindsUp(ZVMUnit unit) =>
        unit.m_UnitTemplet!.m_dicZVMUnitState.Values.Any(static state => state.m_DangerCharge.m_fChargeTime > 0);

    /// <summary>Only many hits break it off, not a strong one.</summary>
    public static bool IsStoppedByMany(ZVMUnit unit) =>
        unit.m_UnitTemplet!.m_dicZVMUnitState.Values.Any(static state => state.m_DangerCharge.m_CancelHitCount > 0);

    /// <summary>He changes at a share of his health, and calls company then.</summary>
    public static bool CallsCompany(ZVMUnit unit) => unit.m_UnitTemplet!.m_listPhaseChangeData.Count > 0;

    /// <summary>Ships and towers stay where they are.</summary>
    public static bool Walks(ZVMUnit boss) => boss.m_UnitTemplet!.m_UnitTempletBase!.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SHIP;

    /// <summary>Each of ours that falls mends him so much that nobody can miss it.</summary>
    public static bool FeedsOnTheFallen(ZVMUnit unit) =>
        unit.m_UnitTemplet!.m_listKillFeedBack.Exists(static meal => meal.m_fHPRate >= 0.25f);
}
