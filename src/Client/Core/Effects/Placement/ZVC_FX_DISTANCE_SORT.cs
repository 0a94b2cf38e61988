namespace Veltrane.Client;

/// <summary>Keeps its object so far behind its parent, whichever way that faces; a negative distance is in front.</summary>
public sealed class ZVC_FX_DISTANCE_SORT : Component
{
    PlaceWatch place;

    public float Distance;

    public void SetDistance(float distance) => (Distance, place) = (distance, default);

    protected override void OnFrame()
    {
        if (Object.Parent is not null && place.HasChanged(Object))
        {
            SetPosition();
            place.Note(Object);
        }
    }

    protected override void OnDestroyed() => Object.LocalPosition = Object.LocalPosition with { Z = 0 };

    void SetPosition() => Object.LocalPosition = Object.LocalPosition with { Z = Object.Forward.Z < 0 ? -Distance : Distance };
}
