using System.Reflection;

namespace Veltrane.Roads;

/// <summary>
/// After a road the client has built its record of the player from many replies, and the server has changed its own by its rules. If a
/// handler or a rule has forgotten something, the two differ: signing in afresh shows it.
/// </summary>
static class RecordCheck
{
    const int MostDifferences = 12;

    public static void Run(Road road)
    {
        var kept = Lines();
        road.SignInAgain();
        var fresh = Lines();
        var differences = kept
            .Keys.Union(fresh.Keys)
            .Where(path => kept.GetValueOrDefault(path) != fresh.GetValueOrDefault(path))
            .Select(path =>
                $"  {path}: client {kept.GetValueOrDefault(path, "nothing")}, server {fresh.GetValueOrDefault(path, "nothing")}"
            )
            .ToList();
        if (differences.Count > 0)
        {
            throw new RoadFailure(
                $"the client's record differs from a fresh sign-in in {differences.Count} places:\n"
                    + string.Join('\n', differences.Take(MostDifferences))
            );
        }
    }

    // The record of a first clear keeps its rewards, and on the client those are the very units and items that change later.
    // Each side dates a completed mission by its own clock.
    [Record(
        nameof(ZVMMissionData.last_update_date),
        nameof(ZVMUserDateData.m_LastLogInTime),
        nameof(ZVMUserDateData.m_LastLogOutTime),
        nameof(ZVMDungeonClearData.rewardData),
        nameof(ZVMDungeonClearData.missionReward),
        nameof(ZVMDungeonClearData.oneTimeRewards)
    )]
    static ZVMPacket_JOIN_LOBBY_ACK Join()
    {
        var reply = new ZVMPacket_JOIN_LOBBY_ACK();
        ZVCScenManager.CurrentUserData()!.FillJoin(reply);
        return reply;
    }

    static Dictionary<string, string> Lines()
    {
        Dictionary<string, string> lines = [];
        foreach (var part in Marked.With<RecordAttribute>())
        {
            new RecordLines(lines, part.GetCustomAttribute<RecordAttribute>()!.Except).Add(part.Name, part.Invoke(null, null));
        }

        return lines;
    }
}
