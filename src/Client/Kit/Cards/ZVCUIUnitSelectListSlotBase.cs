/*
 * Holds the data, callbacks and modes of a list card that can show a unit, a ship, an operator or
 * just a status icon. Init must run once m_cbtnSlot is assigned, since it wires the click and the
 * press tracking; OpenCard does so itself. The public SetMode empties the data, switches the
 * picture through the protected SetMode, records what is shown and then stores the new callbacks.
 * A click is routed to the card that now shows whatever was pressed, and its OnClick passes data
 * and states to the list.
 */
using static Veltrane.Client.ZVCUIUnitSelectList;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>
/// What the cards of units, ships and operators share. Lists recycle them: every filling resets the card, and the list then sets its marks.
/// </summary>
public abstract partial class ZVCUIUnitSelectListSlotBase : Component
{
    /// <summary>
    /// Set by OpenCard alone, and null for a card that came about in another way. CloseCard needs
    /// it to give the instance back.
    /// </summary>
    ZVCAssetInstanceData? ownInstance;

    protected ZVMUnitData? m_ZVMUnitData;
    protected ZVMOperator? m_OperatorData;
    protected ZVMUnitTempletBase? m_ZVMUnitTempletBase;
    protected ZVMDeckIndex m_DeckIndex;
    /// <summary>
    /// The unit and operator callbacks are separate because their data types differ. OnClick here
    /// uses the unit one; the operator one is reached through TellOperatorClick.
    /// </summary>
    protected OnSelectThisSlot? dOnSelectThisSlot;
    protected OnSelectThisOperatorSlot? dOnSelectThisOperatorSlot;

    public ZVCUIComButton m_cbtnSlot = null!;
    public LayoutElement? m_layoutElement;
    public SceneObject? m_objCardRoot;
    public SceneObject? m_objSlotStatus;
    public Image? m_imgSlotStatus;
    public Label? m_lbSlotStatus;
    public Sprite? m_spEmpty;
    public Sprite? m_spDenied;
    public Sprite? m_spClosed;
    public Sprite? m_spSelectResource;
    public Sprite? m_spAdd;
    public ZVCUIComStateButton? m_btnHave;

    /// <summary>
    /// The states are those at the moment of the click. For an emptied card unitData is null,
    /// though the templet may still be that of the unit shown before.
    /// </summary>
    public delegate void OnSelectThisSlot(
        ZVMUnitData? unitData,
        ZVMUnitTempletBase? unitTempletBase,
        ZVMDeckIndex deckIndex,
        eUnitState slotState,
        eUnitSlotSelectState unitSlotSelectState
    );

    public delegate void OnSelectThisOperatorSlot(
        ZVMOperator? operatorData,
        ZVMUnitTempletBase? unitTempletBase,
        ZVMDeckIndex deckIndex,
        eUnitState slotState,
        eUnitSlotSelectState unitSlotSelectState
    );

    /// <summary>
    /// Character is the one mode that shows the card itself; the others show the status block in
    /// its place. Being first, it is also the default value of the mode.
    /// </summary>
    public enum eUnitSlotMode
    {
        Character,
        Empty,
        Denied,
        SelectResource,
        Closed,
        ClearAll,
        AutoComplete,
        Add,
    }

    public ZVMUnitData? ZVMUnitData => m_ZVMUnitData;

    public ZVMOperator? ZVMOperatorData => m_OperatorData;

    /// <summary>Of whoever was shown last, even when the card has been emptied since.</summary>
    public ZVMUnitTempletBase? ZVMUnitTempletBase => m_ZVMUnitTempletBase;

    public virtual ZVCResourceUtility.eUnitResourceType UseResourceType => ZVCResourceUtility.eUnitResourceType.FACE_CARD;

    public void Init(bool resetLocalScale = false)
    {
        if (resetLocalScale)
        {
            Object.SetDefaultScale();
        }

        InitPress();
        ZVCUtil.SetBindFunction(m_btnHave, OnClickHave);
    }

    public virtual void SetEmpty(
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot,
        OnSelectThisOperatorSlot? onSelectThisOperatorSlot = null
    ) => SetMode(eUnitSlotMode.Empty, bEnableLayoutElement, onSelectThisSlot, onSelectThisOperatorSlot);

    public void SetClosed(bool bEnableLayoutElement, OnSelectThisSlot? onSelectThisSlot) =>
        SetMode(eUnitSlotMode.Closed, bEnableLayoutElement, onSelectThisSlot, null);

    public void SetDenied(bool bEnableLayoutElement, OnSelectThisSlot? onSelectThisSlot) =>
        SetMode(eUnitSlotMode.Denied, bEnableLayoutElement, onSelectThisSlot, null);

    public void SetSelectResource(bool bEnableLayoutElement, OnSelectThisSlot? onSelectThisSlot) =>
        SetMode(eUnitSlotMode.SelectResource, bEnableLayoutElement, onSelectThisSlot, null);

    /// <summary>
    /// Passes the present unit callback on, so just the operator callback is replaced.
    /// </summary>
    public void SetMode(eUnitSlotMode mode, bool bEnableLayoutElement, OnSelectThisOperatorSlot? onSelectThisSlot) =>
        SetMode(mode, bEnableLayoutElement, dOnSelectThisSlot, onSelectThisSlot);

    public void SetMode(
        eUnitSlotMode mode,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot,
        OnSelectThisOperatorSlot? onSelectThisOperatorSlot
    )
    {
        // Refused before anything is touched, as this path clears the data and would leave a
        // character card with nobody on it.
        if (mode == eUnitSlotMode.Character)
        {
            Log.Warn("Dont's use Setmode(Character), use SetData instead");
            return;
        }

        (m_ZVMUnitData, m_OperatorData, m_DeckIndex) = (null, null, ZVMDeckIndex.None);
        SetMode(mode);
        // Records the new identity with no UID and no kind. If the button is held down right now,
        // the pressed identity stays, so a release still looks for the card that was pressed.
        BeginShowing(mode, null, null);
        (dOnSelectThisSlot, dOnSelectThisOperatorSlot) = (onSelectThisSlot, onSelectThisOperatorSlot);
        m_layoutElement?.Enabled = bEnableLayoutElement;
        // The hold action belonged to the former content, so a list that wants one on this card
        // must set it again after SetMode.
        ClearTouchHoldEvent();
        ZVCUtil.SetAwakenFX(m_animAwakenFX, null);
    }

    /// <summary>The action gets the unit whose card is held.</summary>
    public void SetTouchHoldEvent(Action<ZVMUnitData?>? holdAction) =>
        m_cbtnSlot.dOnPointerHolding = holdAction is null ? null : () => holdAction(PressedCard?.m_ZVMUnitData);

    /// <summary>
    /// Shares one handler with the unit overload, so the later call replaces the earlier. The card
    /// is looked up when the hold fires, and the action gets null if the pressed operator is no
    /// longer shown.
    /// </summary>
    public void SetTouchHoldEvent(Action<ZVMOperator?>? holdAction) =>
        m_cbtnSlot.dOnPointerHolding = holdAction is null ? null : () => holdAction(PressedCard?.m_OperatorData);

    public void ClearTouchHoldEvent() => m_cbtnSlot.dOnPointerHolding = null;

    /// <summary>
    /// Clicks this very card, without the detour through PressedCard that a real click takes.
    /// </summary>
    public void InvokeClick() => OnClick();

    /// <summary>A hidden card that is its own layout; <see cref="CloseCard"/> gives it back.</summary>
    protected static T? OpenCard<T>(string bundleName, string assetName, SceneObject? parent)
        where T : ZVCUIUnitSelectListSlotBase
    {
        var card = LayoutInstances.Open<T>(bundleName, assetName, parent, out var record);
        // The record is kept before Init, so CloseCard can return the instance from then on. If
        // nothing could be opened, both steps are skipped and the caller gets null.
        card?.ownInstance = record;
        card?.Init();
        return card;
    }

    protected void CloseCard()
    {
        ZVCAssetResourceManager.CloseInstance(ownInstance);
        ownInstance = null;
    }

    /// <summary>
    /// For Character this swaps the two roots and stops; locks, favourite and states are left to
    /// whoever fills the card. For the other modes it clears them.
    /// </summary>
    protected virtual void SetMode(eUnitSlotMode mode)
    {
        m_objCardRoot?.SetActive(mode == eUnitSlotMode.Character);
        m_objSlotStatus?.SetActive(mode != eUnitSlotMode.Character);
        if (mode == eUnitSlotMode.Character)
        {
            return;
        }

        // With bLocked false both lock pictures go off, so bBig makes no difference to them here.
        SetLock(false, bBig: true);
        SetFavorite(false);
        // ClearAll and AutoComplete have no sprite of their own and keep the one the image already
        // has.
        m_imgSlotStatus?.Sprite = mode switch
        {
            eUnitSlotMode.Empty => m_spEmpty,
            eUnitSlotMode.Denied => m_spDenied,
            eUnitSlotMode.SelectResource => m_spSelectResource,
            eUnitSlotMode.Closed => m_spClosed,
            eUnitSlotMode.Add => m_spAdd,
            _ => m_imgSlotStatus.Sprite,
        };
        m_lbSlotStatus?.Text = StatusKeyOf(mode) is { } key ? ZVCStringTable.GetString(key) : "";
        ClearStates();
    }

    /// <summary>What a card without anybody on it says below its icon; null for nothing.</summary>
    protected virtual string? StatusKeyOf(eUnitSlotMode mode) => mode == eUnitSlotMode.Empty ? "SI_DECK_TAKE_OUT" : null;

    /// <summary>
    /// A card for operators has to override this and call TellOperatorClick, since nothing here
    /// invokes the operator callback.
    /// </summary>
    protected virtual void OnClick() =>
        dOnSelectThisSlot?.Invoke(m_ZVMUnitData, m_ZVMUnitTempletBase, m_DeckIndex, m_eUnitSlotState, m_eUnitSelectState);

    protected void TellOperatorClick() =>
        dOnSelectThisOperatorSlot?.Invoke(m_OperatorData, m_ZVMUnitTempletBase, m_DeckIndex, m_eUnitSlotState, m_eUnitSelectState);

    /// <summary>
    /// Opens the popup for units alone: with an operator or an empty card m_ZVMUnitData is null and
    /// the click does nothing.
    /// </summary>
    protected virtual void OnClickHave()
    {
        if (m_ZVMUnitData is { } unit)
        {
            ZVCPopupHaveInfo.Instance?.Open(unit.m_UnitID);
        }
    }
}
