using static Veltrane.Client.ZVC_GAUNTLET_LOBBY_TAB;

namespace Veltrane.Client;

/// <summary>A draft, of the league or between friends. Its screens are made anew for each.</summary>
public sealed class ZVC_SCEN_GAUNTLET_LEAGUE_ROOM() : GauntletScene(ZVM_SCEN_ID.NSI_GAUNTLET_LEAGUE_ROOM)
{
    protected override float? FilmAlpha => 0.6f;

    public static void OnCancelAllProcess()
    {
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetReservedLobbyTab(NGLT_LEAGUE);
        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY);
    }

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        ZVCUIGauntletLeagueMatch.OpenNewInstanceAsync();
        ZVCUIGauntletLeagueGlobalBan.OpenNewInstanceAsync();
        ZVCUIGauntletLeagueMain.OpenNewInstanceAsync();
    }

    public override void ScenLoadUIComplete()
    {
        base.ScenLoadUIComplete();
        _ = ZVCUIGauntletLeagueGlobalBan.Instance;
        _ = ZVCUIGauntletLeagueMain.Instance;
        _ = ZVCUIGauntletLeagueMatch.Instance;
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCLeaguePVPMgr.OnRoomStarted();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIManager.CloseInstance(ZVCUIGauntletLeagueGlobalBan.LoadedInstance);
        ZVCUIManager.CloseInstance(ZVCUIGauntletLeagueMain.LoadedInstance);
        ZVCUIManager.CloseInstance(ZVCUIGauntletLeagueMatch.LoadedInstance);
        GauntletFilm.CleanUp();
    }
}
