using System.Numerics;

namespace Veltrane.Client;

public static partial class ZVC_FX_TWEEN
{
    /// <summary>
    /// Eased values from the time passed t, the start b, the change c and the duration d. Nothing is clamped. Each family is written
    /// once, as a way from 0 to 1; its other kinds are mirrored and joined from that.
    /// </summary>
    public static class Equations
    {
        const float ShortestDuration = 0.0000001f;
        const float Overshoot = 1.70158f;

        static readonly EaseDelegate[] methods =
        [
            Scaled(static u => u),
            .. Family(static u => u * u),
            .. Family(static u => u * u * u),
            .. Family(static u => u * u * u * u),
            .. Family(static u => u * u * u * u * u),
            .. Family(static u => 1 - MathF.Cos(u * MathF.PI / 2)),
            .. Kinds(ExpoIn, ExpoOut, ExpoInOut),
            .. Family(static u => 1 - MathF.Sqrt(1 - (u * u))),
            .. Family(static u => Elastic(u, 0.3f), static u => Elastic(u, 0.45f)),
            .. Family(static u => Back(u, Overshoot), static u => Back(u, Overshoot * 1.525f)),
            .. Family(static u => 1 - Bounce(1 - u)),
        ];

        public delegate float EaseDelegate(float t, float b, float c, float d);

        public static float ChangeFloat(float t, float b, float c, float d, Ease ease) =>
            methods[(int)ease](t, b, c, d > 0 ? d : ShortestDuration);

        public static Vector3 ChangeVector(float t, Vector3 b, Vector3 c, float d, Ease ease) => b + (c * ChangeFloat(t, 0, 1, d, ease));

        static EaseDelegate Scaled(Func<float, float> way) => (t, b, c, d) => b + (c * way(t / d));

        /// <param name="easeIn">The kind that starts slowly.</param>
        /// <param name="half">The same for the kind that is slow at both ends, where that has constants of its own.</param>
        static EaseDelegate[] Family(Func<float, float> easeIn, Func<float, float>? half = null)
        {
            half ??= easeIn;
            return Kinds(easeIn, u => 1 - easeIn(1 - u), u => u < 0.5f ? half(2 * u) / 2 : 1 - (half(2 - (2 * u)) / 2));
        }

        static EaseDelegate[] Kinds(Func<float, float> easeIn, Func<float, float> easeOut, Func<float, float> easeInOut) =>
            [
                Scaled(easeIn),
                Scaled(easeOut),
                Scaled(easeInOut),
                Scaled(u => u < 0.5f ? easeOut(2 * u) / 2 : (1 + easeIn((2 * u) - 1)) / 2),
            ];

        // A power of two never reaches 0: the thousandths bring the curves closer to their ends.
        static float ExpoIn(float u) => u.IsNearlyZero() ? 0 : MathF.Pow(2, 10 * (u - 1)) - 0.001f;

        static float ExpoOut(float u) => u == 1 ? 1 : 1.001f * (1 - MathF.Pow(2, -10 * u));

        static float ExpoInOut(float u) =>
            u == 1 ? 1
            : u < 0.5f ? ExpoIn(2 * u) / 2
            : 1.0005f * (2 - MathF.Pow(2, -10 * ((2 * u) - 1))) / 2;

        static float Elastic(float u, float period) =>
            u.IsNearlyZero() ? 0
            : u == 1 ? 1
            : -MathF.Pow(2, 10 * (u - 1)) * MathF.Sin((u - 1 - (period / 4)) * MathF.Tau / period);

        static float Back(float u, float overshoot) => u * u * (((overshoot + 1) * u) - overshoot);

        static float Bounce(float u)
        {
            var (lowest, height) = (u * 2.75f) switch
            {
                < 1 => (0, 0),
                < 2 => (1.5f, 0.75f),
                < 2.5f => (2.25f, 0.9375f),
                _ => (2.625f, 0.984375f),
            };
            var away = u - (lowest / 2.75f);
            return (7.5625f * away * away) + height;
        }
    }
}
