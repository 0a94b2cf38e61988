/*
 * Carries a draft from loading to leaving. ScenLoadUIStart begins loading the three draft screens
 * and the face cards, ScenStart then tells ZVCLeaguePVPMgr that the room runs, and ScenEnd closes
 * the screens and cleans up the film. The screens are driven by the manager and not from here.
 */
using static Veltrane.Client.ZVC_GAUNTLET_LOBBY_TAB;

namespace Veltrane.Client;

/// <summary>A draft, of the league or between friends. Its screens are made anew for each.</summary>
public sealed class ZVC_SCEN_GAUNTLET_LEAGUE_ROOM() : GauntletScene(ZVM_SCEN_ID.NSI_GAUNTLET_LEAGUE_ROOM)
{
    protected override float? FilmAlpha => 0.6f;

    protected override float FilmSpeed => 0;

    public static void OnCancelAllProcess()
    {
        // The tab is reserved before the change of scene, so that the lobby opens on the league.
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetReservedLobbyTab(NGLT_LEAGUE);
        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY);
    }

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        ZVCUIGauntletLeagueMatch.OpenNewInstanceAsync();
        ZVCUIGauntletLeagueGlobalBan.OpenNewInstanceAsync();
        ZVCUIGauntletLeagueMain.OpenNewInstanceAsync();
        PreloadFaces();
    }

    /// <summary>Both lists open while the clock runs, and show dozens of people at once.</summary>
    static void PreloadFaces()
    {
        // Several copies of one unit share an id, and Union drops repeats: candidates 1 and 2 with
        // owned 2, 2 and 3 load 1, 2 and 3 once each. Without user data only the candidates are
        // loaded.
        var own = ZVCScenManager.CurrentUserData()?.m_ArmyData.m_dicMyUnit.Values.Select(static unit => unit.m_UnitID) ?? [];
        foreach (var kind in ZVMUnitTempletBase.GetDraftBanCandidateList().Select(static unit => unit.m_UnitID).Union(own))
        {
            ZVCResourceUtility.PreloadUnitResource(ZVCResourceUtility.eUnitResourceType.FACE_CARD, ZVMUnitTempletBase.Find(kind));
        }
    }

    protected override ZVCUIBase?[] FirstScreens =>
        [ZVCUIGauntletLeagueGlobalBan.Instance, ZVCUIGauntletLeagueMain.Instance, ZVCUIGauntletLeagueMatch.Instance];

    public override void ScenStart()
    {
        base.ScenStart();
        // Comes after the base start, so the manager begins only once the scene itself has
        // started.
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

    public override bool GoOnAfterRejoin()
    {
        // A draft isn't taken up again after a rejoin: the league's process is cancelled and the
        // private match is told it is off.
        ZVCLeaguePVPMgr.CancelAllProcess();
        ZVCPrivatePVPMgr.TellMatchIsOff();
        return true;
    }
}
