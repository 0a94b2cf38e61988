/*
 * Opens a small layout on the overlay that names one or more keys over a button or list. The
 * public overloads turn key types into text and pass it to the private one, which opens the
 * layout, places it and sets its label. Each display closes itself in OnFrame as soon as
 * ShowHotkey is no longer held, so callers need not keep or close it.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Names the key of a button or list while the player holds the key that asks for it.</summary>
public sealed class ZVCUIComHotkeyDisplay : Component
{
    const string ASSET_BUNDLE_NAME = "AB_UI_ZVM_UI_HOTKEY";
    const string ASSET_NAME = "ZVM_UI_HOTKEY";

    /// <summary>On a lower button the key would hide the word or icon, so it hangs on the edge.</summary>
    const float ButtonHeight = 100;

    /// <summary>
    /// Stored right after opening, because OnFrame needs it to close the display.
    /// </summary>
    ZVCAssetInstanceData? m_ZVCAssetInstanceData;

    public Label? m_lbText;

    public static void OpenInstance(SceneObject? parent, HotkeyEventType type) => OpenInstance(parent, [type]);

    public static void OpenInstance(SceneObject? parent, IReadOnlyList<HotkeyEventType> types) =>
        OpenInstance(parent, MakeHotkeyString(types));

    /// <summary>
    /// Without an input manager the hint opens with empty text.
    /// </summary>
    public static void OpenInstance(SceneObject? parent, InGamehotkeyEventType type) =>
        OpenInstance(parent, ZVCInputManager.GetInputManager()?.GetHotkeyString(type) ?? "");

    static void OpenInstance(SceneObject? parent, string keys)
    {
        // Covers null as well as an inactive object. The overload for lists relies on this: it
        // passes null when there are no keys to show.
        if (parent is not { IsActive: true })
        {
            return;
        }

        var made = ZVCAssetResourceManager.OpenInstance<Layout>(
            ASSET_BUNDLE_NAME,
            ASSET_NAME,
            parent: ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIOverlay)
        );
        if (made?.m_Instant?.GetComponent<ZVCUIComHotkeyDisplay>() is { } display)
        {
            display.m_ZVCAssetInstanceData = made;
            // The display hangs on the overlay and not on the parent, so it needs a world
            // position. It is set once and does not follow a parent that moves later.
            display.Object.Position = PlaceOn(parent);
            ZVCUtil.SetLabelText(display.m_lbText, keys);
        }
    }

    /// <summary>The keys that scroll a list, over what shows it.</summary>
    public static void OpenInstance(ScrollArea? list, SceneObject? place = null)
    {
        if (list is { IsDestroyed: false })
        {
            // The order here is the order in which the keys appear in the text.
            HotkeyEventType[] types = (list.Horizontal, list.Vertical) switch
            {
                (true, true) => [HotkeyEventType.Left, HotkeyEventType.Down, HotkeyEventType.Up, HotkeyEventType.Right],
                (true, false) => [HotkeyEventType.Left, HotkeyEventType.Right],
                (false, true) => [HotkeyEventType.Down, HotkeyEventType.Up],
                _ => [],
            };
            // A place given by the caller comes first, then the viewport, then the list's own
            // object. A list that scrolls neither way gets no hint.
            OpenInstance(types.Length > 0 ? place ?? list.Viewport ?? list.Object : null, types);
        }
    }

    /// <summary>
    /// Keys without text are left out before joining, so no stray spaces remain. With no input
    /// manager the result is an empty string.
    /// </summary>
    public static string MakeHotkeyString(IReadOnlyList<HotkeyEventType> types) =>
        string.Join(
            " ",
            types
                .Select(static type => ZVCInputManager.GetInputManager()?.GetHotkeyString(type))
                .Where(static key => !string.IsNullOrEmpty(key))
        );

    /// <summary>
    /// A parent 60 high gets the hint at the middle of its Rect.Min.Y edge; one of exactly 100 or
    /// more gets it at its centre.
    /// </summary>
    static Vector3 PlaceOn(SceneObject parent) =>
        parent.Size.Y < ButtonHeight ? parent.ToWorld(new Vector3(parent.Rect.Center.X, parent.Rect.Min.Y, 0)) : parent.GetCenterWorldPos();

    protected override void OnFrame()
    {
        if (!ZVCInputManager.IsHotkeyPressed(HotkeyEventType.ShowHotkey))
        {
            ZVCAssetResourceManager.CloseInstance(m_ZVCAssetInstanceData);
        }
    }
}
