namespace ClientPacket.Event;

public sealed partial class ZVMRaceSummary : ISerializable
{
    public ZVMRaceResult raceResult = new();

    /// <summary>None before the player has chosen a team.</summary>
    public ZVMRacePrivate? racePrivate = new();
}
