using System.Numerics;

namespace Veltrane.Client;

/// <summary>One act on an episode's map.</summary>
public sealed class ZVCUIStageViewerAct : Component
{
    /// <summary>In the order of the stages.</summary>
    public List<ZVCUIEPActDungeonSlot> m_lstItemSlot = [];

    /// <returns>Where the furthest open stage lies between the first slot (0) and the last (1), along the axes that scroll.</returns>
    public Vector2 SetData(ZVMActTemplet act, Action<ZVMStageTemplet> onSelected, EPISODE_SCROLL_TYPE scrollType)
    {
        var origin = m_lstItemSlot[0].Object.LocalPosition;
        var (extent, reach) = (m_lstItemSlot[^1].Object.LocalPosition - origin, Vector3.Zero);
        foreach (var (i, slot) in m_lstItemSlot.Index())
        {
            if (act.Stages.ElementAtOrDefault(i) is not { } stage || !ZVCUIEPActDungeonSlot.IsListed(stage))
            {
                slot.Object.Hide();
                continue;
            }

            slot.SetData(stage, i, onSelected);
            reach = slot.CheckLock() ? reach : slot.Object.LocalPosition - origin;
        }

        return new(
            scrollType == EPISODE_SCROLL_TYPE.VERTICAL || extent.X == 0 ? 0 : reach.X / extent.X,
            scrollType == EPISODE_SCROLL_TYPE.HORIZONTAL || extent.Y == 0 ? 0 : reach.Y / extent.Y
        );
    }
}
