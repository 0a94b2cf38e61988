/*
 * Fills the pools and defines what is taken off a used object before it goes back. RegisterTypes
 * runs once, from Init and under its lock, and pairs each class with a cleaner. Closing a message
 * runs its cleaner, which closes the nested records through Close and CloseAll; these run the
 * cleaners of the records in turn, so one call on a message empties the whole tree below it. Plain
 * values are left as they are.
 */
namespace Veltrane.Model;

// Which types are recycled, and what each gives back with itself.
public static partial class ZVCPacketObjectPool
{
    static void RegisterTypes()
    {
        // An empty cleaner means that the object has nothing to give back or empty here.
        Register<ZVMPacket_HEART_BIT_ACK>(_ => { });
        Register<ZVMPacket_SERVER_TIME_ACK>(_ => { });
        Register<ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT>(message => Close(ref message.gameSyncDataPack));
        Register<ZVMGameSyncDataPack>(pack => CloseAll(pack.m_listGameSyncData));
        Register<ZVMGameSyncData_Base>(CleanSnapshot);
        Register<ZVMGameSyncData_Fierce>(_ => { });
        Register<ZVMGameSyncData_DieUnit>(dead => dead.m_DieGameUnitUID.Clear());
        Register<ZVMGameSyncData_Unit>(unit => Close(ref unit.m_ZVMGameUnitSyncData));
        Register<ZVMGameSyncDataSimple_Unit>(CleanLightUnit);
        Register<ZVMDamageData>(_ => { });
        Register<ZVMBuffSyncData>(_ => { });
        Register<ZVMUnitSyncData>(CleanUnit);
        Register<ZVMGameSyncData_ShipSkill>(skill => Close(ref skill.m_ZVMGameUnitSyncData));
        Register<ZVMGameSyncData_Deck>(_ => { });
        Register<ZVMGameSyncData_DeckAssist>(_ => { });
        Register<ZVMGameSyncData_GameState>(_ => { });
        Register<ZVMGameSyncData_DungeonEvent>(_ => { });
        Register<ZVMGameSyncData_GameEvent>(_ => { });
        Register<ZVMUnitStatusTimeSyncData>(_ => { });
    }

    /// <summary>
    /// The lists themselves stay with the snapshot, emptied; the single records are set to null.
    /// </summary>
    static void CleanSnapshot(ZVMGameSyncData_Base snapshot)
    {
        CloseAll(snapshot.m_ZVMGameSyncData_DieUnit);
        CloseAll(snapshot.m_ZVMGameSyncData_Unit);
        CloseAll(snapshot.m_ZVMGameSyncDataSimple_Unit);
        CloseAll(snapshot.m_ZVMGameSyncData_ShipSkill);
        CloseAll(snapshot.m_ZVMGameSyncData_Deck);
        CloseAll(snapshot.m_ZVMGameSyncData_DeckAssist);
        CloseAll(snapshot.m_ZVMGameSyncData_GameState);
        CloseAll(snapshot.m_ZVMGameSyncData_DungeonEvent);
        CloseAll(snapshot.m_ZVMGameSyncData_GameEvent);
        Close(ref snapshot.m_ZVMGameSyncData_Fierce);
        Close(ref snapshot.m_ZVMGameSyncData_Trim);
    }

    static void CleanLightUnit(ZVMGameSyncDataSimple_Unit unit)
    {
        CloseAll(unit.m_dicBuffData);
        CloseAll(unit.m_listStatusTimeData);
        unit.m_listZVM_UNIT_EVENT_MARK.Clear();
    }

    static void CleanUnit(ZVMUnitSyncData unit)
    {
        CloseAll(unit.m_listDamageData);
        CloseAll(unit.m_dicBuffData);
        CloseAll(unit.m_listStatusTimeData);
        // Empty lists are filled again by the next read.
        unit.m_listZVM_UNIT_EVENT_MARK.Clear();
    }

    /// <summary>
    /// The pool is chosen by the declared class T, not by the run-time class. A record whose T is
    /// not registered is only let go.
    /// </summary>
    static void Close<T>(ref T? record)
        where T : class
    {
        CloseRecord(record);
        // A reference left here would point to a record that another message may already have
        // taken, and closing the parent again would queue that record twice.
        record = null;
    }

    static void CloseAll<T>(List<T> records)
        where T : class
    {
        if (records.Count == 0)
        {
            return;
        }

        foreach (var record in records)
        {
            CloseRecord(record);
        }

        // Clearing keeps the list's capacity for its next use and drops the references, which now
        // belong to the pool.
        records.Clear();
    }

    /// <summary>
    /// As for lists, but only the values are records to give back; the keys go with Clear.
    /// </summary>
    static void CloseAll<T>(Dictionary<short, T> records)
        where T : class
    {
        if (records.Count == 0)
        {
            return;
        }

        foreach (var record in records.Values)
        {
            CloseRecord(record);
        }

        records.Clear();
    }
}
