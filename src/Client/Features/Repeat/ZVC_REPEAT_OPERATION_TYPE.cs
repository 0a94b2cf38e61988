namespace Veltrane.Client;

public enum ZVC_REPEAT_OPERATION_TYPE
{
    NROT_NONE,
    NROT_WARFARE,
    NROT_DUNGEON,
}
