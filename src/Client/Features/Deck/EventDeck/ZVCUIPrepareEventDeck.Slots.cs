/*
 * Draws the deck from Draft and turns taps, holds and drags on its places into edits. InitSlots
 * wires the handlers; ShowDraft repaints unit slots, ship, operator, conditions and power, so a
 * change to the draft becomes visible once it has run. A tap on a unit slot opens the picker or,
 * while the leader toggle is on, names the leader. A drag runs from OnDragBegin to OnDragEnd, with
 * m_dragBeginIndex telling whether one is under way.
 */
using System.Numerics;
using static Veltrane.Model.ZVMDungeonEventDeckTemplet;

namespace Veltrane.Client;

// The places of the deck: showing them, choosing the leader, and dragging between them.
public sealed partial class ZVCUIPrepareEventDeck
{
    const int NoDrag = -1;

    /// <summary>
    /// Slot from which the current drag started, or NoDrag. The value -1 can serve for that because
    /// slot indices start at 0.
    /// </summary>
    int m_dragBeginIndex = NoDrag;

    /// <summary>
    /// A slot's position in this list must equal its index in the layout, since ShowDraft and
    /// OnDragEnd use the one as the other.
    /// </summary>
    public List<ZVCUIUnitSelectListEventDeckSlot> m_lstSlot = [];
    public Image m_imgDragObject = null!;
    public ZVCUIComToggle m_csbtnLeaderSelect = null!;
    public ZVCDeckViewShip m_Ship = null!;

    /// <summary>Stands in the ship's place while that is empty.</summary>
    public Label m_lbShipName = null!;
    public Label m_lbShipWarning = null!;

    /// <summary>Says that the stage's own ship cannot be exchanged.</summary>
    public SceneObject m_objShipAssigned = null!;
    public ZVCUIDeckViewOperator m_Operator = null!;
    public SceneObject m_objOperatorAssigned = null!;
    public Label m_lbNotPossibleOpeatorDescription = null!;

    void InitSlots()
    {
        foreach (var slot in m_lstSlot)
        {
            slot.Init();
            slot.SetDragHandler(OnDragBegin, (pointer, _) => MoveDragObject(pointer.Position), OnDragEnd);
        }

        ZVCUtil.SetToggleValueChangedDelegate(m_csbtnLeaderSelect, isOn => m_lstSlot.ForEach(slot => slot.LeaderSelectState(isOn)));
        m_Ship.Init(OpenShipSelectList);
        m_Ship.m_cbtnShip.dOnPointerHolding = OpenShipData;
        m_Operator.Init(_ => OpenOperatorSelectList());
        m_Operator.m_ZVM_UI_OPERATOR_DECK_SLOT.m_btnSlot.dOnPointerHolding = OpenOperatorData;
    }

    /// <summary>Draws the deck anew, and ends the choice of a leader.</summary>
    void ShowDraft()
    {
        foreach (var (index, slot) in m_lstSlot.Index())
        {
            // InitEventSlot first puts back the stage's own view, so that a removed unit does not
            // linger, and the player's unit is then laid over it. ConfirmLeader comes last because
            // it writes the cost of the unit now in the slot.
            slot.InitEventSlot(Draft.Layout.GetUnitSlot(index), index, OnEventDeckSlotSelect, OpenUnitData);
            if (Draft.UnitAt(index) is { } unit)
            {
                slot.SetData(unit, IsFierce);
                // Needed after each reset, because InitEventSlot clears the hold event of a guest
                // slot.
                slot.SetTouchHoldEvent((Action<ZVMUnitData?>)OpenUnitData);
            }

            slot.ConfirmLeader(Draft.LeaderIndex);
        }

        m_csbtnLeaderSelect.Select(false, bForce: true);
        ShowShip(Draft.Layout.ShipSlot);
        ShowOperator(Draft.Layout.OperatorSlot);
        m_Conditions.Show(Draft);
        m_lbPower.Text = $"{User?.m_ArmyData.GetArmyAvarageOperationPower(Draft.ToData()):N0}";
    }

    void ShowShip(EventDeckSlot slot)
    {
        var own = User?.m_ArmyData.GetShipFromUID(Draft.ShipUid);
        // The player's ship wins over a lent one, which is built from the slot's id and level.
        // With neither, the view gets null.
        m_Ship.Open(own ?? (slot.IsLent ? ZVCUnitSortSystem.MakeTempUnitData(slot.m_ID, slot.m_Level, 0) : null), bEnableShowBan: false);
        m_objShipAssigned.SetActive(slot.m_eType == SLOT_TYPE.ST_NPC);
        m_lbShipName.Text =
            slot.m_eType == SLOT_TYPE.ST_FIXED && ZVMUnitTempletBase.Find(slot.m_ID) is { } wanted
                ? ZVCStringTable.GetString("SI_DP_EVENT_DECK_FIXED_TWO_PARAM", wanted.m_StarGradeMax, wanted.GetUnitName())
                : ZVCStringTable.GetString("SI_DP_DECK_SELECT_SHIP");
        WarnOfOtherBoss(
            m_lbShipWarning,
            Fierce?.IsAlreadyUsedUnit(Draft.ShipUid) == true ? Fierce.GetBossNameInBattle(Draft.ShipUid) : null
        );
        if (slot.m_eType is SLOT_TYPE.ST_CLOSED or > SLOT_TYPE.ST_NPC)
        {
            Log.Error("invalid ship slot setup!");
        }
    }

    void ShowOperator(EventDeckSlot slot)
    {
        if (ZVCOperatorUtil.GetOperatorData(Draft.OperatorUid) is { } own)
        {
            m_Operator.SetData(own, showsBans: false);
        }
        else if (slot.IsLent || (OperatorUnlocked && slot.m_eType is SLOT_TYPE.ST_FREE or SLOT_TYPE.ST_FIXED))
        {
            // A free slot names no unit, so its kind stays null. Level and sub-skill come from the
            // stage for a lent operator and are 0 otherwise.
            var kind = slot.NamesUnit ? ZVMUnitTempletBase.Find(slot.m_ID) : null;
            m_Operator.SetData(kind, slot.IsLent ? slot.m_Level : 0, slot.IsLent ? Draft.Layout.OperatorSubSkillID : 0);
        }
        else
        {
            // Reached when the slot is not lent and either operators are not unlocked or the slot
            // is neither free nor fixed.
            m_Operator.SetLock();
        }

        if (slot.m_eType > SLOT_TYPE.ST_NPC)
        {
            Log.Error("invalid operator slot setup!");
        }

        m_Operator.Object.SetActive(OperatorEnabled);
        m_objOperatorAssigned.SetActive(slot.m_eType == SLOT_TYPE.ST_NPC);
        var uid = Draft.OperatorUid;
        WarnOfOtherBoss(
            m_lbNotPossibleOpeatorDescription,
            Fierce?.IsAlreadyUsedOperator(uid) == true ? Fierce.GetBossNameInBattleForOperator(uid) : null
        );
    }

    void WarnOfOtherBoss(Label warning, string? bossName)
    {
        // Switches the label's parent rather than the label itself. The text below is set even for
        // a null name, when the parent is inactive.
        warning.Object.Parent?.SetActive(IsFierce && bossName is not null);
        warning.Text = ZVCStringTable.GetString("SI_PF_FIERCE_UNIT_SLOT_ALREADY_USED_OTHER_BOSS_GROUP_DESC_01", bossName);
    }

    /// <summary>
    /// While a leader is being chosen, a closed slot is refused without a redraw, so the toggle
    /// stays on for another tap.
    /// </summary>
    void OnEventDeckSlotSelect(int index)
    {
        if (!m_csbtnLeaderSelect.m_bChecked)
        {
            OpenUnitSelectList(index);
        }
        else if (Draft.SetAsLeader(index))
        {
            ShowDraft();
        }
    }

    void OpenUnitData(ZVMUnitData? unitData)
    {
        if (unitData is not null)
        {
            ZVCUIUnitInfo.Instance?.Open(unitData, null, new(Draft.Units.Values.ToList()) { m_bShowFierceInfo = IsFierce });
        }
    }

    void OpenShipData()
    {
        if (ZVCScenManager.CurrentUserData()?.m_ArmyData.GetShipFromUID(Draft.ShipUid) is { } ship)
        {
            ZVCUIShipInfo.Instance?.Open(ship, ZVMDeckIndex.None);
        }
    }

    void OpenOperatorData()
    {
        if (ZVCOperatorUtil.GetOperatorData(Draft.OperatorUid) is { } one)
        {
            ZVCUIOperatorInfo.Instance?.Open(one);
        }
    }

    void OnDragBegin(PointerEventData eventData, int beginIndex)
    {
        // A second drag is refused until the first is reset. Fixed and guest slots are not free,
        // so nothing can be dragged out of them.
        if (m_dragBeginIndex == NoDrag && Draft.Layout.GetUnitSlot(beginIndex).IsFree && Draft.UnitAt(beginIndex) is { } unit)
        {
            m_dragBeginIndex = beginIndex;
            m_imgDragObject.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, unit);
            m_imgDragObject.Object.Show();
            MoveDragObject(eventData.Position);
        }
    }

    void MoveDragObject(Vector2 touchPos)
    {
        // If the point cannot be mapped to the screen's plane, the image stays where it was.
        if (ScreenPoints.TryToWorld(Object, touchPos, ZVCCamera.GetSubUICamera(), out var place))
        {
            m_imgDragObject.Object.Position = place;
        }
    }

    void OnDragEnd(PointerEventData eventData, int beginIndex)
    {
        // FindIndex gives -1 for a drop outside the slots. The start must match too, because a
        // slot reports the end of a drag even if OnDragBegin turned it down. A drag from slot 2 to
        // slot 5 ends in SwapSlot(2, 5), which may still refuse.
        var endIndex = m_lstSlot.FindIndex(slot => ScreenPoints.Contains(slot.Object, eventData.Position, ZVCCamera.GetSubUICamera()));
        if (m_dragBeginIndex == beginIndex && endIndex >= 0)
        {
            Edit(() => Draft.SwapSlot(beginIndex, endIndex));
        }

        ResetDrag();
    }

    /// <summary>
    /// Hide and CloseInternal call this too, as a leftover index would make OnDragBegin refuse the
    /// next drag.
    /// </summary>
    void ResetDrag()
    {
        m_dragBeginIndex = NoDrag;
        m_imgDragObject.Object.Hide();
    }
}
