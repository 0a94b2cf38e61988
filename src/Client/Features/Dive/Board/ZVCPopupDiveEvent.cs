using static Veltrane.Model.ZVM_DIVE_EVENT_TYPE;

namespace Veltrane.Client;

/// <summary>What the squads have met in a sector without a battle, and what it has brought them.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_DIVE", "ZVM_UI_DIVE_EVENT_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupDiveEvent : Popup<ZVCPopupDiveEvent>
{
    /// <summary>Seconds at the ordinary speed of dives that run by themselves.</summary>
    const float AutoCloseTime = 5;

    Action? m_OnCloseCallBack;
    bool m_bAutoClose;
    float m_fElapsedTimeToAutoClose;
    ZVCUIOpenAnimator m_ZVCUIOpenAnimator = null!;

    public Label m_ZVM_UI_DIVE_EVENT_POPUP_TITLE_TEXT = null!;
    public Label m_ZVM_UI_DIVE_EVENT_POPUP_SUBTITLE_TEXT = null!;
    public Image m_ZVM_UI_DIVE_EVENT_POPUP_THUMBNAIL = null!;
    public SceneObject m_ZVM_UI_DIVE_EVENT_POPUP_ICON_SLOT_AREA = null!;

    /// <summary>Shown for events that give the player something.</summary>
    public SceneObject m_ZVM_UI_DIVE_EVENT_POPUP_FX = null!;
    public PointerTriggers m_evtBG = null!;
    public ZVCUISlot m_ZVCUISlot = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_DIVE_EVENT_POPUP;

    /// <param name="onClose">Called once: at once for events that have nothing to show.</param>
    public void Open(bool bAutoClose, ZVMDiveSlot? slot, ZVMRewardData? reward, Action onClose)
    {
        if (slot is null || PictureOf(slot.EventType) is not var (picture, isGain))
        {
            onClose();
            return;
        }

        (m_bAutoClose, m_fElapsedTimeToAutoClose, m_OnCloseCallBack) = (bAutoClose, 0, onClose);
        m_ZVM_UI_DIVE_EVENT_POPUP_THUMBNAIL.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            "AB_UI_ZVM_UI_WORLD_MAP_DIVE_EVENT_THUMBNAIL",
            "ZVM_UI_WORLD_MAP_DIVE_EVENT_" + picture
        );
        m_ZVM_UI_DIVE_EVENT_POPUP_FX.SetActive(isGain);
        ZVCUtilString.GetDiveEventText(slot.EventType, out var title, out var subTitle);
        // The server gives an item in place of somebody for whom there is no room.
        var isTurnedAway = slot.EventType is NDET_UNIT or NDET_LOSTSHIP_UNIT or NDET_BEACON_UNIT && reward is { unitDataList.Count: 0 };
        m_ZVM_UI_DIVE_EVENT_POPUP_TITLE_TEXT.Text = title;
        m_ZVM_UI_DIVE_EVENT_POPUP_SUBTITLE_TEXT.Text = isTurnedAway ? ZVCStringTable.GetString("SI_DIVE_EVENT_NO_ROOM") : subTitle;

        var found = ZVCUISlot.MakeSlotDataListFromReward(reward).FirstOrDefault();
        m_ZVM_UI_DIVE_EVENT_POPUP_ICON_SLOT_AREA.SetActive(found is not null);
        if (found is not null)
        {
            m_ZVCUISlot.SetData(found);
        }

        UIOpened();
        m_ZVCUIOpenAnimator.PlayOpenAni();
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        var tell = m_OnCloseCallBack;
        m_OnCloseCallBack = null;
        tell?.Invoke();
    }

    protected override void InitUI()
    {
        m_ZVCUIOpenAnimator = new(Object);
        m_ZVCUISlot.Init();
        m_evtBG.Add(PointerEventKind.PointerClick, _ => Close());
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsOpen)
        {
            return;
        }

        m_ZVCUIOpenAnimator.Update();
        if (m_bAutoClose)
        {
            m_fElapsedTimeToAutoClose += ZVCDiveGame.ShortFrame;
            if (m_fElapsedTimeToAutoClose >= AutoCloseTime / ZVCClientConst.DiveAutoSpeed)
            {
                m_bAutoClose = false;
                Close();
            }
        }
    }

    static (string Picture, bool IsGain)? PictureOf(ZVM_DIVE_EVENT_TYPE type) =>
        type switch
        {
            NDET_ITEM or NDET_LOSTSHIP_ITEM or NDET_BEACON_ITEM => ("ITEM", true),
            NDET_UNIT or NDET_LOSTSHIP_UNIT or NDET_BEACON_UNIT => ("RESCUE_SIGNAL", true),
            NDET_REPAIR or NDET_LOSTSHIP_REPAIR => ("REPAIR_KIT", true),
            NDET_SUPPLY or NDET_LOSTSHIP_SUPPLY => ("LOST_CONTAINER", true),
            NDET_BEACON_DUNGEON => ("ENEMY_ATTACK", false),
            NDET_BEACON_BLANK => ("SAFETY", false),
            NDET_BEACON_STORM => ("WEATHER", false),
            _ => null,
        };
}
