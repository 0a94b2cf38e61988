namespace Veltrane.Roads.Tests;

/// <summary>
/// Every map by itself, through client and server. The client asks for the next order when something that it has played back is over, so
/// a map that stands still shows here.
/// </summary>
[Collection(OwnProcess.BeginsFirst)]
public sealed class WarfareTests
{
    [Fact]
    public Task Small_maps_come_to_their_end() => OwnProcess.Play("veteran", static road => Play(road, static map => map.m_MapSizeX < 7));

    [Fact]
    public Task Middle_maps_come_to_their_end() => OwnProcess.Play("veteran", static road => Play(road, static map => map.m_MapSizeX == 7));

    [Fact]
    public Task Large_maps_come_to_their_end() => OwnProcess.Play("veteran", static road => Play(road, static map => map.m_MapSizeX > 7));

    static void Play(Road road, Func<ZVMWarfareMapTemplet, bool> isMeant)
    {
        // Only a map that has been won plays by itself.
        foreach (var stage in ZVMWarfareTemplet.Values.Select(static map => map.StageTemplet!.Key))
        {
            road.Server.Tell($"clear {stage}");
        }

        road.SignInAgain();
        foreach (var map in ZVMWarfareTemplet.Values.Where(map => isMeant(map.MapTemplet!)).ToList())
        {
            road.PlayMap(map.m_WarfareStrID["ZVM_WARFARE_".Length..], seed: map.m_WarfareID);
            road.Click("Home");
            road.WaitScene(ZVM_SCEN_ID.NSI_HOME);
        }
    }
}
