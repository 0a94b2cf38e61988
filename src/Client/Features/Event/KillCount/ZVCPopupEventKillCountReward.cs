namespace Veltrane.Client;

/// <summary>All steps that the players of the server climb together.</summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT_PF_COUNT", "ZVM_UI_POPUP_EVENT_PF_COUNT_REWARD_INFO", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupEventKillCountReward : Popup<ZVCPopupEventKillCountReward>
{
    /// <summary>Holds one row; the others are made like it.</summary>
    public SceneObject m_slotContents = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public PointerTriggers? m_eventBG;

    List<ZVCUIComKillCountRewardSlot> rows = [];
    int m_iEventId;

    public override string MenuName => "Killcount Reward";

    public void Open(int eventID)
    {
        m_iEventId = eventID;
        Object.Show();
        SetData();
        UIOpened();
    }

    public void SetData()
    {
        if (ZVMKillCountTemplet.Find(m_iEventId) is not { } templet)
        {
            return;
        }

        while (rows.Count < templet.GetMaxServerStep())
        {
            rows.Add(rows[0].Copy(m_slotContents));
            rows[^1].Init();
        }

        var (own, count) = (KillCountActions.Own(m_iEventId), KillCountActions.Shared(m_iEventId));
        foreach (var (index, row) in rows.Index())
        {
            var isThere = templet.TryGetServerStep(index + 1, out var step);
            row.Object.SetActive(isThere);
            if (isThere)
            {
                row.SetData(m_iEventId, step!, own, count);
            }
        }
    }

    protected override void InitUI()
    {
        Bind(m_csbtnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_eventBG, Close);
        rows =
        [
            .. m_slotContents
                .Children.Select(static row => row.GetComponent<ZVCUIComKillCountRewardSlot>())
                .OfType<ZVCUIComKillCountRewardSlot>(),
        ];
        rows.ForEach(static row => row.Init());
    }
}
