namespace Veltrane.Client;

public static partial class ZVCUIManager
{
    /// <summary>The top bar.</summary>
    public static ZVCUIUpsideMenu? ZVCUIUpsideMenu { get; private set; }

    /// <summary>Lets the topmost screen that has a wish say how the top bar looks.</summary>
    public static void UpdateUpsideMenu()
    {
        if (m_stkUI.FindLast(static ui => ui.eUpsideMenuMode != ZVCUIUpsideMenu.eMode.Invalid) is { } screen)
        {
            SetUpsideMenuState(screen);
        }
    }

    public static void SetUpsideMenuState(ZVCUIBase targetUI)
    {
        var mode = targetUI.eUpsideMenuMode;
        switch (mode)
        {
            case ZVCUIUpsideMenu.eMode.Invalid:
                break;
            case ZVCUIUpsideMenu.eMode.Disable:
                ZVCUIUpsideMenu?.Close();
                break;
            default:
                // Resources above a popup leave the title to the screen behind it.
                var titled =
                    mode == ZVCUIUpsideMenu.eMode.ResourceOnly && s_currentFullScreenUIBase is { IsDestroyed: false } current
                        ? current
                        : targetUI;

                // A screen without a name has that of the one behind it, also after another has lain over both.
                titled = m_stkUI.TakeWhile(ui => ui != titled).Append(titled).LastOrDefault(static ui => ui.MenuName.Length > 0) ?? titled;
                ZVCUIUpsideMenu?.Open(
                    targetUI.UpsideMenuShowResourceList,
                    mode,
                    titled.MenuName,
                    targetUI.GuideTempletID,
                    targetUI.DisableSubMenu
                );

                // What the popup shows of the player's things lies above it, but below others that have come since.
                foreach (var later in m_stkUI.SkipWhile(ui => ui != targetUI).Skip(1))
                {
                    later.Object.MakeLast();
                }

                break;
        }
    }
}
