/*
 * Supplies the ranked part of the gauntlet lobby side, with buttons for the ban list and the
 * casting ban vote. Check is the shared gate: it decides whether a match may start, whether the
 * vote button is locked and whether the vote opens. It works from server time, finding first the
 * season and then the week in it.
 */
namespace Veltrane.Client;

/// <summary>The own season in ranked matches, and who is held back in them.</summary>
public sealed class ZVCUIGauntletLobbyRightSideRank : GauntletLadderSide
{
    public ZVCUIComStateButton m_csbtnBanList = null!;
    public ZVCUIComStateButton m_csbtnRankCastingBan = null!;

    /// <summary>Shown until the player has voted.</summary>
    public SceneObject m_objRankCastingBanRedDot = null!;

    /// <summary>False also while the week or the season is counted.</summary>
    public static bool CheckCanPlayPVPRankGame() => ZVCScenManager.CurrentUserData() is { } user && Check(user) == ZVM_ERROR_CODE.NEC_OK;

    public override void InitUI()
    {
        base.InitUI();
        ZVCUtil.SetBindFunction(m_csbtnBanList, ZVCPopupGauntletBanList.OpenInUse);
        ZVCUtil.SetBindFunction(m_csbtnRankCastingBan, OpenVote);
        // Locked, the button tells why nobody can vote now.
        m_csbtnRankCastingBan.m_bGetCallbackWhileLocked = true;
        // The button is hidden altogether while the system is closed; the lock set in
        // UpdateReadyButton covers times when ranked play is refused.
        m_csbtnRankCastingBan.Object.SetActive(ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_CASTING_BAN));
    }

    public override void UpdateReadyButton()
    {
        base.UpdateReadyButton();
        m_csbtnRankCastingBan.SetLock(!CheckCanPlayPVPRankGame());
    }

    public override void UpdateNowSeasonPVPInfoUI(ZVM_GAME_TYPE gameType)
    {
        base.UpdateNowSeasonPVPInfoUI(gameType);
        // Read anew at every refresh, so the dot goes out at the first refresh after ZVCBanManager
        // knows of the vote.
        m_objRankCastingBanRedDot.SetActive(!ZVCBanManager.IsCastingBanVoted());
    }

    protected override PvpState? GetPvpData() => ZVCScenManager.CurrentUserData()?.m_PvpData;

    protected override ZVM_ERROR_CODE CanPlay(ZVMUserData user) => Check(user);

    protected override void Enter()
    {
        var scenes = ZVCScenManager.GetScenManager();
        scenes?.Get_ZVC_SCEN_GAUNTLET_MATCH_READY()?.SetReservedGameType(ZVM_GAME_TYPE.NGT_PVP_RANK);
        scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_MATCH_READY);
    }

    /// <summary>
    /// The season must be found first, because the week is looked up within it. Both use the same
    /// clock reading as the final check.
    /// </summary>
    static ZVM_ERROR_CODE Check(ZVMUserData user)
    {
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        var season = ZVCUtil.FindPVPSeasonIDForRank(now);
        return ZVCPVPManager.CanPlayPVPRankGame(user, season, ZVCPVPManager.GetWeekIDForRank(now, season), now);
    }

    static void OpenVote()
    {
        // Tested again on the click, because a locked button still calls back and the state may
        // have changed since the last refresh. Either refusal gives the same text.
        if (ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_CASTING_BAN) && CheckCanPlayPVPRankGame())
        {
            ZVCPopupGauntletCastingBan.Instance?.Open();
        }
        else
        {
            Prompts.FailText(ZVCUtilString.GET_STRING_GAUNTLET_SELECT_IMPOSSIBLE);
        }
    }
}
