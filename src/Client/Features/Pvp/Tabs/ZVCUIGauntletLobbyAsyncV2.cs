using static Veltrane.Client.ZVCUIGauntletLobbyAsyncV2.PVP_ASYNC_TYPE;
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

/// <summary>The tab of strategy matches: opponents, house opponents, revenge, rankings.</summary>
public sealed partial class ZVCUIGauntletLobbyAsyncV2 : GauntletTab
{
    /// <summary>Seconds until the player may ask for other opponents again.</summary>
    const float ASYNC_REFRESH_TIMER = 60;

    readonly FrameTimer everySecond = new(isDueAtOnce: true);
    List<RevengePvpTarget> m_listRevengeTarget = [];
    PVP_ASYNC_TYPE m_CurAsyncType;
    CellPool<ZVCUIGauntletAsyncSlot>? opponentRows;
    CellPool<ZVCUIGauntletAsyncSlot>? houseRows;

    /// <summary>The friend code of the opponent whose button is the way on: the one under the pointer, at first the top one.</summary>
    long pointedOpponent;
    string? shownLock;
    bool m_bFirstOpen = true;

    /// <summary>By <see cref="PVP_ASYNC_TYPE"/>.</summary>
    public List<ZVCUIComToggle> m_lstToggle = [];
    public ZVCUIGauntletAsyncSlot m_pfbSlot = null!;

    /// <summary>Opponents, or those to take revenge on.</summary>
    public LoopingList m_lvsrAsyncBattle = null!;
    public Label m_lbNobody = null!;
    public GauntletRanking m_Ranking = null!;
    public Label m_lbRemainRankTime = null!;
    public ZVCUIComStateButton m_csbtnAsyncRefresh = null!;
    public SceneObject m_objAsyncRefreshOff = null!;
    public Label m_txtAsyncRefreshTimer = null!;
    public SceneObject m_objAsyncLock = null!;
    public Label m_txtAsyncLock = null!;
    public ZVCUIGauntletLobbyRightSideAsync m_RightSide = null!;

    /// <summary>The tab to open on; <see cref="MAX"/> for none in particular.</summary>
    [NotInLayout]
    public PVP_ASYNC_TYPE m_reservedAsyncTab = MAX;

    /// <summary>Opponents and rankings alone, as the tab began. Set before <see cref="Init"/>.</summary>
    [NotInLayout]
    public bool m_bFirstForm;

    public enum PVP_ASYNC_TYPE
    {
        PAT_BATTLE,
        PAT_NPC,
        PAT_REVENGE,
        PAT_RANK,
        MAX,
    }

    static ZVC_SCEN_GAUNTLET_LOBBY? Scene => ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY();

    static List<AsyncPvpTarget> Opponents => Scene?.AsyncTargetList ?? [];

    /// <summary>Seconds; 0 once the player may ask.</summary>
    static float UntilRefresh =>
        ZVC_SCEN_GAUNTLET_LOBBY.AsyncRefreshCooltime > 0
            ? Math.Max(0, ZVC_SCEN_GAUNTLET_LOBBY.AsyncRefreshCooltime + ASYNC_REFRESH_TIMER - (float)Time.UnscaledNow)
            : 0;

    public override void Init()
    {
        opponentRows = new(m_lvsrAsyncBattle, m_pfbSlot, Fill, InitSlot);
        houseRows = new(m_lvsrAsyncNPC, m_pfbSlot, FillHouse, InitSlot);
        ZVCUtil.SetScrollHotKey(m_lvsrAsyncBattle);
        ZVCUtil.SetScrollHotKey(m_lvsrAsyncNPC);
        m_Ranking.Init(NGT_PVP_STRATEGY, ZVCPacketSender.Send_ZVMPacket_ASYNC_PVP_RANK_LIST_REQ);
        m_RANK_TYPE = RANK_TYPE.ALL;
        m_Ranking.Changed = kind => m_RANK_TYPE = kind;
        m_RightSide.InitUI();
        m_RightSide.m_dOnBackButton = CloseDefenseDeck;
        ZVCUtil.SetBindFunction(m_csbtnAsyncRefresh, AskForOthers);
        foreach (var (index, toggle) in m_lstToggle.Index())
        {
            ZVCUtil.SetToggleValueChangedDelegate(
                toggle,
                isOn =>
                {
                    if (isOn)
                    {
                        if ((int)m_CurAsyncType != index)
                        {
                            FadeIn();
                        }

                        m_CurAsyncType = (PVP_ASYNC_TYPE)index;
                        Load();
                    }
                }
            );
        }

        m_lstToggle[(int)PAT_NPC].Object.SetActive(Offers(SystemOpenTagType.PVP_ASYNC_NPC_MODE));
        m_lstToggle[(int)PAT_REVENGE].Object.SetActive(Offers(SystemOpenTagType.PVP_ASYNC_REVENGE_MODE));
    }

    public override void SetUI()
    {
        m_CurAsyncType = m_reservedAsyncTab is PAT_NPC or PAT_REVENGE ? m_reservedAsyncTab : m_CurAsyncType;
        m_reservedAsyncTab = MAX;
        m_RightSide.UpdateNowSeasonPVPInfoUI(NGT_ASYNC_PVP);
        if (m_bFirstOpen)
        {
            m_bFirstOpen = false;
            m_Ranking.Forget();
        }

        // Switched off first: a toggle that is on already would not run its handler.
        m_lstToggle[(int)m_CurAsyncType].Select(false, bForce: true);
        m_lstToggle[(int)m_CurAsyncType].Select(true);
        RefreshClock();
    }

    public override void Close() => (m_bFirstOpen, m_iNewOpendNpcTier) = (true, 0);

    public override void OnRecv(ISerializable reply)
    {
        switch (reply)
        {
            case ZVMPacket_ASYNC_PVP_TARGET_LIST_ACK list:
                // The first list of a visit was not the player's wish, and costs no waiting.
                if (Opponents.Count > 0)
                {
                    ZVC_SCEN_GAUNTLET_LOBBY.AsyncRefreshCooltime = (float)Time.UnscaledNow;
                }

                Scene?.SetAsyncTargetList(list.targetList);
                ShowOpponents(PAT_BATTLE, Opponents.Count);
                RefreshClock();
                break;
            case ZVMPacket_REVENGE_PVP_TARGET_LIST_ACK list:
                m_listRevengeTarget = list.targetList.FindAll(static target =>
                    ZVC_SCEN_GAUNTLET_LOBBY.InvalidTarget(ConventToAsyncPvpTarget(target))
                );
                ShowOpponents(PAT_REVENGE, m_listRevengeTarget.Count);
                break;
            case ZVMPacket_NPC_PVP_TARGET_LIST_ACK list:
                ShowCrews(list.targetList);
                break;
            case ZVMPacket_ASYNC_PVP_RANK_LIST_ACK list:
                m_Ranking.Take(list.rankType, list.userProfileDataList);
                break;
            case ZVMPacket_PVP_CHARGE_POINT_REFRESH_ACK:
                m_RightSide.m_Points.UpdateRankPVPPointUI();
                m_lvsrAsyncNPC.Refresh();
                break;
            case ZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_ACK:
                m_iCurNPCBotTier = 0;
                m_lstCurNpcBot = [];
                m_Ranking.Forget();
                // The player's own score has changed, and with it what a victory brings.
                Scene?.AsyncTargetList.Clear();
                m_RightSide.UpdateNowSeasonPVPInfoUI(NGT_ASYNC_PVP);
                Load();
                break;
            case ZVMPacket_STRATEGY_PVP_REFRESH_NOT:
                m_RightSide.UpdateNowSeasonPVPInfoUI(NGT_ASYNC_PVP);
                // What a victory brings depends on the own score.
                m_lvsrAsyncBattle.Refresh();
                break;
            case ZVMPacket_UPDATE_DEFENCE_DECK_ACK:
                Load();
                break;
        }
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            // The arena closes and opens while people look at it.
            if (LockReason() != shownLock)
            {
                Load();
            }

            RefreshClock();
        }
    }

    bool Offers(SystemOpenTagType mode) => !m_bFirstForm && ZVMOpenTagManager.IsSystemOpened(mode);

    /// <summary>In the first form a click anywhere on an opponent leads to the match.</summary>
    void InitSlot(ZVCUIGauntletAsyncSlot slot) =>
        slot.Init(Fight, m_bFirstForm ? Fight : ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_BY_FRIEND_CODE_REQ, PointAt);

    void PointAt(long friendCode)
    {
        pointedOpponent = friendCode;
        foreach (var row in (m_CurAsyncType == PAT_NPC ? houseRows : opponentRows)?.Shown ?? [])
        {
            row.Point(friendCode);
        }
    }

    void Fill(ZVCUIGauntletAsyncSlot slot, int index)
    {
        if (m_CurAsyncType == PAT_REVENGE)
        {
            slot.SetUI(m_listRevengeTarget[index]);
        }
        else
        {
            slot.SetUI(Opponents[index]);
        }

        slot.Point(pointedOpponent);
    }

    void Load()
    {
        var reason = shownLock = LockReason();
        m_objAsyncLock.SetActive(reason is not null);
        m_txtAsyncLock.Text = reason ?? "";
        m_lbNobody.Object.Hide();
        m_RightSide.m_Points.ShowSparring(m_CurAsyncType == PAT_NPC);
        m_lvsrAsyncBattle.Object.SetActive(reason is null && m_CurAsyncType is PAT_BATTLE or PAT_REVENGE);
        m_objAsyncNPC.SetActive(reason is null && m_CurAsyncType == PAT_NPC);
        m_Ranking.Object.SetActive(m_CurAsyncType == PAT_RANK);
        m_csbtnAsyncRefresh.Object.SetActive(m_CurAsyncType == PAT_BATTLE && reason is null);
        m_lbRemainRankTime.Object.SetActive(m_CurAsyncType != PAT_REVENGE);
        if (reason is not null)
        {
            return;
        }

        Scene?.ForgetLastSeasonsTargets();
        switch (m_CurAsyncType)
        {
            case PAT_BATTLE when Opponents.Count == 0:
                m_lvsrAsyncBattle.Show(0, fromFirst: true);
                ZVCPacketSender.Send_ZVMPacket_ASYNC_PVP_TARGET_LIST_REQ();
                break;
            case PAT_BATTLE:
                ShowOpponents(PAT_BATTLE, Opponents.Count);
                break;
            case PAT_REVENGE:
                m_lvsrAsyncBattle.Show(0, fromFirst: true);
                ZVCPacketSender.Send_ZVMPacket_REVENGE_PVP_TARGET_LIST_REQ();
                break;
            case PAT_NPC:
                OpenHouse();
                break;
            case PAT_RANK:
                m_Ranking.Open(m_RANK_TYPE);
                break;
        }
    }

    void ShowOpponents(PVP_ASYNC_TYPE type, int count)
    {
        if (m_CurAsyncType == type)
        {
            pointedOpponent =
                (
                    type == PAT_REVENGE
                        ? m_listRevengeTarget.Find(static target => target.revengeAble)?.userFriendCode
                        : Opponents.FirstOrDefault()?.userFriendCode
                ) ?? 0;
            m_lvsrAsyncBattle.Show(count, fromFirst: true);
            m_lbNobody.Text = ZVCStringTable.GetString(type == PAT_REVENGE ? "SI_PF_GAUNTLET_NO_ATTACKERS" : "SI_PF_GAUNTLET_NOBODY");
            m_lbNobody.Object.SetActive(count == 0);
        }
    }

    void AskForOthers()
    {
        if (UntilRefresh <= 0 && HasDefence() && CanPlay() == NEC_OK)
        {
            ZVCPacketSender.Send_ZVMPacket_ASYNC_PVP_TARGET_LIST_REQ();
        }
    }

    void CloseDefenseDeck()
    {
        ZVCUIDeckViewer.Instance?.Close();
        Load();
    }

    void RefreshClock()
    {
        m_objAsyncRefreshOff.SetActive(UntilRefresh > 0);
        m_txtAsyncRefreshTimer.Text = UntilRefresh > 0 ? $"00:{MathF.Ceiling(UntilRefresh):00}" : "";
        if (StrategyScore.Season is { } season)
        {
            m_lbRemainRankTime.Text = GauntletClock.TimeLeft(season);
        }
    }
}
