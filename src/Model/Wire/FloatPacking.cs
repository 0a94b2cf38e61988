namespace Veltrane.Model;

/// <summary>Floats as whole hundredths, truncated toward zero.</summary>
public static class FloatPacking
{
    public static uint FloatToLow(float value) => (uint)(int)(value * 100f);

    public static float LowToFloat(uint value) => (int)value * 0.01f;
}
