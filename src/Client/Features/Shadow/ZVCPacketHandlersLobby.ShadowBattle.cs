namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    static void KeepPalaceRun(ZVMUserData user, ZVMShadowGameResult result)
    {
        var palaces = user.m_ShadowPalace;
        if (palaces.palaceDataList.Find(one => one.palaceId == result.palaceId) is not { } palace)
        {
            palaces.palaceDataList.Add(palace = new() { palaceId = result.palaceId });
        }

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

        // TODO(ZVC_SCEN_SHADOW_RESULT): SetData, with the result and the best times as they are here
        if (result.newRecord)
        {
            palace.dungeonDataList.ForEach(static one => one.bestTime = one.recentTime);
        }
    }
}
