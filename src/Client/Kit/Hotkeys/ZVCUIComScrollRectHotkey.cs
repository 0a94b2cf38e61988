/*
 * Scrolls a ScrollView by held keys, adding each frame's distance to the anchored position of its
 * content.
 */
using System.Numerics;

namespace Veltrane.Client;

public sealed class ZVCUIComScrollRectHotkey : ScrollHotkeys<ScrollView>
{
    public static void AddHotkey(ScrollView? sr, ZVCUIBase? uiRoot) => AddTo<ZVCUIComScrollRectHotkey>(sr, uiRoot);

    /// <summary>
    /// Content is not null here, since OnFrame checks it before calling.
    /// </summary>
    protected override void Move(ScrollView list, Vector2 distance) => list.Content!.AnchoredPosition += distance;
}
