namespace Veltrane.Client;

/// <summary>The own season in ranked matches.</summary>
// TODO(ZVCPopupGauntletBanList): m_csbtnBanList and m_csbtnBanListOld open the lists of the week
// TODO(ZVCPopupGauntletCastingBan): m_csbtnRankCastingBan opens the vote, with a dot until the player has voted
public sealed class ZVCUIGauntletLobbyRightSideRank : GauntletLadderSide
{
    protected override PvpState? GetPvpData() => ZVCScenManager.CurrentUserData()?.m_PvpData;

    protected override ZVM_ERROR_CODE CanPlay(ZVMUserData user)
    {
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        var season = ZVCUtil.FindPVPSeasonIDForRank(now);
        return ZVCPVPManager.CanPlayPVPRankGame(user, season, ZVCPVPManager.GetWeekIDForRank(now, season), now);
    }

    protected override void Enter()
    {
        var scenes = ZVCScenManager.GetScenManager();
        scenes?.Get_ZVC_SCEN_GAUNTLET_MATCH_READY()?.SetReservedGameType(ZVM_GAME_TYPE.NGT_PVP_RANK);
        scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_MATCH_READY);
    }
}
