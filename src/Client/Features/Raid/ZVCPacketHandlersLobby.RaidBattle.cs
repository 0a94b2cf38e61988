/*
 * Writes a raid turn's remaining boss health into the held raid and counts one more try for the
 * player, skipping whatever is not held.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    static void KeepRaidTurn(ZVMUserData user, ZVMRaidBossResultData result)
    {
        var raid = ScenManager.GetZVCRaidDataMgr().Find(BattleStage.Game!.GetGameData()!.m_RaidUID);
        raid?.curHP = result.curHP;
        raid?.FindJoinData(user.m_UserUID)?.tryCount += 1;
    }
}
