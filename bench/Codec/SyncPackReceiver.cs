namespace Veltrane.Bench;

/// <summary>Takes sync packs as the battle client does: out of the received bytes, and back into the pool once applied.</summary>
sealed class SyncPackReceiver : IMessageReceiver
{
    const int WarmUps = 2_000;
    const int Packs = 1_000;

    readonly MemoryPipe pipe = new();

    public static long Allocated(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT message)
    {
        foreach (var snapshot in message.gameSyncDataPack!.m_listGameSyncData)
        {
            LeaveOutWhatIsNeverRecycled(snapshot);
        }

        var buffer = new SendBuffer();
        Packet.Pack(message, 1)!.Value.WriteTo(buffer);
        var frame = buffer.Flush();

        var receiver = new SyncPackReceiver();
        receiver.Receive(frame, WarmUps);
        var before = GC.GetAllocatedBytesForCurrentThread();
        receiver.Receive(frame, Packs);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    public void Enqueue(ISerializable message, ushort packetId) => ZVCPacketObjectPool.CloseObject(message);

    static void LeaveOutWhatIsNeverRecycled(ZVMGameSyncData_Base snapshot)
    {
        snapshot.m_ZVMGameSyncData_Trim = null;
        foreach (var dungeonEvent in snapshot.m_ZVMGameSyncData_DungeonEvent)
        {
            dungeonEvent.m_strEventActionValue = null;
        }
    }

    void Receive(byte[] frame, int times)
    {
        for (var i = 0; i < times; i++)
        {
            pipe.Write(frame, 0, frame.Length);
            if (!Packet.ProcessRecv(pipe, this))
            {
                throw new InvalidOperationException("the pack was refused");
            }
        }
    }
}
