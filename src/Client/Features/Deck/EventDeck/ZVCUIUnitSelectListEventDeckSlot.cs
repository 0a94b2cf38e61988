/*
 * Extends the unit card with the slot's type, the unit it asks for, a leader mark and drag events.
 * InitEventSlot must come first: it stores index and type and shows the stage's view, after which
 * SetData may lay the player's unit over it and ConfirmLeader marks the leader. Taps and drags are
 * passed on with m_index, so the owner decides what they do.
 */
using static Veltrane.Model.ZVMDungeonEventDeckTemplet;

namespace Veltrane.Client;

/// <summary>A unit's card that also says what the stage allows in its place, and who leads.</summary>
public sealed class ZVCUIUnitSelectListEventDeckSlot : ZVCUIUnitSelectListSlot, IBeginDrag, IDrag, IEndDrag
{
    public delegate void DragHandler(PointerEventData eventData, int index);

    /// <summary>The uid of units that the stage lends.</summary>
    const long BorrowedUid = -1;

    SLOT_TYPE m_eSlotType;
    int m_index;
    /// <summary>
    /// Unit the slot names, or 0 for none. SetMode and SetSlotTypeLabel read it.
    /// </summary>
    int m_targetUnit;
    Action<int>? dOnSelectEventDeckSlot;
    (DragHandler Begin, DragHandler Move, DragHandler End)? drag;

    public Image m_ImgTargetUnit = null!;
    public SceneObject m_objGuestPlus = null!;
    public SceneObject m_objSlotType = null!;
    public Label m_lbSlotType = null!;
    public SceneObject m_objLeaderSelectFx = null!;
    public SceneObject m_objLeaderMark = null!;
    public ZVCUIComStateButton m_csbtnDetail = null!;

    /// <summary>
    /// A lent unit carries uid -1 and so does not count, which keeps the detail button off for it.
    /// </summary>
    public bool HasUnit() => m_ZVMUnitData is { m_UnitUID: > 0 };

    public bool CanBecomeLeader() => m_eSlotType != SLOT_TYPE.ST_CLOSED;

    public void SetDragHandler(DragHandler onBeginDrag, DragHandler onDrag, DragHandler onEndDrag) =>
        drag = (onBeginDrag, onDrag, onEndDrag);

    /// <summary>Shows the slot as the stage has it, with nobody of the player's in it.</summary>
    public void InitEventSlot(EventDeckSlot eventSlotData, int index, Action<int> onSelectEventDeckSlot, Action<ZVMUnitData?> onUnitDetail)
    {
        (m_index, m_eSlotType, dOnSelectEventDeckSlot) = (index, eventSlotData.m_eType, onSelectEventDeckSlot);
        ZVCUtil.SetBindFunction(m_csbtnDetail, () => onUnitDetail(m_ZVMUnitData));
        // Has to precede the label, which looks up the name of a fixed unit through m_targetUnit,
        // and the mode change, which decides whether its picture shows.
        SetTargetUnit(eventSlotData.NamesUnit ? eventSlotData.m_ID : 0);
        SetSlotTypeLabel();
        if (eventSlotData.IsLent)
        {
            var (id, level) = (eventSlotData.m_ID, eventSlotData.m_Level);
            SetData(
                ZVMDungeonManager.MakeUnitDataFromID(id, BorrowedUid, level, -1, eventSlotData.m_SkinID),
                ZVMDeckIndex.None,
                true,
                null
            );
            // A lent unit offers no details on hold; the owner sets the event again when the
            // player's own unit takes the slot.
            ClearTouchHoldEvent();
        }
        else
        {
            SetMode(CanBecomeLeader() ? eUnitSlotMode.Empty : eUnitSlotMode.Closed, true, null, null);
        }
    }

    public void SetData(ZVMUnitData? unitData, bool bShowFierceInfo)
    {
        if (bShowFierceInfo)
        {
            SetDataForFierce(unitData, ZVMDeckIndex.None, true, null);
        }
        else
        {
            SetData(unitData, ZVMDeckIndex.None, true, null);
        }
    }

    /// <summary>True for the leader's own slot.</summary>
    public bool ConfirmLeader(int leaderIndex)
    {
        var isLeader = CanBecomeLeader() && leaderIndex == m_index;
        LeaderSelectState(false);
        m_objLeaderMark.SetActive(isLeader);
        // The cost can depend on leading, so it is written again whenever the leader is confirmed.
        // If no cost is found, the text stays as it was.
        if (m_ZVMUnitData is { } unit && DeployCost.By(unit.m_UnitID, isLeader, null, null) is { } cost)
        {
            m_lbSummonCost?.Text = cost.Text;
        }

        return isLeader;
    }

    /// <summary>
    /// Lights up the slots that may lead while the owner's toggle is on; a closed slot stays dark
    /// whatever is passed.
    /// </summary>
    public void LeaderSelectState(bool value) => m_objLeaderSelectFx.SetActive(value && CanBecomeLeader());

    public void OnBeginDrag(PointerEventData eventData) => drag?.Begin(eventData, m_index);

    public void OnDrag(PointerEventData eventData) => drag?.Move(eventData, m_index);

    public void OnEndDrag(PointerEventData eventData) => drag?.End(eventData, m_index);

    /// <summary>
    /// Runs after the base has applied the mode and reads slot type, target and unit data, so these
    /// must be current by then. The wanted unit's picture shows only in an empty slot. The plus
    /// sign stays on a guest slot until the player's own unit is in it.
    /// </summary>
    protected override void SetMode(eUnitSlotMode mode)
    {
        base.SetMode(mode);
        m_ImgTargetUnit.Object.SetActive(m_targetUnit != 0 && mode == eUnitSlotMode.Empty);
        m_objGuestPlus.SetActive(m_eSlotType == SLOT_TYPE.ST_GUEST && !HasUnit());
        m_csbtnDetail.Object.SetActive(HasUnit());
    }

    protected override string? StatusKeyOf(eUnitSlotMode mode) =>
        mode == eUnitSlotMode.Closed ? "SI_EVENT_DECK_CLOSED" : "SI_DECK_ADD_UNIT";

    protected override void OnClick() => dOnSelectEventDeckSlot?.Invoke(m_index);

    void SetTargetUnit(int unitID)
    {
        m_targetUnit = unitID;
        // Without a target the sprite is cleared, so a reused slot does not keep the last picture.
        m_ImgTargetUnit.Sprite = unitID == 0 ? null : ZVCResourceUtility.GetorLoadUnitSprite(UseResourceType, unitID, 0);
    }

    void SetSlotTypeLabel()
    {
        // Types without an arm of their own are taken as places for one unit style and named after
        // it. Free and closed slots give null, which hides the label's object.
        var text = m_eSlotType switch
        {
            SLOT_TYPE.ST_FIXED => ZVCStringTable.GetString("SI_EVENT_DECK_ONLY", ZVMUnitTempletBase.Find(m_targetUnit)?.GetUnitName()),
            SLOT_TYPE.ST_GUEST => ZVCStringTable.GetString("SI_EVENT_DECK_GUEST"),
            SLOT_TYPE.ST_NPC => ZVCStringTable.GetString("SI_EVENT_DECK_NPC"),
            SLOT_TYPE.ST_FREE or SLOT_TYPE.ST_CLOSED => null,
            _ => ZVCStringTable.GetString(
                "SI_EVENT_DECK_ONLY",
                ZVCUtilString.GetUnitStyleName(ZVMDungeonManager.GetUnitStyleTypeFromEventDeckType(m_eSlotType))
            ),
        };
        m_objSlotType.SetActive(text is not null);
        m_lbSlotType.Text = text ?? "";
    }
}
