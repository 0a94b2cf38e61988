namespace Veltrane.Client;

/// <summary>The panel of one tab of the options.</summary>
public abstract class ZVCUIGameOptionContentBase : Component
{
    /// <summary>The scene manager, which holds them, is older than any screen.</summary>
    internal static ZVCGameOptionData Options => ZVCScenManager.GetScenManager()!.GetGameOptionData();

    /// <summary>Binds the controls, once.</summary>
    public abstract void Init();

    /// <summary>Shows the options as they are now.</summary>
    public abstract void SetContent();

    public virtual bool Processhotkey(HotkeyEventType eventType) => false;

    protected static string Text(string key) => ZVCStringTable.GetString(key);

    protected static string[] Texts(params string[] keys) => [.. keys.Select(Text)];

    protected static void Bind(ZVCUIComToggle toggle, Action<bool> changed) => ZVCUtil.SetToggleValueChangedDelegate(toggle, changed);

    protected static void Bind(ZVCUIComStateButton button, Action click) => ZVCUtil.SetBindFunction(button, click);

    /// <summary>Sets the toggle without running its handler.</summary>
    protected static void Show(ZVCUIComToggle toggle, bool isOn) => toggle.Select(isOn, bForce: true);
}
