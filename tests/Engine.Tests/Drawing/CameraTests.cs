using System.Numerics;

namespace Veltrane.Engine.Tests;

public class CameraTests
{
    const float Near = 0.02f;

    public CameraTests() => World.Reset();

    [Theory]
    [InlineData(true, 0, 0)]
    [InlineData(false, 0, 0)]
    [InlineData(false, -20, 0)]
    [InlineData(false, 10, 35)]
    [InlineData(true, 0, 180)]
    public void A_point_on_the_screen_leads_back_to_the_world(bool orthographic, float turnX, float turnY)
    {
        var camera = Create(orthographic);
        camera.Object.LocalAngles = new Vector3(turnX, turnY, 0);
        camera.Viewport = new Rect(0.1f, 0, 0.8f, 1);
        var world = camera.Object.Position + (camera.Forward * 700) + new Vector3(40, -25, 10);

        var screen = camera.WorldToScreen(world);

        Assert.InRange((camera.ScreenToWorld(screen) - world).Length(), 0, Near);
        var clip = Vector4.Transform(new Vector4(world, 1), camera.WorldToClip);
        var seen = ((new Vector2(clip.X, clip.Y) / clip.W) + Vector2.One) / 2;
        Assert.InRange(
            ((camera.Viewport.Min + (seen * camera.Viewport.Size)) * Screen.Size - new Vector2(screen.X, screen.Y)).Length(),
            0,
            Near
        );
    }

    [Fact]
    public void Right_up_and_away_are_where_they_belong()
    {
        var camera = Create(orthographic: false);

        Assert.Equal(new Vector2(960, 540), Flat(camera.WorldToScreen(Vector3.Zero)));
        // At a distance of 1,000 a unit is a pixel of the reference.
        Assert.InRange((Flat(camera.WorldToScreen(new Vector3(300, 200, 0))) - new Vector2(1260, 740)).Length(), 0, Near);
        Assert.True(camera.WorldToScreen(new Vector3(300, 0, 1000)).X < 1260);
        // Turned upwards like the board's camera, it sees the middle lower on the screen.
        camera.Object.LocalAngles = new Vector3(-20, 0, 0);
        Assert.True(camera.Forward.Y > 0);
        Assert.True(camera.WorldToScreen(Vector3.Zero).Y < 540);
    }

    [Fact]
    public void The_ray_of_a_screen_point_meets_what_is_seen_there()
    {
        var camera = Create(orthographic: false);
        var seen = new Vector3(120, -260, 70);

        var ray = camera.ScreenToRay(Flat(camera.WorldToScreen(seen)));

        Assert.InRange(Vector3.Cross(seen - ray.Origin, ray.Direction).Length(), 0, 0.1f);
    }

    static Camera Create(bool orthographic)
    {
        var camera = new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -1000) }.AddComponent<Camera>();
        camera.Orthographic = orthographic;
        return camera;
    }

    static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
