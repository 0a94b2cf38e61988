namespace Veltrane.Client;

/// <summary>The lines of one unit, to listen to.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_VOICE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupVoice : Popup<ZVCUIPopupVoice>
{
    const int NoLine = -1;

    CellPool<ZVCUIPopupVoiceSlot>? m_slotPool;
    List<VoiceData> m_listData = [];
    string m_unitStrID = "";
    int m_skinID;
    int m_currentIndex = NoLine;

    public LoopingList m_loopScrollRect = null!;
    public ZVCUIPopupVoiceSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComStateButton m_btnBG = null!;
    public Label m_lbVoiceActorName = null!;

    public override string MenuName => "VOICE";

    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.ON_PLAY_GAME;

    /// <summary>A skin's recording takes the place of the unit's for the same occasion.</summary>
    public static List<VoiceData> ListLines(string unitStrID, int skinID, bool bLifetime)
    {
        var lines = (
            from row in ZVMTempletContainer<ZVCCollectionVoiceTemplet>.Values
            where bLifetime || !row.m_bVoiceCondLifetime
            from bundle in PlacesOf(row)
            orderby row.IDX, bundle
            select new VoiceData(row.IDX, row.m_VoiceType, bundle)
        ).ToList();
        var ofSkin = lines.Where(static line => line.voiceBundle == VOICE_BUNDLE.SKIN).Select(static line => line.voiceType).ToHashSet();
        ofSkin.Remove(VOICE_TYPE.VT_NONE);
        return lines.FindAll(line => line.voiceBundle == VOICE_BUNDLE.SKIN || !ofSkin.Contains(line.voiceType));

        IEnumerable<VOICE_BUNDLE> PlacesOf(ZVCCollectionVoiceTemplet row)
        {
            return Has(VOICE_BUNDLE.SKIN) ? [VOICE_BUNDLE.SKIN] : new[] { VOICE_BUNDLE.UNIT, VOICE_BUNDLE.COMMON }.Where(Has);

            bool Has(VOICE_BUNDLE place) => ZVCUIVoiceManager.CheckAsset(unitStrID, skinID, row.m_VoicePostID, place);
        }
    }

    public void Open(ZVMUnitData? unitData)
    {
        if (unitData is not null)
        {
            Open(unitData.m_UnitID, unitData.m_SkinID, unitData.isPermanentContract);
        }
    }

    public void Open(ZVMUnitTempletBase? unitTempletBase, bool bLifetime = false)
    {
        if (unitTempletBase is not null)
        {
            Open(unitTempletBase.m_UnitID, 0, bLifetime);
        }
    }

    public void Open(ZVMSkinTemplet? skinTemplet, bool bLifetime = false)
    {
        if (skinTemplet is not null)
        {
            Open(skinTemplet.m_SkinEquipUnitID, skinTemplet.m_SkinID, bLifetime);
        }
    }

    public void Open(int unitID, int skinID, bool bLifetime)
    {
        (m_unitStrID, m_skinID) = (ZVMUnitManager.GetUnitStrID(unitID) ?? "", skinID);
        m_listData = ListLines(m_unitStrID, skinID, bLifetime);
        ShowCurrent(NoLine);
        UIOpened();
        m_loopScrollRect.TotalCount = m_listData.Count;
        m_loopScrollRect.JumpTo(0);
        m_loopScrollRect.Refresh();
        m_lbVoiceActorName.Text = ZVCVoiceActorNameTemplet.FindActorName(m_unitStrID, skinID);
    }

    public override void CloseInternal()
    {
        ZVCUIVoiceManager.StopVoice();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        ZVCUtil.SetBindFunction(m_btnBG, Close);
        m_slotPool = new(m_loopScrollRect, m_pfbSlot, FillSlot);
        m_loopScrollRect.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_loopScrollRect);
    }

    protected override void OnFrame()
    {
        if (m_currentIndex != NoLine && !ZVCUIVoiceManager.IsPlayingVoice())
        {
            ShowCurrent(NoLine);
        }
    }

    void FillSlot(ZVCUIPopupVoiceSlot slot, int index)
    {
        if (m_listData.ElementAtOrDefault(index) is not { } line || ZVCCollectionVoiceTemplet.Find(line.idx) is not { } row)
        {
            Log.Error($"popupvoice - index {index}, data Count {m_listData.Count}");
            return;
        }

        slot.SetUI(index, row, line.voiceBundle == VOICE_BUNDLE.SKIN, OnTouchSlot);
        slot.SetToggle(m_currentIndex);
    }

    void OnTouchSlot(bool bPlay, int index)
    {
        ZVCUIVoiceManager.StopVoice();
        if (bPlay && m_listData.ElementAtOrDefault(index) is { } line && ZVCCollectionVoiceTemplet.Find(line.idx) is { } row)
        {
            ZVCUIVoiceManager.PlayOnUI(
                m_unitStrID,
                m_skinID,
                row.m_VoicePostID,
                100,
                line.voiceBundle,
                row.m_VoiceCategory != ZVC_VOICE_TYPE.ETC
            );
            ShowCurrent(index);
        }
    }

    void ShowCurrent(int index)
    {
        m_currentIndex = index;
        foreach (var slot in m_slotPool?.Shown ?? [])
        {
            slot.SetToggle(index);
        }
    }

    public sealed record VoiceData(int idx, VOICE_TYPE voiceType, VOICE_BUNDLE voiceBundle);
}
