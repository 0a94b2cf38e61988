/*
 * Decides whether a unit belongs in the list, by the hiding rules of the options and by single
 * filter options. CheckFilter asks CheckKind, then CheckRecord, then CheckPlayer, and a null from
 * one of the first two means that the option is not theirs and passes it on. IsHidden and
 * FilterData apply the rules about decks, cities and seized units. The deck and city tests depend
 * on what has been entered in the caches, and the cost tests on the two display switches.
 */
using static Veltrane.Client.ZVCUnitSortSystem.eFilterOption;

namespace Veltrane.Client;

public abstract partial class ZVCUnitSortSystem
{
    /// <summary>
    /// Read by FinalCost at each call, so a change does not refilter a list that is already built.
    /// </summary>
    bool m_bEnableShowBan;
    bool m_bEnableShowUpUnit;

    /// <summary>Costs count as PvP bans make them, from the next filtering or sorting on.</summary>
    public void SetEnableShowBan(bool bSet) => m_bEnableShowBan = bSet;

    /// <summary>The same for boosted units.</summary>
    public void SetEnableShowUpUnit(bool bSet) => m_bEnableShowUpUnit = bSet;

    public bool IsUnitSelectable(ZVMUnitData unitData) => IsSelectable(unitData);

    /// <summary>
    /// A null statTemplet has no cost and so matches no number.
    /// </summary>
    public bool CheckFinalUnitCost(ZVMUnitStatTemplet statTemplet, int cost) => FinalCost(statTemplet) == cost;

    /// <summary>The short test by style. It hides every city leader, and no seized unit.</summary>
    public bool FilterData(ZVMUnitData unitData, ZVM_UNIT_STYLE_TYPE targetType) =>
        !(m_Options.bHideDeckedUnit && (LeadsCity(unitData) || IsInOwnDeckType(unitData)))
        && !IsBarredFromDecks(unitData)
        && HasStyle(unitData.m_UnitID, targetType);

    /// <summary>
    /// A false answer ends the chain just as true does; only null moves on to the next method. A
    /// unit id without a templet fails here, even for Everything.
    /// </summary>
    public override bool CheckFilter(ZVMUnitData item, eFilterOption filterOption) =>
        TempletToFilter(item.m_UnitID) is { } templet
        && (CheckKind(templet, filterOption) ?? CheckRecord(item, templet, filterOption) ?? CheckPlayer(item, templet, filterOption));

    /// <summary>
    /// bHideDeckedUnit also hides the leaders of cities on a mission, unless bIgnoreCityState is
    /// set. Seizure and fitness for decks are tested whatever that option says.
    /// </summary>
    protected override bool IsHidden(ZVMUnitData item) =>
        (item.isSeized && !m_Options.bIncludeSeizure)
        || (
            m_Options.bHideDeckedUnit
            && ((!m_Options.bIgnoreCityState && IsUnitIsCityLeaderOnMission(item.m_UnitUID)) || IsInOwnDeckType(item))
        )
        || IsBarredFromDecks(item);

    /// <summary>
    /// Looks across all types, so the type compared is the first in the options' order that holds
    /// the unit, or else the lowest one.
    /// </summary>
    bool IsInOwnDeckType(ZVMUnitData unit) => GetDeckIndexCache(unit.m_UnitUID, false).m_eDeckType == m_Options.eDeckType;

    bool IsBarredFromDecks(ZVMUnitData unit) => !m_Options.bIncludeUndeckableUnit && !ZVMUnitManager.CanUnitUsedInDeck(unit);

    /// <summary>
    /// A ban is looked at first, so a banned unit gets no boost data while bans are shown. Null
    /// stats give null, which equals no cost. CheckKind compares the result with the option's
    /// distance from Unit_Cost_1 plus one: the option two places before it asks for a cost of 3.
    /// </summary>
    int? FinalCost(ZVMUnitStatTemplet? stats) =>
        stats is not null && m_bEnableShowBan && ZVCBanManager.IsBanUnit(stats.m_UnitID)
            ? stats.GetRespawnCost(bLeader: false, ZVCBanManager.GetBanData())
            : stats?.GetRespawnCost(bLeader: false, null, m_bEnableShowUpUnit ? ZVCBanManager.m_dicZVMUpData : null);

    /// <summary>The options that the tables answer; null for the others.</summary>
    bool? CheckKind(ZVMUnitTempletBase templet, eFilterOption option) =>
        option switch
        {
            Everything => true,
            (>= Unit_Counter and <= Unit_Trainer) or (>= Ship_Assault and <= Ship_Etc) => GetFilterOption(templet.m_ZVM_UNIT_STYLE_TYPE)
                == option
                || GetFilterOption(templet.m_ZVM_UNIT_STYLE_TYPE_SUB) == option,
            >= Unit_Target_Ground and <= Unit_Target_All => GetFilterOption(templet.ShownTargetType) == option,
            Unit_Move_Ground => !templet.m_bAirUnit,
            Unit_Move_Air => templet.m_bAirUnit,
            >= Role_Striker and <= Role_Tower => GetFilterOption(templet.m_ZVM_UNIT_ROLE_TYPE) == option,
            >= Rarily_SSR and <= Rarily_N => (int)templet.m_ZVM_UNIT_GRADE == Rarily_N - option,
            >= Unit_Cost_10 and <= Unit_Cost_1 => FinalCost(ZVMUnitManager.GetUnitStatTemplet(templet.m_UnitID))
                == Unit_Cost_1 - option + 1,
            SpecialType_Rearm => templet.IsRearmUnit,
            SpecialType_Awaken => templet.m_bAwaken,
            _ => null,
        };

    /// <summary>The options that the unit's own record answers; null for the others.</summary>
    bool? CheckRecord(ZVMUnitData unit, ZVMUnitTempletBase templet, eFilterOption option) =>
        option switch
        {
            Level_1 => unit.m_UnitLevel == 1,
            Level_other => unit.m_UnitLevel != 1 && IsFullyGrown(unit, templet) == false,
            Level_Max => IsFullyGrown(unit, templet) == true,
            Decked => IsDecked(unit),
            NotDecked => !IsDecked(unit),
            Locked => unit.m_bLock,
            Unlocked => !unit.m_bLock,
            InRoom => unit.officeRoomId > 0,
            OutRoom => unit.officeRoomId <= 0,
            Loyalty_Zero => unit.loyalty <= 0,
            Loyalty_Intermediate => unit.loyalty is > 0 and < ZVMConst.Unit.LoyaltyMax,
            Loyalty_Max => unit.loyalty >= ZVMConst.Unit.LoyaltyMax,
            LifeContract_Unsigned => !unit.isPermanentContract,
            LifeContract_Signed => unit.isPermanentContract,
            Favorite => unit.isFavorite,
            Favorite_Not => !unit.isFavorite,
            _ => null,
        };

    /// <summary>
    /// Without a current user each of these options fails, NotHave and NotCollected included. A
    /// unit without a piece is in neither CanScout nor NoScout, since the null result matches
    /// neither pattern.
    /// </summary>
    static bool CheckPlayer(ZVMUnitData unit, ZVMUnitTempletBase templet, eFilterOption option) =>
        ZVCScenManager.CurrentUserData() is { } user
        && option switch
        {
            Have => CountOwned(user.m_ArmyData, templet) > 0,
            NotHave => CountOwned(user.m_ArmyData, templet) == 0,
            CanScout => PieceOf(unit)?.CanExchange(user) is ZVM_ERROR_CODE.NEC_OK,
            NoScout => PieceOf(unit)?.CanExchange(user) is not (null or ZVM_ERROR_CODE.NEC_OK),
            Collected => user.m_ArmyData.IsCollectedUnit(unit.m_UnitID),
            NotCollected => !user.m_ArmyData.IsCollectedUnit(unit.m_UnitID),
            Collection_HasAchieve => ZVCUnitMissionManager.HasRewardEnableMission(unit.m_UnitID),
            Collection_CompleteAchieve => HasDoneAllMissions(unit.m_UnitID),
            _ => false,
        };

    static bool HasDoneAllMissions(int unitID)
    {
        // The manager reports through these three by ref. Completed missions are not enough while
        // a reward waits: 5 of 5 completed with 1 claimable gives false.
        var (total, completed, claimable) = (0, 0, 0);
        ZVCUnitMissionManager.GetUnitMissionRewardEnableCount(unitID, ref total, ref completed, ref claimable);
        return completed == total && claimable == 0;
    }

    /// <summary>
    /// Ships are counted by kind rather than by exact id, so owning another ship of the same kind
    /// satisfies Have.
    /// </summary>
    static int CountOwned(ZVMArmyData army, ZVMUnitTempletBase templet) =>
        templet.IsShip() ? army.GetSameKindShipCountFromID(templet.m_UnitID) : army.GetUnitCountByID(templet.m_UnitID);

    /// <summary>The scout screen's display records carry the id of their piece as uid.</summary>
    static ZVMPieceTemplet? PieceOf(ZVMUnitData unit) => ZVMTempletContainer<ZVMPieceTemplet>.Find((int)unit.m_UnitUID);

    /// <summary>A ship that can still be upgraded is not, and of one without a build row nobody knows.</summary>
    static bool? IsFullyGrown(ZVMUnitData unit, ZVMUnitTempletBase templet)
    {
        var atHighestLevel = unit.m_UnitLevel == ZVCExpManager.GetUnitMaxLevel(unit);
        // A ship at its highest level counts as grown only if m_ShipUpgradeTarget1 is 0 or less.
        // The null for a missing build row equals neither true nor false, so that ship passes
        // neither Level_Max nor Level_other.
        return templet.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SHIP ? atHighestLevel
            : ZVMShipManager.GetShipBuildTemplet(unit.m_UnitID) is { } build ? atHighestLevel && build.m_ShipUpgradeTarget1 <= 0
            : null;
    }
}
