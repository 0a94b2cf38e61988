/*
 * Start puts the camera at its distance with bloom off; each Update then begins a new ten-second
 * move if none is running, and steps the bloom.
 */
namespace Veltrane.Client;

/// <summary>Keeps a quiet scene's backdrop alive: the camera drifts from place to place.</summary>
sealed class WanderingCamera
{
    const float Distance = -1000;
    const float WidestDrift = 50;
    const float DeepestDrift = 100;
    const float Seconds = 10;

    readonly WanderingBloom bloom = new();

    public static void Start()
    {
        ZVCCamera.EnableBloom(false);
        ZVCCamera.SetPos(0, 0, Distance, true, true);
    }

    public static void Drift()
    {
        if (!ZVCCamera.IsTrackingCameraPos())
        {
            // Targets are drawn around the starting point, not the present position, so drifts do
            // not add up: x and y stay within 50 of 0, z between -1000 and -900.
            ZVCCamera.TrackingPos(
                Seconds,
                Between(-WidestDrift, WidestDrift),
                Between(-WidestDrift, WidestDrift),
                Distance + Between(0, DeepestDrift)
            );
        }
    }

    public void Update()
    {
        Drift();
        bloom.Update();
    }

    static float Between(float least, float most) => least + (Random.Shared.NextSingle() * (most - least));
}
