namespace Veltrane.Client;

/// <summary>A single popup. It leaves what lies under it in sight, and the top bar as it is, unless it says otherwise.</summary>
public abstract class Popup<T> : SingleScreen<T>
    where T : Popup<T>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    /// <summary>Closes first, so that the answer may open the popup again. A second click finds it closed and does nothing.</summary>
    protected void CloseThen(Action? answer)
    {
        if (IsOpen)
        {
            Close();
            answer?.Invoke();
        }
    }

    protected static void Bind(ZVCUIComStateButton? button, Action click, HotkeyEventType hotkey = HotkeyEventType.None)
    {
        ZVCUtil.SetBindFunction(button, click);
        ZVCUtil.SetHotkey(button, hotkey);
    }
}
