using System.Numerics;

namespace Veltrane.Engine.Tests;

public class PlacementTests
{
    public PlacementTests() => World.Reset();

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"{expected} expected, {actual} found");

    [Fact]
    public void Anchors_follow_the_parent_at_once()
    {
        var parent = new SceneObject("parent") { SizeDelta = new Vector2(400, 200), Pivot = Vector2.Zero };
        var child = new SceneObject("child", parent);
        child.FillParent();
        child.OffsetMin = new Vector2(10, 20);
        child.OffsetMax = new Vector2(-30, -40);
        Assert.Equal(new Vector2(360, 140), child.Size);
        parent.SizeDelta = new Vector2(500, 300);
        Assert.Equal(new Vector2(460, 240), child.Size);
        Near(new Vector3(10 + 230, 20 + 120, 0), child.Position);
    }

    [Fact]
    public void A_new_parent_keeps_the_place_in_the_world_or_the_local_values()
    {
        var parent = new SceneObject("parent")
        {
            LocalPosition = new Vector3(5, 6, 7),
            LocalAngles = new Vector3(0, 0, 90),
            LocalScale = new Vector3(2),
        };
        var child = new SceneObject("child") { LocalPosition = new Vector3(1, 2, 3), LocalAngles = new Vector3(10, 20, 30) };
        var before = child.ToWorld(new Vector3(3, 4, 5));
        child.SetParent(parent);
        Near(before, child.ToWorld(new Vector3(3, 4, 5)));
        child.SetParent(null);
        child.LocalPosition = new Vector3(1, 0, 0);
        child.SetParent(parent, keepWorld: false);
        Near(new Vector3(5, 8, 7), child.Position);
    }

    [Fact]
    public void Who_looks_left_still_does_under_another_parent()
    {
        var floor = new SceneObject("floor") { LocalAngles = new Vector3(66.5f, 0, 45), LocalScale = new Vector3(2) };
        var held = new SceneObject("held") { LocalAngles = new Vector3(0, 30, 0) };
        var figure = new SceneObject("figure", floor)
        {
            LocalPosition = new Vector3(3, 4, 0),
            Rotation = Quaternion.Identity,
            LocalScale = new Vector3(-1.5f, 1, 1),
        };
        var hand = figure.ToWorld(new Vector3(10, 20, 0));

        figure.SetParent(held);
        Near(hand, figure.ToWorld(new Vector3(10, 20, 0)));
        figure.SetParent(floor);

        Near(new Vector3(-1.5f, 1, 1), figure.LocalScale);
        Near(Vector3.UnitX, figure.Right);
    }
}
