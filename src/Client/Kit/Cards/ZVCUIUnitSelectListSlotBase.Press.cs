namespace Veltrane.Client;

/// <remarks>
/// A list may fill its cards anew between press and release, and in another order. The click still goes to whoever was pressed, wherever
/// the list shows it now.
/// </remarks>
public abstract partial class ZVCUIUnitSelectListSlotBase
{
    (eUnitSlotMode Mode, long? Uid, int? Kind) shown;

    /// <summary>Without a press the same as what is shown: lessons click a card without touching it.</summary>
    (eUnitSlotMode Mode, long? Uid, int? Kind) pressed;

    /// <summary>Null once the list shows it no more.</summary>
    ZVCUIUnitSelectListSlotBase? PressedCard =>
        pressed == shown
            ? this
            : Object
                .Parent?.Children.Where(static beside => beside.ActiveSelf)
                .Select(static beside => beside.GetComponent<ZVCUIUnitSelectListSlotBase>())
                .FirstOrDefault(card => card?.shown == pressed);

    void InitPress()
    {
        m_cbtnSlot.PointerDown.Add(_ => pressed = shown);
        ZVCUtil.SetBindFunction(m_cbtnSlot, () => PressedCard?.OnClick());
    }

    void BeginShowing(eUnitSlotMode mode, long? uid, int? kind)
    {
        shown = (mode, uid, kind);
        if (m_cbtnSlot.GetButtonState() != ZVCUIComStateButtonBase.ButtonState.Pressed)
        {
            pressed = shown;
        }
    }
}
