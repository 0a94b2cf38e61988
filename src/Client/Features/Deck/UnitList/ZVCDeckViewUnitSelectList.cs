/*
 * Runs the panel that offers candidates for a place in a squad, from Init through Open to Close,
 * and holds the owner's callbacks that the cells call. Open slides the panel in and then builds
 * the list for the wanted kind; on an open panel it only changes options and content. Close drops
 * the sort systems, tells the owner which kind was shown and slides the panel out.
 */
using static Veltrane.Client.ZVCUIDeckViewer;
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

/// <summary>Slides in over the squad screen's right side with the units, ships or operators that could take the selected place.</summary>
public sealed partial class ZVCDeckViewUnitSelectList : Component
{
    const float SlideSeconds = 0.4f;
    /// <summary>
    /// In widths of the panel, measured from its resting place at 0: one 400 wide waits at 600.
    /// </summary>
    const float AwayWidths = 1.5f;

    Action<ZVMDeckIndex, long, ZVM_UNIT_TYPE>? dOnDeckUnitChangeClicked;
    Action<ZVM_UNIT_TYPE>? dOnClose;
    Action? dOnClearDeck;
    Action? dOnAutoCompleteDeck;
    /// <summary>
    /// Replaced by each Open; the mode in it decides about ban marks and local preparation.
    /// </summary>
    DeckViewerOption m_DeckViewerOptions;

    public ZVCUIComUnitSortOptions m_SortUI = null!;
    public Label m_txtUnitCout = null!;
    public ZVCUIComStateButton m_sbtnUnitListAdd = null!;
    public ZVCUIComToggle m_tglHideDeckedUnit = null!;
    public ZVCUIComStateButton m_sbtnFinish = null!;

    public bool IsOpen { get; private set; }

    /// <summary><see cref="NUT_INVALID"/> while it is closed.</summary>
    public ZVM_UNIT_TYPE CurrentTargetUnitType { get; private set; }

    DeckViewerMode Mode => m_DeckViewerOptions.eDeckviewerMode;

    bool IsLocal => Mode == DeckViewerMode.PrepareLocalDeck;

    bool ListsOperators => CurrentTargetUnitType == NUT_OPERATOR;

    /// <param name="onDeckUnitChangeClicked">Gets where the chosen one stands now, its uid (0 empties the place) and its kind.</param>
    public void Init(
        ZVCUIDeckViewer deckView,
        Action<ZVMDeckIndex, long, ZVM_UNIT_TYPE> onDeckUnitChangeClicked,
        Action<ZVM_UNIT_TYPE> onClose,
        Action onClearDeck,
        Action onAutoCompleteDeck
    )
    {
        (dOnDeckUnitChangeClicked, dOnClose) = (onDeckUnitChangeClicked, onClose);
        (dOnClearDeck, dOnAutoCompleteDeck) = (onClearDeck, onAutoCompleteDeck);
        InitCells(deckView);
        m_SortUI.Init(OnSortChanged, false);
        ZVCUtil.SetBindFunction(m_sbtnFinish, () => Close(bAnimate: true));
        ZVCUtil.SetBindFunction(m_sbtnUnitListAdd, OnExpandInventoryPopup);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglHideDeckedUnit, ToggleHideDeckedUnit);
        Object.Hide();
    }

    public void Open(bool bAnimate, ZVM_UNIT_TYPE targetType, ZVCUnitSortSystem.UnitListOptions sortOptions, DeckViewerOption option)
    {
        // Has to come first, because UpdateLoopScrollList does nothing until IsOpen is set.
        SlideIn(bAnimate, option);
        UpdateLoopScrollList(targetType, sortOptions);
    }

    public void Open(
        bool bAnimate,
        ZVM_UNIT_TYPE targetType,
        ZVCOperatorSortSystem.OperatorListOptions sortOptions,
        DeckViewerOption option
    )
    {
        SlideIn(bAnimate, option);
        UpdateLoopScrollList(targetType, sortOptions);
    }

    public void Close(bool bAnimate)
    {
        // Saved for the owner's callback, since the next statement resets the kind. The callback
        // therefore already sees a closed list.
        var shown = CurrentTargetUnitType;
        (IsOpen, CurrentTargetUnitType, m_ssActive, m_OperatorSortSystem) = (false, NUT_INVALID, null, null);
        m_SortUI.ResetUI(false);
        dOnClose?.Invoke(shown);
        // A slide-in may still be running and would pull against the slide-out.
        Tweens.Stop(Object);
        if (bAnimate)
        {
            // Hidden only at the end of the slide, so that the movement can be seen.
            Object.TweenAnchoredX(AwayWidths * Object.Size.X, SlideSeconds).Eased(Ease.OutCubic).Then(Object.Hide);
        }
        else
        {
            Object.Hide();
        }
    }

    /// <summary>Always of the units, whatever is listed.</summary>
    public void UpdateUnitCount() =>
        m_txtUnitCout.Text = ZVCUIDeckViewer.ZVMArmyData is { } army ? $"{army.GetCurrentUnitCount():N0}/{army.m_MaxUnitCount:N0}" : "";

    static void OnExpandInventoryPopup()
    {
        if (!ZVCUtil.TryOfferMoreRoom(ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT))
        {
            Prompts.Tell(nameof(ZVM_ERROR_CODE.NEC_FAIL_CANNOT_EXPAND_INVENTORY));
        }
    }

    void SlideIn(bool bAnimate, DeckViewerOption option)
    {
        Object.Show();
        if (!IsOpen)
        {
            // A slide-out may still be running, and it ends by hiding the panel that has just been
            // shown.
            Tweens.Stop(Object);
            // Without animation the panel is put at 0 at once, and the slide that follows goes
            // from 0 to 0.
            Object.AnchoredPosition = Object.AnchoredPosition with { X = bAnimate ? AwayWidths * Object.Size.X : 0 };
            Object.TweenAnchoredX(0, SlideSeconds).Eased(Ease.OutCubic);
        }

        (IsOpen, m_DeckViewerOptions) = (true, option);
        UpdateUnitCount();
    }
}
