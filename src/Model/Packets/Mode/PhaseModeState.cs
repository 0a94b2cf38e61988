/*
 * Holds progress through a multi-phase stage; the phase start reply carries it.
 */
namespace ClientPacket.Mode;

public sealed partial class PhaseModeState : ISerializable
{
    public int stageId;
    public int phaseIndex;
    public int dungeonId;
    public float totalPlayTime;
}
