namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_SHADOW_PALACE_START_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        if (UserData is { } user)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
            var run = user.m_ShadowPalace;
            (run.currentPalaceId, run.life, run.rewardMultiply) = (
                sPacket.currentPalaceId,
                ZVMShadowPalaceManager.Lives,
                sPacket.rewardMultiply
            );
            var palace = RecordOf(run, sPacket.currentPalaceId);
            palace.currentDungeonId = 0;
            palace.dungeonDataList.ForEach(static battle => battle.recentTime = 0);
        }

        ZVC_SCEN_SHADOW_BATTLE.GoTo(sPacket.currentPalaceId);
    }

    public static void OnRecv(ZVMPacket_SHADOW_PALACE_GIVEUP_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            UserData?.m_ShadowPalace.currentPalaceId = 0;
            ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_SHADOW_PALACE);
        }
    }

    static ZVMPalaceData RecordOf(ZVMShadowPalace run, int palaceId)
    {
        if (run.palaceDataList.Find(one => one.palaceId == palaceId) is not { } palace)
        {
            run.palaceDataList.Add(palace = new() { palaceId = palaceId });
        }

        return palace;
    }

    static void KeepPalaceRun(ZVMUserData user, ZVMShadowGameResult result)
    {
        var palaces = user.m_ShadowPalace;
        var palace = RecordOf(palaces, result.palaceId);
        (palaces.life, palace.currentDungeonId) = (result.life, result.currentDungeonId);
        if (result.dungeonData is { } won)
        {
            if (palace.dungeonDataList.Find(one => one.dungeonId == won.dungeonId) is not { } dungeon)
            {
                palace.dungeonDataList.Add(dungeon = new() { dungeonId = won.dungeonId });
            }

            dungeon.recentTime = won.recentTime;
        }

        if (result.rewardData is null && result.life != 0)
        {
            return;
        }

        palaces.currentPalaceId = 0;
        if (result.rewardData is not null)
        {
            ZVMShadowPalaceManager.SaveLastClearedPalace(result.palaceId);
            user.GetReward(result.rewardData);
        }

        ScenManager.Get_ZVC_SCEN_SHADOW_RESULT()?.SetData(result, [.. palace.dungeonDataList.Select(static one => one.bestTime)]);
        if (result.newRecord)
        {
            palace.dungeonDataList.ForEach(static one => one.bestTime = one.recentTime);
        }
    }
}
