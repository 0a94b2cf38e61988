namespace Veltrane.LocalServer;

/// <summary>
/// One of the two who draft, and whom they have so far. Units are copied as they are picked: what happens to the player's own meanwhile does
/// not reach the battle.
/// </summary>
public sealed class DraftSide
{
    readonly ZVMUserData? company;
    readonly List<GameUnitData> picks = [];

    internal DraftSide(ZVM_TEAM_TYPE type, IPerson person, ZVMUserProfileData profile)
    {
        Person = person;
        company = (person as Company)?.WholeSheet();
        // Left at 0, these two would name the first pick as leader, and as taken away.
        Team = new()
        {
            teamType = type,
            userProfileData = profile,
            banishedUnitIndex = -1,
            leaderIndex = -1,
        };
        var (army, bag) = (Sheet.m_ArmyData, Sheet.m_InventoryData);
        Roster =
        [
            .. army
                .m_dicMyUnit.Values.Where(static unit => ZVMUnitTempletBase.CanBeDraftPickCandidate(unit.m_UnitID))
                .GroupBy(static unit => ZVMSkinManager.GetBaseUnitID(unit.m_UnitID))
                // Of all copies of a unit, of which there may be hundreds, only the best is weighed.
                .Select(static forms => forms.MaxBy(static unit => (unit.m_UnitLevel, unit.m_LimitBreakLevel, unit.m_UnitID))!)
                .Select(unit => new Candidate(unit, Power(unit, bag)))
                .OrderByDescending(static one => one.Power),
        ];
        BestShip = army.m_dicMyShip.Values.MaxBy(ship => Power(ship, bag))!;
    }

    public IPerson Person { get; }

    /// <summary>Null for a side that the server plays.</summary>
    public Player? Player => Person as Player;

    /// <summary>What both clients see of it.</summary>
    public DraftPvpRoomData.DraftTeamData Team { get; }

    public ZVM_TEAM_TYPE Type => Team.teamType;

    public ZVMUnitData? Ship { get; private set; }

    public ZVMOperator? Operator { get; private set; }

    /// <summary>The eight who are left in the end.</summary>
    public IReadOnlyList<GameUnitData> Squad => [.. picks.Where((_, place) => place != Team.banishedUnitIndex)];

    public ZVMUnitData? Leader => picks.ElementAtOrDefault(Team.leaderIndex)?.unit;

    /// <summary>For histories.</summary>
    public ZVMAsyncDeckData Deck =>
        new()
        {
            ship = Squads.Opponent(Ship),
            operatorUnit = Operator?.DeepCopy(),
            units = [.. Squad.Select(static one => Squads.Opponent(one.unit))],
            banishedUnit = Team.pickUnitList.ElementAtOrDefault(Team.banishedUnitIndex) ?? new(),
            equips = [.. Squad.SelectMany(static one => one.equip_item_list)],
            leaderIndex = (short)Math.Max(0, Squad.Select(static one => one.unit).ToList().IndexOf(Leader)),
            operationPower = ZVMOperationPower.Calculate(
                Ship,
                Squad.Select(static one => one.unit),
                Leader?.m_UnitUID ?? 0,
                Sheet.m_InventoryData,
                bPVP: false,
                dicZVMBanData: null,
                dicZVMUpData: null,
                Operator?.CalculateOperatorOperationPower() ?? 0
            ),
        };

    /// <summary>True also after the choice to take no operator along.</summary>
    internal bool HasChosenOperator { get; private set; }

    internal bool IsReady => Ship is not null && HasChosenOperator && Team.leaderIndex >= 0;

    internal bool HasBanned => Team.globalBanUnitIdList.Count >= ZVMMain.LEAGUE_PVP_GLOBAL_BAN_UNIT_COUNT;

    internal ZVMUserData Sheet => company ?? Person.Sheet;

    /// <summary>Everybody who could be picked, once each and at their best, the strongest first.</summary>
    internal IReadOnlyList<Candidate> Roster { get; }

    internal ZVMUnitData BestShip { get; }

    /// <summary>Its picked units by strength, as places in their list.</summary>
    internal IEnumerable<int> StrongestPicks =>
        Enumerable
            .Range(0, picks.Count)
            .Where(place => place != Team.banishedUnitIndex)
            .OrderByDescending(place => Power(picks[place].unit!, Sheet.m_InventoryData));

    internal bool HasPicked(int unitId) => Team.pickUnitList.Exists(pick => ZVMUnitTempletBase.HasSameBaseUnit(pick.unitId, unitId));

    internal bool HasBannedOne(int unitId) => Team.globalBanUnitIdList.Exists(banned => ZVMUnitTempletBase.HasSameBaseUnit(banned, unitId));

    internal void Pick(ZVMUnitData unit)
    {
        picks.Add(new(unit, Sheet.m_InventoryData));
        Team.pickUnitList.Add(Squads.Opponent(unit));
    }

    internal void Take(ZVMUnitData ship)
    {
        Ship = ship.DeepCopy();
        Team.mainShip = Squads.Opponent(ship);
    }

    internal void Take(ZVMOperator? helper)
    {
        (Operator, HasChosenOperator) = (helper?.DeepCopy(), true);
        Team.operatorUnit = helper?.DeepCopy();
    }

    /// <summary>A client that comes back asks for ship, operator and leader from the start.</summary>
    internal void ForgetEscort()
    {
        if (!IsReady)
        {
            (Ship, Operator, HasChosenOperator) = (null, null, false);
            (Team.mainShip, Team.operatorUnit) = (new(), null);
        }
    }

    internal ZVMOperator? BestOperator =>
        Sheet.m_ArmyData.m_dicMyOperator.Values.MaxBy(static helper => helper.CalculateOperatorOperationPower());

    static int Power(ZVMUnitData unit, ZVMInventoryData? bag) => unit.CalculateOperationPower(bag);

    internal readonly record struct Candidate(ZVMUnitData Unit, int Power);
}
