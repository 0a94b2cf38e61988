/*
 * Asks to load a game; stage, dive stage, dungeon, palace and fierce boss ids are separate fields,
 * each 0 unless set, and eventDeckData is null unless given.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_LOAD_REQ)]
public sealed partial class ZVMPacket_GAME_LOAD_REQ : ISerializable
{
    public bool isDev;

    /// <summary>0 where an event deck is given.</summary>
    public byte selectDeckIndex;

    public int stageID;
    public int diveStageID;
    public int dungeonID;
    public int palaceID;
    public int fierceBossId;
    public ZVMEventDeckData? eventDeckData;
    public int rewardMultiply;
}
