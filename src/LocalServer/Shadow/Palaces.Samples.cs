namespace Veltrane.LocalServer;

// The players that roads are played with.
sealed partial class Palaces
{
    /// <summary>The veteran has two lives left in the first palace, before its third battle. The hoarder has won them all.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie)
        {
            return;
        }

        var (run, isHoarder) = (player.User.m_ShadowPalace, sample == SamplePlayer.Hoarder);
        foreach (var palace in ZVMTempletContainer<ZVMShadowPalaceTemplet>.Values.Take(isHoarder ? int.MaxValue : 1))
        {
            var battles = ZVMShadowPalaceManager
                .GetBattleTemplets(palace.PALACE_ID)!
                .OrderBy(static battle => battle.BATTLE_ORDER)
                .ToList();
            run.palaceDataList.Add(
                new()
                {
                    palaceId = palace.PALACE_ID,
                    currentDungeonId = isHoarder ? 0 : battles[2].DUNGEON_ID,
                    dungeonDataList =
                    [
                        .. battles.Select(
                            (battle, place) =>
                                new ZVMPalaceDungeonData
                                {
                                    dungeonId = battle.DUNGEON_ID,
                                    bestTime = 70 + (20 * place),
                                    recentTime = isHoarder || place < 2 ? 75 + (20 * place) : 0,
                                }
                        ),
                    ],
                }
            );
        }

        if (!isHoarder)
        {
            (run.currentPalaceId, run.life) = (run.palaceDataList[0].palaceId, 2);
        }
    }
}
