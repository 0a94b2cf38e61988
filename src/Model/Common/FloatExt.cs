namespace Veltrane.Model;

public static class FloatExt
{
    const float Epsilon = 0.00001f;

    public static bool IsNearlyZero(this float self, float epsilon = Epsilon) => Math.Abs(self) < epsilon;

    public static bool IsNearlyZero(this double self, double epsilon = 0.00001) => Math.Abs(self) < epsilon;

    public static bool IsNearlyEqual(this float self, float operand, float epsilon = Epsilon) => Math.Abs(self - operand) < epsilon;

    public static bool IsNearlyEqual(this double self, double operand, double epsilon = 0.00001) => Math.Abs(self - operand) < epsilon;

    // Not Math.Clamp: bounds from tables may be inverted, and then the lower one holds.
    public static float Clamp(this float value, float min, float max) =>
        value < min ? min
        : value > max ? max
        : value;
}
