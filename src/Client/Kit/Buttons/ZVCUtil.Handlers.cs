namespace Veltrane.Client;

/// <remarks>The new listener takes the place of all that code added before. Those that the layout names stay.</remarks>
public static partial class ZVCUtil
{
    public static void SetButtonClickDelegate(ZVCUIComStateButton? button, Action call) => SetBindFunction(button, call);

    public static void SetButtonClickDelegate(ZVCUIComStateButton? button, Action<int> call) => Replace(button?.PointerClickWithData, call);

    public static void SetButtonClickDelegate(ZVCUIComToggle? toggle, Action<bool> call) => SetToggleValueChangedDelegate(toggle, call);

    public static void SetToggleValueChangedDelegate(ZVCUIComToggle? toggle, Action<bool> call) => Replace(toggle?.OnValueChanged, call);

    public static void SetSliderValueChangedDelegate(Slider? slider, Action<float> call) => Replace(slider?.ValueChanged, call);

    /// <summary>Without a function the button does nothing any more.</summary>
    public static void SetBindFunction(ZVCUIComStateButton? btn, Action? bindFunc) => Replace(btn?.PointerClick, bindFunc);

    public static void SetEventTriggerDelegate(
        PointerTriggers? evtTrigger,
        Action<PointerEventData>? call,
        PointerEventKind type,
        bool bInit
    )
    {
        if (evtTrigger is not { IsDestroyed: false } || call is null)
        {
            return;
        }

        if (bInit)
        {
            evtTrigger.Clear();
        }

        evtTrigger.Add(type, call);
    }

    /// <summary>A tap, and nothing else.</summary>
    public static void SetEventTriggerDelegate(PointerTriggers? evtTrigger, Action call) =>
        SetEventTriggerDelegate(evtTrigger, _ => call(), PointerEventKind.PointerClick, bInit: true);

    public static void SetHotkey(
        ZVCUIComStateButtonBase? btn,
        HotkeyEventType hotkeyEvent,
        ZVCUIBase? uiBase = null,
        bool bUpDownEvent = false
    ) => btn?.SetHotkey(hotkeyEvent, uiBase, bUpDownEvent);

    /// <summary>The direction keys scroll the list while its screen is the topmost one.</summary>
    /// <param name="onScroll">For lists that load the rest of their entries when somebody scrolls.</param>
    public static void SetScrollHotKey(LoopingList? loopScroll, ZVCUIBase? uiRoot = null, Action? onScroll = null) =>
        ZVCUIComLoopScrollHotkey.AddHotkey(loopScroll, uiRoot, onScroll);

    public static void SetScrollHotKey(ScrollView? sr, ZVCUIBase? uiRoot = null) => ZVCUIComScrollRectHotkey.AddHotkey(sr, uiRoot);

    static void Replace(ListenerList? listeners, Action? call)
    {
        listeners?.RemoveAll();
        if (call is not null)
        {
            listeners?.Add(call);
        }
    }

    static void Replace<T>(ListenerList<T>? listeners, Action<T> call)
    {
        listeners?.RemoveAll();
        listeners?.Add(call);
    }
}
