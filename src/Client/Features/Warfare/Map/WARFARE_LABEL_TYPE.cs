namespace Veltrane.Client;

/// <summary>What a number on a tile counts down.</summary>
public enum WARFARE_LABEL_TYPE
{
    NONE,
    ENTER,
    HOLD,
    SUMMON,
}
