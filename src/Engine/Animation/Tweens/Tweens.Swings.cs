/*
 * Works out all offsets of a shake or punch up front, then hands them with the read and write
 * callbacks to a SwingTween, which Add puts on the running list. The randomness is drawn once per
 * call, so the array stays fixed afterwards.
 */
using System.Numerics;

namespace Veltrane.Engine;

public static partial class Tweens
{
    /// <summary>Shakes any value of the owner's, such as a texture's offset, and brings it back.</summary>
    public static Tween Shake<T>(T owner, float seconds, in Shake shake, Func<T, Vector3> read, Action<T, Vector3> write)
        where T : class
    {
        var swings = new Vector3[SwingCount(shake.Vibrato, seconds)];
        var direction = Random.Shared.NextSingle() * MathF.Tau;
        for (var i = 0; i < swings.Length; i++)
        {
            var left = shake.FadesOut ? 1 - (i / (float)swings.Length) : 1;
            var miss = (Random.Shared.NextSingle() - 0.5f) * 2 * shake.Randomness * MathF.PI / 180;
            // Half a turn plus the miss, so each swing points roughly opposite the last;
            // Randomness is the largest miss in degrees either way.
            direction += MathF.PI + miss;

            // Depth has no part in the direction, but shakes along when it has a strength.
            var depth = (i % 2 == 0 ? 1 : -1) * MathF.Cos(miss);
            swings[i] = new Vector3(MathF.Cos(direction), MathF.Sin(direction), depth) * shake.Strength * left;
        }

        return Add(new SwingTween<T>(owner, seconds, swings, read, write));
    }

    public static Tween Punch<T>(
        T owner,
        Vector3 push,
        float seconds,
        int vibrato,
        float elasticity,
        Func<T, Vector3> read,
        Action<T, Vector3> write
    )
        where T : class
    {
        var swings = new Vector3[SwingCount(vibrato, seconds)];
        for (var i = 0; i < swings.Length; i++)
        {
            var left = 1 - (i / (float)swings.Length);
            // Push 10, four swings and elasticity 0.5 give 10, -3.75, 5, -1.25.
            swings[i] = push * left * (i % 2 == 0 ? 1 : -Math.Clamp(elasticity, 0, 1));
        }

        return Add(new SwingTween<T>(owner, seconds, swings, read, write));
    }

    /// <summary>
    /// Vibrato is swings per second, cut to whole ones: 10 over 0.35 seconds gives 3.
    /// </summary>
    static int SwingCount(int vibrato, float seconds) => Math.Clamp((int)(vibrato * seconds), 2, 1000);
}
