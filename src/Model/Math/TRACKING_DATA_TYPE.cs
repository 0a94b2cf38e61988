namespace Veltrane.Model;

/// <summary>The curve along which a tracking value runs to its target.</summary>
public enum TRACKING_DATA_TYPE
{
    TDT_INVALID = 0,
    TDT_NORMAL = 1,
    TDT_FASTER = 2,
    TDT_SLOWER = 3,
    TDT_SIN = 4,
    TDT_SIN_PLUS = 5,
    TDT_SIN_PLUS_FAST = 6,
    TDT_SIN_PLUS_FAST2 = 7,
    TDT_SIN_PLUS_FAST4 = 8,
    TDT_BACK_OUT = 9,
    TDT_BOUNCE_OUT = 10,
}
