/*
 * Shows one craft slot as an anvil, with an animation, a picture of the craft and the time left.
 * SetIndex gives it its number, UpdateData then fetches the slot's data and sets the mode, and
 * OnFrame watches for changes that come by time alone. GetMode works the mode out from data and
 * server time; m_eCurrentMode is only what is on show, and SetMode alone changes it.
 */
using static Veltrane.Client.ZVCOfficeFunitureForgeSlot.Mode;

namespace Veltrane.Client;

/// <summary>An anvil: a place for one craft at a time.</summary>
public sealed partial class ZVCOfficeFunitureForgeSlot : ZVCOfficeSpineFurniture
{
    static readonly Dictionary<Mode, string> s_dicModeAnim = new()
    {
        [Disabled] = "LOCK_LOOP",
        [Mode.Open] = "OPEN_LOOP",
        [Busy] = "WORK_LOOP",
        [Completed] = "COMPLETE_LOOP",
    };

    /// <summary>
    /// Pairs that are missing here, such as Disabled to Busy, go straight to the loop of the new
    /// mode. The last two borrow WORK_TO_COMPLETE for a craft whose Busy mode was not on show
    /// before.
    /// </summary>
    static readonly Dictionary<(Mode From, Mode To), string> s_dicTransitionAnim = new()
    {
        [(Disabled, Mode.Open)] = "LOCK_TO_OPEN",
        [(Mode.Open, Busy)] = "OPEN_TO_WORK",
        [(Busy, Completed)] = "WORK_TO_COMPLETE",
        [(Busy, Mode.Open)] = "WORK_TO_OPEN",
        [(Completed, Mode.Open)] = "COMPLETE_TO_OPEN",
        [(Disabled, Completed)] = "WORK_TO_COMPLETE",
        [(Mode.Open, Completed)] = "WORK_TO_COMPLETE",
    };

    Mode m_eCurrentMode = Disabled;
    int m_ForgeSlotIndex = -1;

    /// <summary>None while it is not the player's.</summary>
    ZVMCraftSlotData? m_ZVMEquipCreationSlotData;

    /// <summary>What is being made.</summary>
    public ZVCUISlot? m_Slot;

    public Label? m_lbTime;

    /// <summary>One for each mode.</summary>
    public SceneObject? m_objDisable;
    public SceneObject? m_objOpen;
    public SceneObject? m_objCompleted;
    public SceneObject? m_objBusy;

    public enum Mode
    {
        Disabled,
        Open,
        Completed,
        Busy,
    }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <summary>
    /// The -1 from before SetIndex is no place, which also keeps it from being cast to the byte
    /// 255.
    /// </summary>
    bool HasPlace => m_ForgeSlotIndex >= 1 && m_ForgeSlotIndex <= ZVMCraftData.MAX_CRAFT_SLOT_DATA;

    public override void Init()
    {
        base.Init();
        m_Slot?.Init();
    }

    public void SetIndex(int forgeSlotIndex) => m_ForgeSlotIndex = forgeSlotIndex;

    public void UpdateData(bool bAnimate)
    {
        m_ZVMEquipCreationSlotData = HasPlace ? User?.m_CraftData.GetSlotData((byte)m_ForgeSlotIndex) : null;
        SetMode(GetMode(), bAnimate);
    }

    /// <summary>
    /// Missing data, and any state not listed, counts as Disabled.
    /// </summary>
    public Mode GetMode() =>
        m_ZVMEquipCreationSlotData?.GetState(ZVCSynchronizedTime.GetServerUTCTime()) switch
        {
            ZVM_CRAFT_SLOT_STATE.NECSS_EMPTY => Mode.Open,
            ZVM_CRAFT_SLOT_STATE.NECSS_CREATING_NOW => Busy,
            ZVM_CRAFT_SLOT_STATE.NECSS_COMPLETED => Completed,
            _ => Disabled,
        };

    public override SceneObject? MakeHighlightRect() => m_rtTouchArea ?? m_Slot?.Object ?? base.MakeHighlightRect();

    protected override void OnFrame()
    {
        base.OnFrame();
        // A craft finishes by the clock, without a call to UpdateData, so the mode is compared on
        // every frame.
        if (GetMode() is var mode && mode != m_eCurrentMode)
        {
            SetMode(mode, bAnimate: true);
        }
        else if (mode == Busy)
        {
            UpdateTime();
        }
    }

    void SetMode(Mode mode, bool bAnimate)
    {
        // m_eCurrentMode is still the old mode here, and must stay so until the transition has
        // been looked up.
        if (bAnimate && s_dicTransitionAnim.TryGetValue((m_eCurrentMode, mode), out var way) && CanPlaySpineAnimation(way))
        {
            PlaySpineAnimation(way, loop: false, 1);
            QueueSpineAnimation(s_dicModeAnim[mode]);
        }
        else
        {
            PlaySpineAnimation(s_dicModeAnim[mode], loop: true, 1);
        }

        m_eCurrentMode = mode;
        m_rtTouchArea?.SetActive(mode == Completed);
        m_objDisable?.SetActive(mode == Disabled);
        m_objOpen?.SetActive(mode == Mode.Open);
        m_objCompleted?.SetActive(mode == Completed);
        m_objBusy?.SetActive(mode == Busy);
        ShowMold(mode is Completed or Busy ? m_ZVMEquipCreationSlotData : null);
        m_lbTime?.Object.SetActive(mode == Busy);
        if (mode == Busy)
        {
            UpdateTime();
        }
    }

    void ShowMold(ZVMCraftSlotData? craft)
    {
        // A mold without a templet hides the picture, just as having no craft does.
        var isKnown = craft is not null && ZVMItemManager.GetItemMoldTempletByID(craft.MoldID) is not null;
        m_Slot?.SetActive(isKnown);
        if (isKnown)
        {
            m_Slot?.SetData(ZVCUISlot.SlotData.MakeMoldItemData(craft!.MoldID, craft.Count), false, (_, _) => OnClick());
        }
    }

    /// <summary>
    /// Both sides are ticks of 100 ns: 600,000,000 left make 60 seconds.
    /// </summary>
    void UpdateTime() =>
        m_lbTime?.Text = ZVCUtilString.GetTimeSpanString(
            new TimeSpan((m_ZVMEquipCreationSlotData?.CompleteDate ?? 0) - ZVCSynchronizedTime.GetServerUTCTime().Ticks)
        );
}
