using static Veltrane.Model.ZVM_GAME_STATE;

namespace Veltrane.Client;

/// <summary>Decides practice and developer battles on this device, and tells the client as the server would.</summary>
public sealed class ZVCGameServerLocal : ZVMGameServerHost
{
    public ZVCGameServerLocal() => m_ZVM_GAME_CLASS_TYPE = ZVM_GAME_CLASS_TYPE.NGCT_GAME_SERVER_LOCAL;

    public static void GameEndFlush() => ZVCLocalPacketHandler.SendPacketToClient(new ZVMPacket_GAME_END_NOT());

    public override void StartGame(bool bIntrude)
    {
        base.StartGame(bIntrude);
        ZVCLocalPacketHandler.SendPacketToClient(new ZVMPacket_GAME_START_NOT());
        SetGameState(NGS_START);
    }

    public void SetUnitDie(ZVMUnitData? cZVMUnitData) =>
        cZVMUnitData?.m_listGameUnitUID.ForEach(uid => GetUnit(uid, bChain: true, bPool: true)?.m_UnitSyncData.SetHP(0));

    protected override void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT) =>
        ZVCLocalPacketHandler.SendPacketToClient(cPacket_NPT_GAME_SYNC_DATA_PACK_NOT);

    protected override void ProcessGameState()
    {
        if (m_ZVMGameRuntimeData.m_ZVM_GAME_STATE == NGS_START)
        {
            WaitForPlay();
        }
        else
        {
            WaitForEnd();
        }
    }

    void WaitForPlay()
    {
        m_fPlayWaitTime = Math.Max(m_fPlayWaitTime - m_fDeltaTime, 0);
        if (m_fPlayWaitTime > 0)
        {
            return;
        }

        SetGameState(NGS_PLAY);
        if (GetDungeonType() == ZVM_DUNGEON_TYPE.NDT_WAVE)
        {
            m_ZVMGameRuntimeData.m_WaveID = 1;
        }

        SyncGameStateChange(NGS_PLAY, m_ZVMGameRuntimeData.m_WinTeam, m_ZVMGameRuntimeData.m_WaveID);
    }

    void WaitForEnd()
    {
        if (!m_ZVMGameRuntimeData.m_bGameEnded)
        {
            m_ZVMGameRuntimeData.m_bGameEnded = true;
            OnGameEnd();
            GameEndFlush();
        }

        m_fFinishWaitTime = Math.Max(m_fFinishWaitTime - m_fDeltaTime, 0);
        if (m_fFinishWaitTime <= 0)
        {
            SetGameState(NGS_END);
        }
    }
}
