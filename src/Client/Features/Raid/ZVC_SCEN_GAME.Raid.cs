using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    // TODO(ZVC_SCEN_RAID): it gets the battle's m_RaidUID
    public static void ExitToRaid() =>
        ExitGame(
            Game.GetGameData() is { } game && !ScenManager.GetZVCRaidDataMgr().CheckCompletableRaid(game.m_RaidUID)
                ? NSI_RAID
                : NSI_WORLDMAP
        );
}
