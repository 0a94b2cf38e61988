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

    public float SpentSupply => battle.GetGameRuntimeData().m_ZVMGameRuntimeTeamDataA.m_fUsedRespawnCost;

    /// <summary>That a medal allows; null where none asks for thrift.</summary>
    public int? MostSupply =>
        ZVMDungeonManager.GetDungeonTempletBase(battle.GetGameData()!.m_DungeonID) is not { } dungeon ? null
        : dungeon.m_DGMissionType_1 == DUNGEON_GAME_MISSION_TYPE.DGMT_COST ? dungeon.m_DGMissionValue_1
        : dungeon.m_DGMissionType_2 == DUNGEON_GAME_MISSION_TYPE.DGMT_COST ? dungeon.m_DGMissionValue_2
        : null;

    /// <summary>The stage has told of some who are going to come all together.</summary>
    public bool AwaitsCrowd => battle.m_ZVMDungeonTemplet is { m_listDungeonUnitRespawnB.Count: > 1 };

    /// <summary>Cards whose unit is not out there.</summary>
    public IEnumerable<ZVMUnitData> Hand => Cards.Where(unit => battle.IsGameUnitAllDie(unit.m_UnitUID));

    /// <summary>The four in the hand. Only by them somebody can be taken back.</summary>
    public IEnumerable<ZVMUnitData> Cards =>
        Enumerable
            .Range(0, Team.m_DeckData.GetListUnitDeckCount())
            .Select(slot => Team.GetUnitDataByUnitUID(Team.m_DeckData.GetListUnitDeck(slot)))
            .OfType<ZVMUnitData>();

    ZVMGameTeamData Team => battle.m_ZVMGameData!.m_ZVMGameTeamDataA;

    public int PriceOf(ZVMUnitData card) =>
        battle.GetRespawnCost(
            ZVMUnitManager.GetUnitStatTemplet(card.m_UnitID),
            card.m_UnitUID == Team.m_LeaderUnitUID,
            ZVM_TEAM_TYPE.NTT_A1
        );

    /// <summary>The enemies who stand so near to one of them, and he himself.</summary>
    public IEnumerable<ZVMUnit> Around(ZVMUnit enemy, float reach) =>
        Enemies.Where(other => other == enemy || (!other.IsDyingOrDie() && Math.Abs(PlaceOf(other) - PlaceOf(enemy)) < reach));

    public static float PlaceOf(ZVMUnit unit) => unit.m_UnitSyncData.m_PosX;

    public static ZVM_UNIT_ROLE_TYPE RoleOf(ZVMUnit unit) => unit.m_UnitTemplet!.m_UnitTempletBase!.m_ZVM_UNIT_ROLE_TYPE;

    public static bool IsWindingUp(ZVMUnit unit) => unit.m_UnitStateNow is { } state && CanBeBrokenOff(state);

    /// <summary>His heavy blow is announced, and can be broken off.</summary>
    public static bool WindsUp(ZVMUnit unit) => unit.m_UnitTemplet!.m_dicZVMUnitState.Values.Any(CanBeBrokenOff);

    /// <summary>He changes at a share of his health, and calls company then.</summary>
    public static bool CallsCompany(ZVMUnit unit) => unit.m_UnitTemplet!.m_listPhaseChangeData.Count > 0;

    /// <summary>Hardly anything hurts him but for a while that he announces.</summary>
    public static bool OpensAtTimes(ZVMUnit unit) => BuffsOf(unit).Any(static buff => buff is { m_bInfinity: true } && Shields(buff) < 0);

    public static bool IsOpen(ZVMUnit unit) => BuffsOf(unit).Any(static buff => buff is { m_bInfinity: false } && Shields(buff) > 0);

    /// <summary>Ships and towers stay where they are.</summary>
    public static bool Walks(ZVMUnit boss) => boss.m_UnitTemplet!.m_UnitTempletBase!.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SHIP;

    /// <summary>Each of ours that falls mends him so much that nobody can miss it.</summary>
    public static bool FeedsOnTheFallen(ZVMUnit unit) =>
        unit.m_UnitTemplet!.m_listKillFeedBack.Exists(static meal => meal.m_fHPRate >= 0.25f);

    /// <summary>By one strike of a ship, as the texts say. What takes more is not for her alone.</summary>
    static bool CanBeBrokenOff(ZVMUnitState state) => state.m_DangerCharge is { m_fChargeTime: > 0, m_fCancelDamageRate: > 0 and < 0.05f };

    static IEnumerable<ZVMBuffTemplet> BuffsOf(ZVMUnit unit) =>
        unit.m_UnitFrameData.m_dicBuffData.Values.Select(static buff => buff.m_ZVMBuffTemplet).OfType<ZVMBuffTemplet>();

    static int Shields(ZVMBuffTemplet buff) =>
        buff.m_StatType1 == ZVM_STAT_TYPE.NST_EXTRA_ADJUST_DAMAGE_RECEIVE ? Math.Sign(buff.m_StatValue1) : 0;
}
