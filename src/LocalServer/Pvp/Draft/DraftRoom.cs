using static Veltrane.Model.DRAFT_PVP_ROOM_STATE;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// A draft from the first ban to the last choice of a leader. It knows rules and steps; <see cref="Drafts"/> brings it requests and the time.
/// Every step ends when all have done their part, or when its time is up: then the room does it for them.
/// </summary>
public sealed class DraftRoom
{
    /// <summary>For steps in which nobody has anything to do.</summary>
    static readonly TimeSpan timeToLook = TimeSpan.FromSeconds(3);

    static readonly TimeSpan timeToChoose = TimeSpan.FromSeconds(30);

    readonly DraftPlan plan;

    /// <summary>Highlighted by the side whose turn it is.</summary>
    ZVMUnitData? considered;

    internal DraftRoom(DraftPlan plan, Func<IPerson, ZVMUserProfileData> profile)
    {
        this.plan = plan;
        (A, B) = (new(ZVM_TEAM_TYPE.NTT_A1, plan.First, profile(plan.First)), new(ZVM_TEAM_TYPE.NTT_B1, plan.Second, profile(plan.Second)));
        Data = new()
        {
            gameType = plan.Type,
            draftTeamDataA = A.Team,
            draftTeamDataB = B.Team,
        };
        Enter(INIT);
    }

    /// <summary>What clients are told after each change, whole.</summary>
    public DraftPvpRoomData Data { get; }

    public ZVM_GAME_TYPE Type => plan.Type;

    public DraftSide A { get; }

    public DraftSide B { get; }

    public IEnumerable<DraftSide> Sides => [A, B];

    /// <summary>All players who draft or watch.</summary>
    public IEnumerable<Player> Audience => Sides.Select(static side => side.Player).OfType<Player>().Concat(plan.Watchers);

    public DRAFT_PVP_ROOM_STATE State => Data.roomState;

    /// <summary>Nobody leaves a draft before it has begun, nor when all are picked.</summary>
    public bool CanBeLeft => State is >= BAN_ALL and <= BAN_OPPONENT;

    /// <summary>In UTC.</summary>
    internal DateTime Deadline { get; private set; }

    internal bool IsOver { get; private set; }

    internal DraftPlan Plan => plan;

    /// <summary>Null for somebody who watches.</summary>
    public DraftSide? SideOf(IPerson person) => Sides.FirstOrDefault(side => side.Person == person);

    public DraftSide Other(DraftSide side) => side == A ? B : A;

    /// <summary>Whether the side is still awaited in this step.</summary>
    internal bool Awaits(DraftSide side) =>
        State switch
        {
            BAN_ALL => !side.HasBanned,
            BAN_OPPONENT => Other(side).Team.banishedUnitIndex < 0,
            PICK_ETC => !side.IsReady,
            _ => PicksLeft(side) > 0,
        };

    /// <summary>Whether the unit is neither banned nor picked, in any form.</summary>
    internal bool IsFree(int unitId) => CheckPick(unitId) == NEC_OK;

    internal void Ban(DraftSide side, int unitId)
    {
        RefusedException.Unless(State == BAN_ALL, NEC_FAIL_DRAFT_PVP_INVALID_STATE);
        RefusedException.Unless(!side.HasBanned, NEC_FAIL_DRAFT_PVP_GLOBAL_BAN_COMPLETED);
        RefusedException.Unless(ZVMUnitTempletBase.Find(unitId)?.CanBeDraftBanCandidate() == true, NEC_FAIL_UNIT_INVALID_UNIT_ID);
        RefusedException.Unless(!side.HasBannedOne(unitId), NEC_FAIL_DRAFT_PVP_GLOBAL_BAN_DUPLICATED);
        side.Team.globalBanUnitIdList.Add(unitId);
        GoOnWhenDone();
    }

    /// <summary>Shows the other side whom this one thinks of.</summary>
    internal void Consider(DraftSide side, long unitUid)
    {
        considered = FindPick(side, unitUid);
        Data.selectedUnit = Squads.Opponent(considered);
    }

    internal void Pick(DraftSide side, long unitUid) => Pick(side, FindPick(side, unitUid));

    /// <param name="place">Of the other side's pick that must stay out of the battle.</param>
    internal void Banish(DraftSide side, int place)
    {
        var theirs = Other(side).Team;
        RefusedException.Unless(State == BAN_OPPONENT, NEC_FAIL_DRAFT_PVP_INVALID_STATE);
        RefusedException.Unless(theirs.banishedUnitIndex < 0, NEC_FAIL_DRAFT_PVP_OPPONENT_BAN_DUPLICATED);
        RefusedException.Unless(place >= 0 && place < theirs.pickUnitList.Count, NEC_FAIL_DRAFT_PVP_OPPONENT_BAN_INVALID_INDEX);
        theirs.banishedUnitIndex = place;
        GoOnWhenDone();
    }

    internal void ChooseShip(DraftSide side, long shipUid)
    {
        RefusedException.Unless(State == PICK_ETC, NEC_FAIL_DRAFT_PVP_INVALID_STATE);
        RefusedException.Unless(side.Ship is null, NEC_FAIL_DRAFT_PVP_MAIN_SHIP_DUPLICATED);
        Take(side, side.Sheet.m_ArmyData.GetShipFromUID(shipUid) ?? throw new RefusedException(NEC_FAIL_SHIP_INVALID_SHIP_UID));
    }

    /// <param name="operatorUid">0 for none.</param>
    internal void ChooseOperator(DraftSide side, long operatorUid)
    {
        RefusedException.Unless(State == PICK_ETC, NEC_FAIL_DRAFT_PVP_INVALID_STATE);
        RefusedException.Unless(!side.HasChosenOperator, NEC_FAIL_DRAFT_PVP_OPERATOR_DUPLICATED);
        var helper = side.Sheet.m_ArmyData.GetOperatorFromUId(operatorUid);
        RefusedException.Unless(helper is not null || operatorUid == 0, NEC_FAIL_OPERATOR_INVALID_UNIT_UID);
        side.Take(helper);
        GoOnWhenDone();
    }

    internal void ChooseLeader(DraftSide side, int place)
    {
        RefusedException.Unless(State == PICK_ETC, NEC_FAIL_DRAFT_PVP_INVALID_STATE);
        RefusedException.Unless(side.Team.leaderIndex < 0, NEC_FAIL_DRAFT_PVP_LEADER_UNIT_DUPLICATED);
        RefusedException.Unless(
            place >= 0 && place < side.Team.pickUnitList.Count && place != side.Team.banishedUnitIndex,
            NEC_FAIL_DRAFT_PVP_LEADER_INVALID_INDEX
        );
        side.Team.leaderIndex = place;
        GoOnWhenDone();
    }

    /// <summary>Chooses for the sides that are still awaited when the step's time is up.</summary>
    internal void RunOut()
    {
        var step = State;
        foreach (var side in Sides)
        {
            while (State == step && Awaits(side))
            {
                ActFor(side);
            }
        }

        if (State == step)
        {
            GoOn();
        }
    }

    /// <summary>
    /// One choice in place of somebody who has not made it: whom they had highlighted, or else the strongest. It takes those whom the side
    /// had at the beginning, and so always finds somebody.
    /// </summary>
    void ActFor(DraftSide side)
    {
        switch (State)
        {
            case BAN_ALL:
                Ban(side, Bannable(side).First());
                break;
            case BAN_OPPONENT:
                Banish(side, Other(side).StrongestPicks.First());
                break;
            case PICK_ETC when side.Ship is null:
                Take(side, side.BestShip);
                break;
            case PICK_ETC when !side.HasChosenOperator:
                ChooseOperator(side, side.BestOperator?.uid ?? 0);
                break;
            case PICK_ETC:
                ChooseLeader(side, side.StrongestPicks.First());
                break;
            default:
                Pick(side, considered ?? side.Roster.First(one => IsFree(one.Unit.m_UnitID)).Unit);
                break;
        }
    }

    /// <summary>Whom the side may still ban: the other's strongest first, and then anybody.</summary>
    internal IEnumerable<int> Bannable(DraftSide side) =>
        Other(side)
            .Roster.Select(static one => one.Unit.m_UnitID)
            .Concat(ZVMUnitTempletBase.GetDraftBanCandidateList().Select(static unit => unit.m_UnitID))
            .Where(id => ZVMUnitTempletBase.Find(id)!.CanBeDraftBanCandidate() && !side.HasBannedOne(id));

    void Pick(DraftSide side, ZVMUnitData unit)
    {
        side.Pick(unit);
        (considered, Data.selectedUnit) = (null, new());
        GoOnWhenDone();
    }

    void Take(DraftSide side, ZVMUnitData ship)
    {
        side.Take(ship);
        GoOnWhenDone();
    }

    int PicksLeft(DraftSide side) => DraftTurns.PlacesOf(State, side.Type) is [.., var last] ? last + 1 - side.Team.pickUnitList.Count : 0;

    ZVMUnitData FindPick(DraftSide side, long unitUid)
    {
        RefusedException.Unless(DraftTurns.SideOf(State) == side.Type, NEC_FAIL_DRAFT_PVP_INVALID_STATE);
        RefusedException.Unless(PicksLeft(side) > 0, NEC_FAIL_DRAFT_PVP_UNIT_FULL_ON_STEP);
        var unit = side.Sheet.m_ArmyData.GetUnitFromUID(unitUid) ?? throw new RefusedException(NEC_FAIL_UNIT_INVALID_UNIT_UID);
        RefusedException.Unless(ZVMUnitTempletBase.CanBeDraftPickCandidate(unit.m_UnitID), NEC_FAIL_UNIT_INVALID_UNIT_ID);
        RefusedException.Unless(!side.HasPicked(unit.m_UnitID), NEC_FAIL_DECK_DUPLICATE_UNIT);
        RefusedException.UnlessOk(CheckPick(unit.m_UnitID));
        return unit;
    }

    ZVM_ERROR_CODE CheckPick(int unitId) =>
        A.HasBannedOne(unitId) || B.HasBannedOne(unitId) ? NEC_FAIL_DRAFT_PVP_BANISHED_UNIT_ID
        : A.HasPicked(unitId) || B.HasPicked(unitId) ? NEC_FAIL_DRAFT_PVP_OTHER_PLAYER_PICKED_UNIT
        : NEC_OK;

    void GoOnWhenDone()
    {
        if (!Awaits(A) && !Awaits(B))
        {
            GoOn();
        }
    }

    void GoOn()
    {
        if (State == DRAFT_COMPLETE)
        {
            IsOver = true;
        }
        else
        {
            Enter(State + 1);
        }
    }

    void Enter(DRAFT_PVP_ROOM_STATE state)
    {
        var time = state is INIT or BAN_COMPLETE or DRAFT_COMPLETE ? timeToLook : timeToChoose;
        (considered, Data.selectedUnit) = (null, new());
        (Data.roomState, Data.currentStateTeamType) = (state, DraftTurns.SideOf(state));
        (Deadline, Data.stateEndTime) = (ServiceTime.UtcNow + time, ServiceTime.Now + time);
    }
}
