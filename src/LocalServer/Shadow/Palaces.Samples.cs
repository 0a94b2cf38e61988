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
            run.palaceDataList.Add(Climb(palace.PALACE_ID, isHoarder ? int.MaxValue : 2));
        }

        if (!isHoarder)
        {
            (run.currentPalaceId, run.life) = (run.palaceDataList[0].palaceId, 2);
        }
    }

    /// <summary>Every battle has been won before, and in the present run the first so many.</summary>
    static ZVMPalaceData Climb(int palaceId, int wonNow)
    {
        var battles = ZVMShadowPalaceManager.GetBattleTemplets(palaceId)!.OrderBy(static battle => battle.BATTLE_ORDER).ToList();
        return new()
        {
            palaceId = palaceId,
            currentDungeonId = battles.ElementAtOrDefault(wonNow)?.DUNGEON_ID ?? 0,
            dungeonDataList =
            [
                .. battles.Select(
                    (battle, place) =>
                        new ZVMPalaceDungeonData
                        {
                            dungeonId = battle.DUNGEON_ID,
                            bestTime = 70 + (20 * place),
                            recentTime = place < wonNow ? 75 + (20 * place) : 0,
                        }
                ),
            ],
        };
    }
}
