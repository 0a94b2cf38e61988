namespace Veltrane.Client;

/// <summary>The tab of replays: the matches of all modes that this machine has recorded, newest first.</summary>
public sealed class ZVCUIGauntletLobbyReplay : GauntletTab
{
    List<PvpSingleHistory> recorded = [];

    public LoopingList m_lvsrDefault = null!;
    public ZVCUIGauntletReplaySlot m_pfbSlot = null!;
    public SceneObject m_objNone = null!;

    public override void Init()
    {
        _ = new CellPool<ZVCUIGauntletReplaySlot>(
            m_lvsrDefault,
            m_pfbSlot,
            (slot, index) => slot.SetUI(recorded[index]),
            static slot => slot.Init()
        );
        ZVCUtil.SetScrollHotKey(m_lvsrDefault);
    }

    public override void SetUI()
    {
        recorded = ZVCReplayMgr.IsReplayOpened() ? Find() : [];
        m_lvsrDefault.Show(recorded.Count, fromFirst: true);
        m_objNone.SetActive(recorded.Count == 0);
    }

    static List<PvpSingleHistory> Find()
    {
        if (ZVCScenManager.CurrentUserData() is not { } user || ZVCReplayMgr.GetZVCReplaMgr() is not { } replays)
        {
            return [];
        }

        replays.ReadReplayData();
        return
        [
            .. new[] { user.m_SyncPvpHistory, user.m_AsyncPvpHistory, user.m_LeaguePvpHistory, user.m_PrivatePvpHistory }
                .SelectMany(static history => history.list)
                .Where(record => replays.IsInReplayDataFileList(record.gameUid))
                .Order(),
        ];
    }
}
