namespace Veltrane.Client;

// In a crowd the gauges say less, but for whoever the pointer is on.
public sealed partial class ZVCGameClient
{
    ZVCUnitClient? pointedAt;

    public bool IsBrief(ZVCUnitClient unit) => Formation.IsCrowd && !ReferenceEquals(unit, pointedAt);

    /// <summary>Finds the nearest of those that stand under the pointer.</summary>
    void FindPointedAt()
    {
        pointedAt = null;
        if (!Formation.IsCrowd)
        {
            return;
        }

        var pointer = Input.PointerPosition;
        var at = ZVCCamera.GetScreenPosToWorldPos(pointer.X, pointer.Y);
        foreach (var unit in m_listZVMUnit)
        {
            if (unit is ZVCUnitClient { IsShown: true } shown && shown.IsAt(at.X, at.Y) && !(pointedAt?.BodyPoint.Z < shown.BodyPoint.Z))
            {
                pointedAt = shown;
            }
        }
    }
}
