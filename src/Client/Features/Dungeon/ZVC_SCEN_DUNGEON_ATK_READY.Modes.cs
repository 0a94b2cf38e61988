namespace Veltrane.Client;

// Battles that belong to no stage. They always have an event deck, and their modes see to costs and limits.
public sealed partial class ZVC_SCEN_DUNGEON_ATK_READY
{
    void RequestModeBattle(ZVMEventDeckData deck, ZVMDungeonTempletBase dungeon, int palaceID = 0, int times = 0, int bossID = 0)
    {
        isStarting = true;
        ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(deck, 0, 0, dungeon.m_DungeonID, palaceID, false, times, bossID);
    }
}
