using System.Reflection;

namespace Veltrane.Client;

/// <summary>
/// A screen of which there is one: made from its <see cref="ScreenLayoutAttribute"/> when it is first asked for, and forgotten when the
/// manager unloads it. It fills the window; what does not is a <see cref="Popup{T}"/> or an overlay.
/// </summary>
#pragma warning disable CA1000 // Callers name the screen, never this class: ZVCUITooltip.Instance.
public abstract class SingleScreen<T> : ZVCUIBase
    where T : SingleScreen<T>
{
    static T? m_Instance;
    static string? m_ChosenAsset;

    /// <summary>None only where its layout cannot be loaded.</summary>
    public static T? Instance => LoadedInstance ?? Make();

    /// <summary>The screen if somebody has made it already.</summary>
    public static T? LoadedInstance => m_Instance is { IsDestroyed: false } ? m_Instance : null;

    /// <summary>The screen while it is open; for handlers, which refresh it but must not load it.</summary>
    public static T? OpenedInstance => LoadedInstance is { IsOpen: true } screen ? screen : null;

    public static bool HasInstance => LoadedInstance is not null;

    public static bool IsInstanceOpen => OpenedInstance is not null;

    public override eMenutype eUIType => eMenutype.FullScreen;

    internal static ScreenLayoutAttribute Source =>
        typeof(T).GetCustomAttribute<ScreenLayoutAttribute>() ?? throw new InvalidOperationException($"{typeof(T).Name} names no layout");

    public static void CheckInstanceAndClose() => OpenedInstance?.Close();

    /// <summary>For a loading scene: once the record's load is complete, <see cref="Instance"/> does not wait for files.</summary>
    public static ZVCUIManager.LoadedUIData OpenNewInstanceAsync() => Load(bAsync: true);

    public override void CloseInternal() => Object.Hide();

    /// <summary>Runs once, before the first caller gets the screen: the place to bind its buttons. Then it is hidden until it opens.</summary>
    protected virtual void InitUI() { }

    /// <summary>For a screen with more than one layout: the next instance has this one, and one with another gives way now.</summary>
    protected static void ChooseLayout(string asset)
    {
        if (asset != (m_ChosenAsset ?? Source.Asset))
        {
            ZVCUIManager.CloseInstance(LoadedInstance);
            m_ChosenAsset = asset;
        }
    }

    /// <summary>For the few screens that can lie on top of themselves: one that is not open, made if need be.</summary>
    protected static T? MakeAnother(string? asset = null) => Initialise(Load(bAsync: false, asset).GetInstance<T>());

    static ZVCUIManager.LoadedUIData Load(bool bAsync, string? asset = null)
    {
        var source = Source;
        var layer = ZVCUIManager.GetUIBaseRect(source.Layer);
        return ZVCUIManager.OpenNewInstance<T>(source.Bundle, asset ?? source.Asset, layer, CleanupInstance, bAsync);
    }

    static T? Make()
    {
        m_Instance = Load(bAsync: false, m_ChosenAsset).GetInstance<T>();
        return Initialise(m_Instance);
    }

    static T? Initialise(T? screen)
    {
        screen?.InitialiseOnce(() =>
        {
            screen.InitUI();
            screen.Object.SetActive(screen.IsOpen);
        });
        return screen;
    }

    /// <summary>It is destroyed only when the frame ends, and may not be the one that is kept here: there can be another.</summary>
    static void CleanupInstance() => m_Instance = ZVCUIManager.Holds(m_Instance) ? m_Instance : null;
}
