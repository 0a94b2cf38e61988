/*
 * Adds a number to a slot's clicks by putting OnSlotClick between the slot and the screen's
 * listener: after SetData with 3, a click arrives with 3 as its last argument.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>Stands beside a slot, and hands a number of the screen's choice back with each click.</summary>
public sealed class ZVCUISlotCustomData : Component
{
    int m_Data;
    OnClick? dOnClick;

    public delegate void OnClick(SlotData? slotData, bool bLocked, int data);

    /// <summary>
    /// Looked up once and then kept; the slot must be found by GetComponent, as the callers use it
    /// unchecked.
    /// </summary>
    public ZVCUISlot Slot => field ??= GetComponent<ZVCUISlot>()!;

    public void Init() => Slot.Init();

    public void SetData(int data, SlotData slotData, bool bShowName, bool bShowNumber, bool bEnableLayoutElement, OnClick? onClick)
    {
        Slot.SetData(slotData, bShowName, bShowNumber, bEnableLayoutElement, OnSlotClick);
        (m_Data, dOnClick) = (data, onClick);
    }

    public void SetData(int data, SlotData slotData, bool bEnableLayoutElement = true, OnClick? onClick = null) =>
        SetData(data, slotData, bShowName: false, WillShowCount(slotData), bEnableLayoutElement, onClick);

    /// <summary>
    /// Puts the forwarder back in case the slot has dropped it, and keeps the number from the last
    /// SetData.
    /// </summary>
    public void SetOnClick(OnClick? onClick)
    {
        Slot.SetOnClick(OnSlotClick);
        dOnClick = onClick;
    }

    void OnSlotClick(SlotData? slotData, bool bLocked) => dOnClick?.Invoke(slotData, bLocked, m_Data);
}
