using System.Numerics;

namespace Veltrane.Client;

public sealed class ZVCUIComLoopScrollHotkey : ScrollHotkeys<LoopingList>
{
    public static void AddHotkey(LoopingList? sr, ZVCUIBase? uiRoot) => AddTo<ZVCUIComLoopScrollHotkey>(sr, uiRoot);

    protected override void Move(LoopingList list, Vector2 distance) => list.MoveContent(distance);
}
