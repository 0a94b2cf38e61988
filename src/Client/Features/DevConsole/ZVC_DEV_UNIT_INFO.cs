namespace Veltrane.Client;

/// <summary>What is written above the units of a battle.</summary>
public enum ZVC_DEV_UNIT_INFO
{
    BASICINFO,
    STAT,
    STATE,
    BUFF,
}
