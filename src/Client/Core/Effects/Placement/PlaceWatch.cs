namespace Veltrane.Client;

/// <summary>Tells whether an object has moved, turned or changed its size since it was last noted.</summary>
struct PlaceWatch
{
    int? seen;

    public readonly bool HasChanged(SceneObject target) => seen != target.PlaceVersion;

    public void Note(SceneObject target) => seen = target.PlaceVersion;
}
