namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_FIERCE_SEASON_NOT sPacket) => ScenManager.GetZVCFierceBattleSupportDataMgr().Init(sPacket.fierceId);
}
