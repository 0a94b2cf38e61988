/*
 * Checks the static battle camera: how far it may move within a map, and how a running track
 * treats new positions. The stage is a field, so it exists before the constructor calls Init, and
 * Dispose ends the battle before the stage goes.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

public sealed class CameraTests : IDisposable
{
    readonly UiStage stage = new();

    public CameraTests() => ZVCCamera.Init();

    public void Dispose()
    {
        ZVCCamera.BattleEnd();
        stage.Dispose();
    }

    /// <summary>
    /// Zooming from 500 to 400 widens the vertical limits by 100 on both sides: 100 becomes 200 and
    /// -50 becomes -150.
    /// </summary>
    [Theory]
    [InlineData(-300, 300, 5000, 0, 0, 0)] // narrower than the view: always its middle
    [InlineData(-3000, 3000, 0, 900, 0, 200)] // zoomed in by 100: so much higher than the map's own 100
    [InlineData(-3000, 3000, 0, -900, 0, -150)]
    public void The_battle_camera_stays_within_the_map(float minX, float maxX, float x, float y, float expectedX, float expectedY)
    {
        ZVCCamera.InitBattle(minX, maxX, -50, 100, 500, 500);
        ZVCCamera.SetZoom(400, bTrackingStop: true);
        ZVCCamera.SetPos(x, y, -1000, bTrackingStop: true, bForce: false);
        ZVCCamera.Update(0.02f);

        var seen = ZVCCamera.GetCamera()!.Object.Position;
        Assert.Equal((expectedX, expectedY), (seen.X, seen.Y));
    }

    [Fact]
    public void A_track_keeps_what_it_is_not_asked_to_change()
    {
        ZVCCamera.SetPos(10, 20, -1000, bTrackingStop: true, bForce: true);
        // -1 leaves an axis as it is, so only y travels, to 80, while x stays 10 and z stays
        // -1000.
        ZVCCamera.TrackingPos(1, -1, 80, -1);
        // Neither stops the track nor forces the position, so it must not pull the camera to the
        // origin.
        ZVCCamera.SetPos(0, 0, 0, bTrackingStop: false, bForce: false);
        // Sixty steps of 0.02 make 1.2 seconds, enough for the track to arrive.
        for (var i = 0; i < 60; i++)
        {
            ZVCCamera.Update(0.02f);
        }

        Assert.Equal(new Vector3(10, 80, -1000), ZVCCamera.GetCamera()!.Object.Position);
    }
}
