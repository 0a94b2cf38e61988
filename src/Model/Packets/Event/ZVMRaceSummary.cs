namespace ClientPacket.Event;

public sealed partial class ZVMRaceSummary : ISerializable
{
    public ZVMRaceResult raceResult = new();
    public ZVMRacePrivate racePrivate = new();
}
