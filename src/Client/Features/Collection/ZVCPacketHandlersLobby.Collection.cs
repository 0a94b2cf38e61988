namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_TEAM_COLLECTION_REWARD_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || UserData is not { } user || sPacket.teamCollectionData is not { } team)
        {
            return;
        }

        user.m_ArmyData.AddTeamCollectionData(team);
        user.GetReward(sPacket.rewardData);
        if (ZVCUICollection.OpenedInstance is { } collection)
        {
            collection.OnRecvTeamCollectionRewardAck();
            ZVCUIResult.Instance?.OpenRewardGain(sPacket.rewardData, null, ZVCUtilString.GET_STRING_ITEM_GAIN);
        }
    }
}
