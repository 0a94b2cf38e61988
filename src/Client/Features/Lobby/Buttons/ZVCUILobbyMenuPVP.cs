/*
 * Shows the arena's season, the tickets and points left and whether the league is open.
 * ContentsUpdate runs on the owner's refresh and again from OnFrame when the timer is due, since
 * the season's time and the points change while the lobby stands open. Each run also has the
 * gauntlet lobby process the point charge. This button has no news of its own to report.
 */
namespace Veltrane.Client;

/// <summary>The way to the arena, with what is left of tickets and points.</summary>
public sealed class ZVCUILobbyMenuPVP : ZVCUILobbyMenuButtonBase
{
    readonly FrameTimer everySecond = new(isDueAtOnce: true);

    public ZVCUIComStateButton? m_csbtnMenu;
    public Label? m_lbSeasonDesc;
    public Label? m_lbPVPAsyncTicketCount;
    public Label? m_lbRemainPVPPoint;
    public SceneObject? m_objPVPPointIcon;
    public SceneObject? m_objLeagueOpenTag;

    public void Init(ContentsType contentsType)
    {
        // Without a menu button the whole setup is left out, including the content type and the
        // blank texts.
        if (m_csbtnMenu is null)
        {
            return;
        }

        m_ContentsType = contentsType;
        ZVCUtil.SetBindFunction(m_csbtnMenu, OnButton);
        // Blank until the first refresh brings real values, so that a locked button shows no
        // numbers from the layout.
        ZVCUtil.SetLabelText(m_lbSeasonDesc, "");
        ZVCUtil.SetLabelText(m_lbPVPAsyncTicketCount, "");
        ZVCUtil.SetLabelText(m_lbRemainPVPPoint, "");
        ZVCUtil.SetGameobjectActive(m_objPVPPointIcon, false);
        ZVCUtil.SetGameobjectActive(m_objLeagueOpenTag, false);
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue() && !m_bLocked)
        {
            // The user data is fetched on each run rather than kept, so the counts follow the
            // current user.
            ContentsUpdate(ZVCScenManager.CurrentUserData());
        }
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        // Stands before the inventory check because the season does not depend on user data.
        ShowSeason();
        if (userData?.m_InventoryData is { } inventory)
        {
            ShowCount(
                m_lbPVPAsyncTicketCount,
                inventory.GetCountMiscItem(ZVMMain.IMI_ASYNC_PVP_TICKET),
                ZVMPvpCommonConst.Instance.AsyncTicketMaxCount
            );
            ShowCount(
                m_lbRemainPVPPoint,
                inventory.GetCountMiscItem(ZVMMain.IMI_PVP_CHARGE_POINT),
                ZVMPvpCommonConst.Instance.CHARGE_POINT_MAX_COUNT
            );
            ZVCUtil.SetGameobjectActive(m_objPVPPointIcon, true);
        }

        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.ProcessPVPPointCharge(ZVMMain.IMI_PVP_CHARGE_POINT);
        // This runs again and again, and SetNotify calls the owner each time; the check keeps it
        // to the one call that changes something.
        if (m_bHasNotify)
        {
            SetNotify(false);
        }
    }

    void ShowSeason()
    {
        // With no season for the present time the label keeps its last text.
        if (ZVCPVPManager.GetPvpRankSeasonTemplet(ZVCUtil.FindPVPSeasonIDForRank(ZVCSynchronizedTime.GetServerUTCTime())) is { } season)
        {
            // Past its end date a season that is still found reads as closing; before that, the
            // label tells the time up to the end.
            var text = ZVCSynchronizedTime.IsFinished(season.EndDate)
                ? ZVCStringTable.GetString("SI_DP_TIME_CLOSING")
                : ZVCStringTable.GetString("SI_DP_SEASON_TIME_UP_TO_END_ONE_PARAM", ZVCUtilString.GetTimeString(season.EndDate));
            ZVCUtil.SetLabelText(m_lbSeasonDesc, text);
        }

        // All three must hold: the player has unlocked the league, its tag is open, and the
        // present service time lies in its valid time.
        var isLeagueOpen =
            ZVCPVPManager.IsPvpLeagueUnlocked()
            && ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_LEAGUE_MODE)
            && ZVMPvpCommonConst.Instance.LeaguePvp.IsValidTime(ServiceTime.Recent);
        ZVCUtil.SetGameobjectActive(m_objLeagueOpenTag, isLeagueOpen);
    }

    void OnButton()
    {
        if (!RefuseWhileLocked())
        {
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_GAUNTLET_INTRO);
        }
    }

    /// <summary>
    /// Both numbers get group separators of the current culture, as in "12/1,500". The count is not
    /// capped, so it may exceed the maximum.
    /// </summary>
    static void ShowCount(Label? label, long count, int maximum) => ZVCUtil.SetLabelText(label, $"{count:N0}/{maximum:N0}");
}
