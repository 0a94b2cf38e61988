namespace Veltrane.Client;

public enum NPC_CONDITION
{
    NONE,

    /// <summary>Always holds; its value is the seconds between idle lines.</summary>
    IDLE_TIME,

    TOTAL_PAY,
}
