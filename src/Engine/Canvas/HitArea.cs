namespace Veltrane.Engine;

/// <summary>Draws nothing and is only there to be hit.</summary>
public class HitArea : Graphic
{
    public override void Draw(DrawList list, in Color tint) { }
}
