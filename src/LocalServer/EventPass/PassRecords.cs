using ClientPacket.Event;

namespace Veltrane.LocalServer;

public sealed class PassRecords : EventRecords<PassRecord>
{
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
