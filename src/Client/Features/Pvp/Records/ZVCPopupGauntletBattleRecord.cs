using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

/// <summary>The last matches of a mode, with both squads as they were, and the replay of those that this machine has recorded.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_POPUP_BATTLE_RECORD", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupGauntletBattleRecord : SingleScreen<ZVCPopupGauntletBattleRecord>
{
    static readonly int[] resources = [ZVMMain.IMI_PVP_POINT, ZVMMain.IMI_QUARTZ];

    PvpHistoryList m_arrangedPvpHistoryList = new();
    int m_SelectedIndex;

    public SceneObject m_objNoHistory = null!;
    public SceneObject m_objContents = null!;
    public Animator m_amtContents = null!;
    public LoopingList m_LoopScrollRect = null!;
    public ZVCPopupGauntletBRSlot m_pfbBRSlot = null!;
    public Label m_lbMode = null!;
    public Label m_lbDate = null!;
    public GauntletRecordSide m_My = null!;
    public GauntletRecordSide m_Enemy = null!;
    public ZVCUIComStateButton m_playReplayDataButton = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET_BATTLE_RECORD;

    public override IReadOnlyList<int> UpsideMenuShowResourceList => resources;

    PvpSingleHistory? Selected => m_arrangedPvpHistoryList.GetData(m_SelectedIndex);

    public static string ModeOf(ZVM_GAME_TYPE gameType) =>
        gameType switch
        {
            NGT_PVP_RANK => ZVCUtilString.GET_STRING_GAUNTLET_RANK_GAME,
            NGT_PVP_PRIVATE => ZVCUtilString.GET_STRING_PRIVATE_PVP,
            NGT_PVP_LEAGUE => ZVCUtilString.GET_STRING_GAUNTLET_LEAGUE_GAME,
            _ => ZVMPVPManager.IsAsync(gameType) ? ZVCUtilString.GET_STRING_GAUNTLET_ASYNC_GAME : "",
        };

    /// <summary>Shows the player's matches, the newest first.</summary>
    public void Open(ZVM_GAME_TYPE gameType)
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        m_arrangedPvpHistoryList = gameType switch
        {
            NGT_PVP_PRIVATE => user.m_PrivatePvpHistory,
            NGT_PVP_LEAGUE => user.m_LeaguePvpHistory,
            _ => ZVMPVPManager.IsAsync(gameType) ? user.m_AsyncPvpHistory : user.m_SyncPvpHistory,
        };
        m_arrangedPvpHistoryList.Sort();
        if (ZVCReplayMgr.IsReplayOpened())
        {
            // The last match may have been recorded since the lobby was made.
            ZVCReplayMgr.GetZVCReplaMgr()?.ReadReplayData();
        }

        UIOpened();
        var count = m_arrangedPvpHistoryList.GetCount();
        m_objNoHistory.SetActive(count == 0);
        m_objContents.SetActive(count > 0);
        m_SelectedIndex = 0;
        m_LoopScrollRect.Show(count, fromFirst: true);
        ShowSelected();
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCPopupGauntletBRSlot>(m_LoopScrollRect, m_pfbBRSlot, Fill, slot => slot.Init(OnClickSlot));
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect);
        m_My.Init();
        m_Enemy.Init();
        ZVCUtil.SetBindFunction(m_playReplayDataButton, OnPlayReplayData);
    }

    /// <summary>Matches against the house, and revenges, are played again from the tab of replays only.</summary>
    static bool CanReplay(PvpSingleHistory record) =>
        record.GameType is not (NGT_PVP_STRATEGY_NPC or NGT_PVP_STRATEGY_REVENGE)
        && ZVCReplayMgr.IsReplayOpened()
        && ZVCReplayMgr.GetZVCReplaMgr()?.IsInReplayDataFileList(record.gameUid) == true;

    void Fill(ZVCPopupGauntletBRSlot slot, int index)
    {
        slot.SetUI(m_arrangedPvpHistoryList.GetData(index), index);
        slot.SetSelected(index == m_SelectedIndex);
    }

    void OnClickSlot(int index)
    {
        m_SelectedIndex = index;
        m_LoopScrollRect.Refresh(force: true);
        ShowSelected();
    }

    void ShowSelected()
    {
        if (Selected is not { } record || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        m_amtContents.Play("ZVM_UI_GAUNTLET_VSRECORD_INTRO");
        m_lbMode.Text = ModeOf(record.GameType);
        m_lbDate.Text = ZVCPopupGauntletBRSlot.DateOf(record);
        var season = ZVMPVPManager.FindSeason(record.GameType, new DateTime(record.RegdateTick, DateTimeKind.Utc));
        var showsBans = record.GameType == NGT_PVP_LEAGUE || record.myBanUnitIds is [not 0, ..] || record.targetBanUnitIds is [not 0, ..];
        // The player may have another name by now.
        m_My.m_Side.m_Who.Set(
            user.m_UserNickName,
            record.MyUserLevel,
            user.m_FriendCode,
            Guild(record.SourceGuildUid, record.SourceGuildName, record.SourceGuildBadgeId),
            isOpponent: false
        );
        m_My.SetRecord(record.MyDeckData, record.Result, showsBans ? record.myBanUnitIds : null);
        m_Enemy.m_Side.m_Who.Set(
            record.TargetNickName,
            record.TargetUserLevel,
            record.TargetFriendCode,
            Guild(record.TargetGuildUid, record.TargetGuildName, record.TargetGuildBadgeId)
        );
        m_Enemy.SetRecord(record.TargetDeckData, Mirror(record.Result), showsBans ? record.targetBanUnitIds : null);
        var hasScores = record.GameType != NGT_PVP_PRIVATE;
        m_My.SetStanding(season?.GetTier(record.MyTier), hasScores ? record.MyScore : null);
        m_Enemy.SetStanding(season?.GetTier(record.TargetTier), hasScores ? record.TargetScore : null);
        m_playReplayDataButton.Object.SetActive(CanReplay(record));
    }

    static PVP_RESULT Mirror(PVP_RESULT result) =>
        result switch
        {
            PVP_RESULT.WIN => PVP_RESULT.LOSE,
            PVP_RESULT.LOSE => PVP_RESULT.WIN,
            _ => result,
        };

    static ZVMGuildSimpleData Guild(long uid, string? name, long badge) =>
        new()
        {
            guildUid = uid,
            guildName = name ?? "",
            badgeId = badge,
        };

    void OnPlayReplayData()
    {
        if (Selected is { } record)
        {
            ZVCReplayMgr.GetZVCReplaMgr()?.StartPlaying(record.gameUid);
        }
    }
}
