using static Veltrane.Client.ZVC_GAUNTLET_LOBBY_TAB;
using static Veltrane.Client.ZVCUIGauntletLobbyAsyncV2;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

/// <summary>The arena's lobby. It keeps what its screens share from visit to visit.</summary>
public sealed partial class ZVC_SCEN_GAUNTLET_LOBBY() : GauntletScene(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY)
{
    const int SquadUnits = 8;

    /// <summary>In seconds of the engine: when the list of opponents was last asked for again.</summary>
    public static float AsyncRefreshCooltime { get; set; }

    /// <summary>The tab that the lobby opens on.</summary>
    public ZVC_GAUNTLET_LOBBY_TAB m_ZVC_GAUNTLET_LOBBY_TAB { get; set; } = NGLT_RANK;

    public RANK_TYPE m_Latest_RANK_TYPE { get; private set; } = RANK_TYPE.MY_LEAGUE;

    public PVP_ASYNC_TYPE m_lastest_AsyncTab { get; private set; } = PVP_ASYNC_TYPE.MAX;

    /// <summary>Shown once, when the lobby next starts.</summary>
    public ZVM_ERROR_CODE m_Reserved_ZVM_ERROR_CODE { get; private set; }

    /// <summary>Of the house opponents, opened by the last battle against one; 0 for none.</summary>
    public int m_iNpcNewOpenTierSlot { get; private set; }

    /// <summary>Opponents of the strategy matches, kept while the same player is signed in.</summary>
    public List<AsyncPvpTarget> AsyncTargetList { get; } = [];

    long asyncUserUID;
    int asyncSeason;
    bool m_bWaitForEmoticon;

    public ZVCUIGauntletLobby? GauntletLobby => ZVCUIGauntletLobby.LoadedInstance;

    public ZVCUIGauntletLobbyCustom? GauntletLobbyCustom => GauntletLobby?.m_ZVCUIGauntletLobbyCustom;

    protected override float? FilmAlpha => 0.6f;

    public void SetReservedLobbyTab(ZVC_GAUNTLET_LOBBY_TAB tab) => m_ZVC_GAUNTLET_LOBBY_TAB = tab;

    public void SetReservedAsyncTab(PVP_ASYNC_TYPE tab) => m_lastest_AsyncTab = tab;

    public void SetLatestRANK_TYPE(RANK_TYPE type) => m_Latest_RANK_TYPE = type;

    public void SetReserved_ZVM_ERROR_CODE(ZVM_ERROR_CODE code) => m_Reserved_ZVM_ERROR_CODE = code;

    public void SetReserveOpenNpcBotTier(int tier) => m_iNpcNewOpenTierSlot = tier;

    /// <summary>The emoticons open as soon as their data is there.</summary>
    public bool IsWaitForEmoticon() => m_bWaitForEmoticon;

    public void SetWaitForEmoticon(bool isWaiting) => m_bWaitForEmoticon = isWaiting;

    public RANK_TYPE GetCurrRankType() => GauntletLobby?.GetCurrRankType() ?? RANK_TYPE.COUNT;

    public ZVC_GAUNTLET_LOBBY_TAB GetCurrentLobbyTab() => GauntletLobby?.GetCurrentLobbyTab() ?? NGLT_RANK;

    /// <summary>After a battle, the lobby opens where it came from.</summary>
    public void ReserveFor(ZVM_GAME_TYPE battle)
    {
        m_ZVC_GAUNTLET_LOBBY_TAB = battle switch
        {
            NGT_PVP_PRIVATE => NGLT_PRIVATE,
            NGT_PVP_LEAGUE => NGLT_LEAGUE,
            _ => ZVMPVPManager.IsAsync(battle) ? NGLT_ASYNC : NGLT_RANK,
        };
        m_lastest_AsyncTab = battle switch
        {
            NGT_PVP_STRATEGY_REVENGE => PVP_ASYNC_TYPE.PAT_REVENGE,
            NGT_PVP_STRATEGY_NPC => PVP_ASYNC_TYPE.PAT_NPC,
            _ => PVP_ASYNC_TYPE.MAX,
        };
    }

    /// <summary>Targets that cannot be fought are left out.</summary>
    public void SetAsyncTargetList(List<AsyncPvpTarget> targets)
    {
        asyncSeason = StrategySeason;
        AsyncTargetList.Clear();
        AsyncTargetList.AddRange(targets.Where(InvalidTarget));
    }

    /// <summary>The scores of an earlier season, and what a victory was worth there, hold no longer.</summary>
    public void ForgetLastSeasonsTargets()
    {
        if (asyncSeason != StrategySeason)
        {
            AsyncTargetList.Clear();
        }
    }

    static int StrategySeason => ZVCPVPManager.FindPvPSeasonID(NGT_ASYNC_PVP, ZVCSynchronizedTime.GetServerUTCTime());

    /// <summary>True for a target that can be fought.</summary>
    public static bool InvalidTarget(AsyncPvpTarget? target) => target?.asyncDeck is { ship.unitId: > 0, units.Count: SquadUnits };

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        ZVCCollectionManager.Init();
        if (!ZVCUIGauntletLobby.HasInstance)
        {
            ZVCUIGauntletLobby.OpenNewInstanceAsync();
        }
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCCamera.EnableBloom(false);
        if (ZVCUIGauntletLobby.Instance is { } lobby)
        {
            lobby.m_ZVCUIGauntletLobbyAsyncV2.m_iNewOpendNpcTier = m_iNpcNewOpenTierSlot;
            lobby.Open(m_ZVC_GAUNTLET_LOBBY_TAB, m_Latest_RANK_TYPE, m_lastest_AsyncTab);
            ShowUnlocked();
        }

        if (m_Reserved_ZVM_ERROR_CODE != ZVM_ERROR_CODE.NEC_OK)
        {
            Prompts.FailText(ZVCStringTable.GetString(m_Reserved_ZVM_ERROR_CODE));
            m_Reserved_ZVM_ERROR_CODE = ZVM_ERROR_CODE.NEC_OK;
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGauntletLobby.CheckInstanceAndClose();
        GauntletFilm.CleanUp();
        ForgetRecords();
        CheckZVCPopupGauntletOutgameRewardAndClose();
        (m_iNpcNewOpenTierSlot, m_lastest_AsyncTab) = (0, PVP_ASYNC_TYPE.MAX);
    }

    public void ClearCacheData()
    {
        ZVCUIManager.CloseInstance(GauntletLobby);
        ForgetRecords();
    }

    /// <summary>Only another player gets other opponents.</summary>
    public void OnLoginSuccess()
    {
        ZVCUIGauntletLobbyRank.SetAlertDemotion(false);
        ZVCUIGauntletLobbyLeague.SetAlertDemotion(false);
        if (ZVCScenManager.CurrentUserData()?.m_UserUID is { } uid && uid != asyncUserUID)
        {
            AsyncRefreshCooltime = 0;
            AsyncTargetList.Clear();
            asyncUserUID = uid;
        }
    }

    /// <remarks>The opponents stay for a player who comes back: signing out must not be a way to others.</remarks>
    public override void DoAfterLogout() =>
        (m_Reserved_ZVM_ERROR_CODE, m_Latest_RANK_TYPE, m_bWaitForEmoticon) = (ZVM_ERROR_CODE.NEC_OK, RANK_TYPE.MY_LEAGUE, false);
}
