using ClientPacket.Event;

namespace Veltrane.LocalServer;

public sealed class PassRecords : EventRecords<PassRecord>
{
    /// <summary>In all seasons: those that are drawn next may be the same missions, and begin anew.</summary>
    public void CountUnclaimed(Player player, EventPassMissionType type)
    {
        foreach (var (eventId, run) in Earlier.Concat(Runs))
        {
            if (ZVMEventPassTemplet.Find(eventId) is { } pass)
            {
                EventPass.CountUnclaimed(new(player, pass, run.Record), type);
            }
        }
    }

    protected override EventPeriod? Period(int eventId) =>
        ZVMEventPassTemplet.Find(eventId) is { } pass ? new(pass.EventPassStartDate, pass.EventPassEndDate) : null;

    protected override IEnumerable<Leftover> TakeRest(Player player, int eventId, PassRecord record)
    {
        var season = new PassSeason(player, ZVMEventPassTemplet.Find(eventId)!, record);
        EventPass.CountUnclaimed(season, EventPassMissionType.Daily);
        EventPass.CountUnclaimed(season, EventPassMissionType.Weekly);
        // The first level comes without any experience: nobody has earned it who has not taken part.
        return record.TotalExp > 0 || record.HasCorePass ? [new("SI_LOBBY_SUB_BTNS_EVENT_PASS", season.TakeRewards())] : [];
    }
}
