/*
 * Supplies the league's part of the gauntlet lobby side: the player's league record for the
 * figures, the verdict on starting a match, and the way into the match scene. CanPlay takes its
 * answer from ZVCPVPManager, and Explain turns a refusal from there into a popup or a text,
 * leaving other reasons to the base class.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

/// <summary>The own season in the league. There is no squad to choose: the search begins at once.</summary>
public sealed class ZVCUIGauntletLobbyRightSideLeague : GauntletLadderSide
{
    /// <summary>Around both labels: hidden before the season's first match.</summary>
    public SceneObject m_objLosses = null!;
    public Label m_lbLoseCount = null!;
    public Label m_lbWinRate = null!;

    protected override PvpState? GetPvpData() => ZVCScenManager.CurrentUserData()?.m_LeagueData;

    public override void UpdateNowSeasonPVPInfoUI(ZVM_GAME_TYPE gameType)
    {
        base.UpdateNowSeasonPVPInfoUI(gameType);
        if (GetPvpData() is not { } state)
        {
            return;
        }

        // Without a season templet the comparison is with null and gives false, so the labels stay
        // hidden, though their texts are still written.
        var (isCurrent, played) = (state.SeasonID == GetSeasonTemplet()?.Key, state.WinCount + state.LoseCount);
        m_objLosses.SetActive(isCurrent);
        m_lbLoseCount.Text = $"{state.LoseCount}";
        // Whole-number division drops the fraction: 7 wins and 2 losses give 700 / 9 = 77%. The
        // test for 0 avoids a division by zero before the first match.
        m_lbWinRate.Text = $"{(played == 0 ? 0 : state.WinCount * 100 / played)}%";
    }

    protected override ZVM_ERROR_CODE CanPlay(ZVMUserData user)
    {
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        // One clock reading serves both the season lookup and the check, so the two cannot fall on
        // different sides of a season's end.
        return ZVCPVPManager.CanPlayPVPLeagueGame(user, ZVCPVPManager.FindPvPSeasonID(ZVM_GAME_TYPE.NGT_PVP_LEAGUE, now), now);
    }

    protected override void Enter()
    {
        var scenes = ZVCScenManager.GetScenManager();
        scenes?.Get_ZVC_SCEN_GAUNTLET_MATCH()?.SetReservedGameType(ZVM_GAME_TYPE.NGT_PVP_LEAGUE);
        scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_MATCH);
    }

    protected override void Explain(ZVM_ERROR_CODE reason)
    {
        switch (reason)
        {
            case NEC_FAIL_DRAFT_PVP_NOT_ENOUGH_UNIT_COUNT or NEC_FAIL_DRAFT_PVP_NOT_ENOUGH_SHIP_COUNT:
                ZVCPopupGauntletLeagueEnterCondition.Instance?.Open();
                break;
            case NEC_FAIL_DRAFT_PVP_INVALID_TIME:
                Prompts.TellText(
                    ZVCStringTable.GetString(
                        "SI_DP_GAUNTLET_LEAGUE_START_REQ_TIME_POPUP_DESC",
                        ZVCPVPManager.GetLeagueOpenDaysString(),
                        ZVCPVPManager.GetLeagueOpenTimeString()
                    )
                );
                break;
            default:
                base.Explain(reason);
                break;
        }
    }
}
