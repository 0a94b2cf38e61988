/*
 * Scrolls a LoopingList by held keys through its own MoveContent, and can call back after each
 * move.
 */
using System.Numerics;

namespace Veltrane.Client;

public sealed class ZVCUIComLoopScrollHotkey : ScrollHotkeys<LoopingList>
{
    public static void AddHotkey(LoopingList? sr, ZVCUIBase? uiRoot, Action? onScroll = null) =>
        AddTo<ZVCUIComLoopScrollHotkey>(sr, uiRoot, onScroll);

    protected override void Move(LoopingList list, Vector2 distance) => list.MoveContent(distance);
}
