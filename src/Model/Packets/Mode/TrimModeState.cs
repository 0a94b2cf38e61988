/*
 * Holds progress through a trim run; the trim start and end replies both carry it.
 */
namespace ClientPacket.Mode;

public sealed partial class TrimModeState : ISerializable
{
    public int trimId;
    public int trimLevel;
    public int nextDungeonId;
    /// <summary>
    /// Declared nullable yet starts as an empty object, so non-null alone does not show that a
    /// stage was cleared.
    /// </summary>
    public ZVMTrimStageData? lastClearStage = new();
    public List<ZVMTrimStageData> stageList = [];
}
