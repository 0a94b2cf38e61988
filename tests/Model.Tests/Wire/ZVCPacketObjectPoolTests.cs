/*
 * Checks that closing a message hands its nested objects to the static pool, emptying the lists on
 * the way down, and that a pool switched off leaves them alone.
 */
namespace Veltrane.Model.Tests;

public class ZVCPacketObjectPoolTests
{
    [Fact]
    public void A_sync_pack_comes_back_whole_and_its_objects_serve_the_next_read()
    {
        ZVCPacketObjectPool.Init();
        var unit = new ZVMUnitSyncData { m_listDamageData = { new ZVMDamageData() }, m_dicBuffData = { [3] = new ZVMBuffSyncData() } };
        var snapshot = new ZVMGameSyncData_Base { m_ZVMGameSyncData_Unit = { new ZVMGameSyncData_Unit { m_ZVMGameUnitSyncData = unit } } };
        var pack = new ZVMGameSyncDataPack { m_listGameSyncData = { snapshot } };
        var message = new ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT { gameTime = 5, gameSyncDataPack = pack };

        // The locals keep hold of the inner objects, to which the closed message no longer leads.
        ZVCPacketObjectPool.CloseObject(message);

        Assert.Null(message.gameSyncDataPack);
        Assert.Empty(pack.m_listGameSyncData);
        Assert.Empty(snapshot.m_ZVMGameSyncData_Unit);
        Assert.Empty(unit.m_listDamageData);
        Assert.Empty(unit.m_dicBuffData);
        // The order in which the pool hands out objects is left open, so 10,001 are drawn and this
        // very unit must be among them.
        Assert.Contains(unit, Enumerable.Range(0, 10_001).Select(_ => ZVCPacketObjectPool.OpenObject<ZVMUnitSyncData>()));
    }

    [Fact]
    public void Switched_off_it_keeps_nothing()
    {
        ZVCPacketObjectPool.Init();
        ZVCPacketObjectPool.SetUsePool(false);
        try
        {
            var pack = new ZVMGameSyncDataPack { m_listGameSyncData = { new ZVMGameSyncData_Base() } };
            ZVCPacketObjectPool.CloseObject(pack);
            Assert.Single(pack.m_listGameSyncData);
        }
        finally
        {
            // The switch is static and would stay off for later tests if the assertion failed.
            ZVCPacketObjectPool.SetUsePool(true);
        }
    }
}
