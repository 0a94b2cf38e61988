using static Veltrane.Client.ZVCUIGauntletMatch.ZVC_GAUNTLET_MATCH_STATE;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// Who stands on the left, and who comes to the right.
public sealed partial class ZVCUIGauntletMatch
{
    const string OpponentArrives = "ZVM_UI_GAUNTLET_VERSUS_2P_UNIT_INTRO";

    /// <summary>The league's ladder counts too.</summary>
    bool IsRanked => m_ZVM_GAME_TYPE is NGT_PVP_LEAGUE or NGT_PVP_RANK;

    /// <summary>Shows the opponent of a strategy match, who is known beforehand.</summary>
    public void SetTarget(AsyncPvpTarget target) =>
        SetTarget(target.asyncDeck, target.userNickName, target.userLevel, target.guildData, target.score, target.tier);

    public void SetTarget(NpcPvpTarget target) =>
        SetTarget(target.asyncDeck, target.userNickName, target.userLevel, null, target.score, target.tier);

    public void OnRecv(ZVMPacket_PVP_GAME_MATCH_CANCEL_ACK reply)
    {
        m_ZVC_GAUNTLET_MATCH_STATE = NGMS_NONE;
        if (m_ZVM_GAME_TYPE == NGT_PVP_RANK || IsAsync)
        {
            GoTo(IsAsync ? ZVM_SCEN_ID.NSI_GAUNTLET_ASYNC_READY : ZVM_SCEN_ID.NSI_GAUNTLET_MATCH_READY);
        }
    }

    public void OnRecv(ZVMPacket_LEAGUE_PVP_MATCH_CANCEL_ACK reply)
    {
        m_ZVC_GAUNTLET_MATCH_STATE = NGMS_NONE;
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetReservedLobbyTab(ZVC_GAUNTLET_LOBBY_TAB.NGLT_LEAGUE);
        GoTo(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY);
    }

    public void OnRecv(ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT notice)
    {
        m_ZVC_GAUNTLET_MATCH_STATE = NGMS_SEARCH_COMPLETE;
        if (!IsAsync && notice.gameData is { } game)
        {
            UpdateGroups();
            ShowOpponent(game);
        }

        BeginCountdown();
    }

    /// <summary>The draft takes over.</summary>
    public void OnRecv(ZVMPacket_LEAGUE_PVP_ACCEPT_NOT notice)
    {
        m_ZVC_GAUNTLET_MATCH_STATE = NGMS_SEARCH_COMPLETE;
        (m_bVSShowTime, m_fVSShowElapsedTime) = (false, 0);
    }

    public void OnRecv(ZVMPacket_PRIVATE_PVP_ACCEPT_NOT notice)
    {
        m_ZVC_GAUNTLET_MATCH_STATE = NGMS_SEARCH_COMPLETE;
        UpdateGroups();
        (m_bVSShowTime, m_fVSShowElapsedTime) = (false, 0);
    }

    internal static ZVMGuildSimpleData? OwnGuild =>
        ZVCGuildManager.HasGuild() && ZVCGuildManager.MyGuildData is { } guild
            ? new()
            {
                guildUid = guild.guildUid,
                guildName = guild.name,
                badgeId = guild.badgeId,
            }
            : null;

    static void GoTo(ZVM_SCEN_ID scene) => ZVCScenManager.GetScenManager()?.ScenChangeFade(scene);

    PvpSeason? RunningSeason() => ZVMPVPManager.FindSeason(m_ZVM_GAME_TYPE, ZVCSynchronizedTime.GetServerUTCTime());

    void ShowOwnSide()
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        m_Side1P.SetLeader(user.m_ArmyData.GetDeckLeaderUnitData(ZVM_DECK_TYPE.NDT_PVP, m_sSelectDeckIndex));
        m_Side1P.SetName(user.m_UserNickName, user.m_UserLevel, OwnGuild);
        if (ZVCPVPManager.GetState(user, m_ZVM_GAME_TYPE) is not { } state || RunningSeason() is not { } season)
        {
            m_Side1P.SetStanding(null, null, 0);
            return;
        }

        var isCurrent = state.SeasonID == season.Key;
        var score = isCurrent ? state.Score : ZVCPVPManager.GetResetScore(state.SeasonID, state.Score, m_ZVM_GAME_TYPE);
        var isShown = m_ZVM_GAME_TYPE is not (NGT_PVP_STRATEGY_REVENGE or NGT_PVP_STRATEGY_NPC);
        m_Side1P.SetStanding(
            isShown ? score : null,
            isCurrent ? season.GetTier(state.LeagueTierID) : season.GetTierByScore(score),
            isShown ? state.WinStreak : 0
        );
    }

    void SetTarget(ZVMAsyncDeckData squad, string? name, int level, ZVMGuildSimpleData? guild, int score, int tier)
    {
        if (!IsAsync || m_ZVC_GAUNTLET_MATCH_STATE != NGMS_SEARCH_COMPLETE)
        {
            return;
        }

        // Hidden units have no id.
        m_Side2P.SetLeader(squad.units.Find(static unit => unit.unitId > 0).ToUnit());
        m_Side2P.SetName(name, level, guild);
        m_Side2P.SetStanding(score, RunningSeason()?.GetTier(tier), 0);
        m_amtor2P.Play(OpponentArrives);
        BeginCountdown();
    }

    void ShowOpponent(ZVMGameData game)
    {
        var user = ZVCScenManager.CurrentUserData();
        var isOurs = user is null || game.GetTeamType(user.m_UserUID) == ZVM_TEAM_TYPE.NTT_A1;
        var (team, season) = (isOurs ? game.m_ZVMGameTeamDataB : game.m_ZVMGameTeamDataA, RunningSeason());
        var tier = season?.GetTier(team.m_Tier);
        m_Side2P.SetLeader(team.GetLeaderUnitData());
        m_Side2P.SetName(team.m_UserNickname, team.m_UserLevel, team.guildSimpleData);
        m_Side2P.SetStanding(IsRanked ? team.m_Score : null, tier, team.m_WinStreak);
        if (IsRanked)
        {
            m_Side1P.m_objDemotionAlert.SetActive(
                ZVCUtil.IsPVPDemotionAlert(m_ZVM_GAME_TYPE, ZVCPVPManager.GetState(user, m_ZVM_GAME_TYPE))
            );
            m_Side2P.m_objDemotionAlert.SetActive(PvpScores.IsDemotionAlert(season?.GetTierByScore(team.m_Score), tier, team.m_Score));
        }

        m_amtor2P.Play(OpponentArrives);
    }
}
