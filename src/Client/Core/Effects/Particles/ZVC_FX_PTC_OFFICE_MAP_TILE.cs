namespace Veltrane.Client;

/// <summary>Spreads the particles of its object as wide as a tile of the office map asks for.</summary>
public sealed class ZVC_FX_PTC_OFFICE_MAP_TILE : Component
{
    public SceneObject Reference = null!;
    public float DefaultTileSize = 200;
    public float DefaultShapeScale = 450;

    protected override void OnActivated() =>
        GetComponent<ParticleSystem>()?.ShapeScale = Math.Abs(DefaultTileSize - Reference.Size.X) + DefaultShapeScale;
}
