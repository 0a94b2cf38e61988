/*
 * Holds the widgets and state of a deck card, and its life from making to giving back.
 * GetNewInstance opens a hidden card, Init gives it its index and says whether it can be dragged,
 * and SetData or SetEnemyData fills it. Filling and dragging only set targets for the gauge and
 * the body; OnFrame moves both towards them. A card that was opened here gives its instance back
 * through CloseInstance, at the latest when it is destroyed.
 */
namespace Veltrane.Client;

/// <summary>The card of one place in a deck. Screens also show other players' units and a stage's enemies on it.</summary>
public sealed partial class ZVCDeckViewUnitSlot : Component
{
    const string DECK_SPRITE_BUNDLE_NAME = "ab_ui_unit_slot_deck_sprite";
    const float GaugeSeconds = 2;

    /// <summary>
    /// InitTransform sets its target, and OnFrame copies its value to the slider.
    /// </summary>
    readonly ZVMTrackingFloat m_GaugeScaleX = new();
    /// <summary>
    /// Set only by GetNewInstance; for any other card it is null and CloseInstance does nothing.
    /// </summary>
    ZVCAssetInstanceData? m_instace;
    bool m_bEnableShowBan;
    bool m_bEnableShowUpUnit;

    /// <summary>The body, which follows the pointer in a drag. It needs a size of its own: it changes its parent then.</summary>
    public SceneObject m_objMain = null!;
    public Animator? m_animatorMain;
    public ZVCUIComButton? m_ZVCUIComButton;
    public ZVCUIComDrag? m_ZVCUIComDrag;
    public Image m_imgBGPanel = null!;
    public Image? m_imgFrame;
    public SceneObject? m_objFlash;

    /// <summary>Invites to fill the place.</summary>
    public SceneObject? m_objEmpty;
    public SceneObject m_objUnitMain = null!;
    public Image m_imgUnitPanel = null!;
    public SceneObject? m_ZVM_UI_DECK_VIEW_UNIT_SLOT_CARD_COST_BG_Panel;
    public Label? m_textCardCost;
    public SceneObject? m_objLeader;
    public Label? m_lbName;
    public Label? m_lbGrade;
    public ZVCUIComStarRank? m_comStarRank;
    public Slider? m_sliderExp;
    public ZVCUIComTextUnitLevel? m_textLevel;
    public Label? m_lbTextLevelDesc;
    public Image? m_imgClassType;
    public Image? m_imgAttackType;
    public SceneObject? m_objRearm;
    public SceneObject? m_ZVM_UI_DECK_VIEW_UNIT_SLOT_CARD_BOSS;
    public Image? m_ZVM_UI_DECK_VIEW_UNIT_SLOT_CARD_BOSS_img;
    public CityLeaderTag? m_cityLeader;
    public SceneObject? m_objBan;
    public Label? m_lbBanLevel;
    public SceneObject? m_objSeized;
    public SceneObject? m_objLeagueBan;
    public SceneObject? m_objLeaguePickEnable;
    public Animator? m_animAwakenFX;

    public int m_Index { get; private set; }

    public bool m_bLeader { get; private set; }

    public ZVMUnitData? m_ZVMUnitData { get; private set; }

    public ZVMUnitTempletBase? m_ZVMUnitTempletBase { get; private set; }

    /// <summary>Makes a hidden slot.</summary>
    public static ZVCDeckViewUnitSlot? GetNewInstance(SceneObject? parent)
    {
        // If the layout fails to open, slot and record are both null, and the error is already in
        // the log.
        var slot = LayoutInstances.Open<ZVCDeckViewUnitSlot>("AB_UI_UNIT_SLOT_DECK", "ZVM_UI_DECK_VIEW_UNIT_SLOT", parent, out var record);
        slot?.m_instace = record;
        return slot;
    }

    public void Init(int index, bool bEnableDrag = false)
    {
        (m_Index, m_bEnableDrag) = (index, bEnableDrag);
        // Dragging has to be asked for here, though m_bEnableDrag starts as true. Without it the
        // button is no longer selected by a click either.
        if (!bEnableDrag)
        {
            m_ZVCUIComDrag?.Enabled = false;
            m_ZVCUIComButton?.m_bSelect = false;
            m_ZVCUIComButton?.m_bSelectByClick = false;
        }

        InitTransform(0);
    }

    public void CloseInstance()
    {
        if (m_instace is { } instance)
        {
            // Cleared before the call, so that a second CloseInstance, such as the one from
            // OnDestroyed, finds nothing to close.
            m_instace = null;
            ZVCAssetResourceManager.CloseInstance(instance);
        }
    }

    /// <summary>
    /// Goes by the unit's UID, while SetData draws by its ID: a unit with an ID but UID 0 is drawn
    /// and still counts as empty.
    /// </summary>
    public bool IsEmpty() => m_ZVMUnitData is null or { m_UnitUID: 0 };

    /// <summary>
    /// Draws nothing itself; the card shows the change with the next SetData.
    /// </summary>
    public void SetEnableShowBan(bool bSet) => m_bEnableShowBan = bSet;

    public void SetEnableShowUpUnit(bool bSet) => m_bEnableShowUpUnit = bSet;

    public void SetEnableShowLevelText(bool bShow)
    {
        ZVCUtil.SetGameobjectActive(m_textLevel, bShow);
        ZVCUtil.SetGameobjectActive(m_lbTextLevelDesc, bShow);
    }

    public void SetCityLeaderTag(ZVMWorldMapManager.WorldMapLeaderState eWorldmapState)
    {
        // Kept because a drag hides the tag, and EndDrag needs the state to show it again.
        m_eWorldmapState = eWorldmapState;
        m_cityLeader?.Show(eWorldmapState);
    }

    public void SetLeagueBan(bool bBanUnit) => m_objLeagueBan?.SetActive(bBanUnit);

    /// <summary>The pulse begins anew each time.</summary>
    public void SetLeaguePickEnable(bool bEnable)
    {
        // Switching on what is already on would change nothing, so it goes off first for the pulse
        // to start over.
        m_objLeaguePickEnable?.Hide();
        m_objLeaguePickEnable?.SetActive(bEnable);
    }

    public void ButtonSelect() => m_ZVCUIComButton?.Select(true);

    public void ButtonDeSelect(bool bForce = false, bool bImmediate = false) => m_ZVCUIComButton?.Select(false, bForce, bImmediate);

    /// <summary>
    /// Both flags are the opposite of the first argument: true selects in the usual way, false
    /// takes the selection away by force and at once.
    /// </summary>
    public void SetSelectable(bool bSelectable) => m_ZVCUIComButton?.Select(bSelectable, !bSelectable, !bSelectable);

    public void PlayEffect()
    {
        if (Object.IsActive)
        {
            m_animatorMain?.Play("ZVM_UI_GAME_DECK_CARD_READY");
        }
    }

    public void ResetEffect() => m_objFlash?.Hide();

    protected override void OnFrame()
    {
        m_GaugeScaleX.Update(Time.Delta);
        m_sliderExp?.Value = m_GaugeScaleX.GetNowValue();
        MoveBody();
    }

    /// <summary>
    /// A card switched off in the middle of its effect would otherwise still show the flash when it
    /// comes back.
    /// </summary>
    protected override void OnDeactivated() => ResetEffect();

    protected override void OnDestroyed() => CloseInstance();
}
