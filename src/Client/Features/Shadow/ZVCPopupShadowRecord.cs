namespace Veltrane.Client;

/// <summary>The times of a palace that has been cleared.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_SHADOW", "ZVM_UI_SHADOW_PALACE_RECORD_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupShadowRecord : Popup<ZVCPopupShadowRecord>
{
    List<(ZVMShadowBattleTemplet? Battle, ZVMPalaceDungeonData Record)> rows = [];
    Action? dOnClose;

    public Label m_txtTitle = null!;
    public Label m_txtTotalTime = null!;
    public Label m_txtBestTIme = null!;
    public SceneObject m_objNewRecord = null!;
    public LoopingList m_scrollRect = null!;
    public ZVCPopupShadowRecordSlot m_pfbSlot = null!;
    public Animator m_animator = null!;
    public PointerTriggers m_eventTrigger = null!;

    public override string MenuName => "shadow palace record popup";

    /// <param name="bestTimes">In seconds, from before this attempt.</param>
    public void Open(ZVMShadowGameResult? result, List<int> bestTimes, Action? onClose)
    {
        if (result is not { life: not 0 })
        {
            return;
        }

        dOnClose = onClose;
        var record = ZVCScenManager.CurrentUserData()?.m_ShadowPalace.palaceDataList.Find(palace => palace.palaceId == result.palaceId);
        if (record is null || ZVMShadowPalaceManager.GetPalaceTemplet(result.palaceId) is not { } palace)
        {
            return;
        }

        var battles = ZVMShadowPalaceManager.GetBattleTemplets(result.palaceId) ?? [];
        rows =
        [
            .. record
                .dungeonDataList.Select(one => (Battle: battles.Find(battle => battle.DUNGEON_ID == one.dungeonId), Record: one))
                .OrderBy(static row => row.Battle?.BATTLE_ORDER ?? int.MaxValue),
        ];
        m_txtTitle.Text = ZVCStringTable.GetString("SI_DP_SHADOW_PALACE_CLEAR_REPORT", palace.PALACE_NUM_UI, palace.PalaceName);
        m_txtTotalTime.Text = ZVCUtilString.GetTimeSpanString(TimeSpan.FromSeconds(rows.Sum(static row => row.Record.recentTime)));
        m_txtBestTIme.Text = ShadowTexts.Time(bestTimes.Count == rows.Count ? bestTimes.Sum() : 0);
        m_objNewRecord.SetActive(result.newRecord);
        UIOpened();
        m_scrollRect.Show(rows.Count, fromFirst: true);
        m_animator.Play("ZVM_UI_SHADOW_PALACE_RECORD_POPUP_INTRO");
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        dOnClose?.Invoke();
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCPopupShadowRecordSlot>(
            m_scrollRect,
            m_pfbSlot,
            (slot, index) => slot.SetData(rows[index].Battle, rows[index].Record)
        );
        ZVCUtil.SetEventTriggerDelegate(m_eventTrigger, Close);
    }
}
