using static Veltrane.Model.DRAFT_PVP_ROOM_STATE;

namespace Veltrane.LocalServer;

/// <summary>
/// A side that the server plays. It thinks before it acts, shows whom it thinks of, and sometimes changes its mind. Mostly it fears what the
/// other side is strongest with; the less able a company is, the less it sees who that would be.
/// </summary>
sealed class CompanyDraft(DraftRoom room, DraftSide side)
{
    const double SecondThoughts = 0.25;
    const double Boldness = 0.8;

    /// <summary>The least able company picks at random from about this many units.</summary>
    const int LeastSight = 10;

    /// <summary>A unit's worth is multiplied by this for each one of the same role that is picked already.</summary>
    const double Sameness = 0.85;

    DRAFT_PVP_ROOM_STATE step = INIT;

    /// <summary>The unit that the company highlights; null while it still looks around.</summary>
    ZVMUnitData? favourite;
    bool hasWavered;

    /// <summary>In UTC, when it acts next.</summary>
    public DateTime Next { get; private set; } = DateTime.MaxValue;

    static Random Chance => PerThreadRandom.Instance;

    /// <summary>To be called after everything that happens in the room.</summary>
    public void Look()
    {
        if (!room.Awaits(side))
        {
            (Next, favourite) = (DateTime.MaxValue, null);
        }
        else if (step != room.State || Next == DateTime.MaxValue)
        {
            // The first choice of a turn takes its time.
            Think(from: 1, to: 2);
        }

        step = room.State;
    }

    public void Act()
    {
        var isFirst = side.Team.pickUnitList.Count == DraftTurns.PlacesOf(room.State, side.Type).FirstOrDefault();
        if (isFirst)
        {
            Think(from: 1, to: 2);
        }
        else
        {
            Think(from: 0.4, to: 0.8);
        }

        switch (room.State)
        {
            case BAN_ALL:
                room.Ban(side, Choose(room.Bannable(side)));
                break;
            case BAN_OPPONENT:
                room.Banish(side, Choose(room.Other(side).StrongestPicks));
                break;
            case PICK_ETC when side.Ship is null:
                room.ChooseShip(side, side.BestShip.m_UnitUID);
                break;
            case PICK_ETC when !side.HasChosenOperator:
                room.ChooseOperator(side, side.BestOperator?.uid ?? 0);
                break;
            case PICK_ETC:
                room.ChooseLeader(side, side.StrongestPicks.First());
                break;
            case var _ when favourite is null || (!hasWavered && Chance.NextDouble() < SecondThoughts):
                hasWavered = favourite is not null;
                favourite = Choose(Wanted.Where(unit => unit != favourite));
                room.Consider(side, favourite.m_UnitUID);
                break;
            default:
                var unit = favourite;
                (favourite, hasWavered) = (null, false);
                room.Pick(side, unit.m_UnitUID);
                break;
        }
    }

    /// <summary>The strongest units, with a preference for roles of which the company has few.</summary>
    IEnumerable<ZVMUnitData> Wanted
    {
        get
        {
            var roles = side
                .Team.pickUnitList.CountBy(static pick => ZVMUnitTempletBase.Find(pick.unitId)!.m_ZVM_UNIT_ROLE_TYPE)
                .ToDictionary();
            return side
                .Roster.Where(one => room.IsFree(one.Unit.m_UnitID))
                .OrderByDescending(one =>
                    one.Power
                    * Math.Pow(Sameness, roles.GetValueOrDefault(ZVMUnitTempletBase.Find(one.Unit.m_UnitID)!.m_ZVM_UNIT_ROLE_TYPE))
                )
                .Select(static one => one.Unit);
        }
    }

    double Skill => (side.Person as Company)?.Skill ?? 1;

    /// <summary>Able companies mostly take the first, or else the next.</summary>
    T Choose<T>(IEnumerable<T> best)
    {
        List<T> seen = [.. best.Take(Math.Max(2, (int)(LeastSight * (1 - Skill))))];
        return seen[Chance.NextDouble() < Boldness * Skill ? 0 : Chance.Next(seen.Count)];
    }

    void Think(double from, double to) => Next = ServiceTime.UtcNow.AddSeconds(from + ((to - from) * Chance.NextDouble()));
}
