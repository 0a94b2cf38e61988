using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    /// <summary>Back to the raid for as long as there is something to fight, and then to what it pays.</summary>
    public static void ExitToRaid()
    {
        var raidUID = Game.GetGameData()?.m_RaidUID ?? 0;
        if (ScenManager.GetZVCRaidDataMgr().Find(raidUID) is { curHP: <= 0 })
        {
            ScenManager.Get_ZVC_SCEN_WORLDMAP()?.FallenRaid = raidUID;
        }

        var goesOn = raidUID != 0 && !ScenManager.GetZVCRaidDataMgr().CheckCompletableRaid(raidUID);
        ScenManager.Get_ZVC_SCEN_RAID()?.SetRaidUID(raidUID);
        ExitGame(goesOn ? NSI_RAID : NSI_WORLDMAP);
    }
}
