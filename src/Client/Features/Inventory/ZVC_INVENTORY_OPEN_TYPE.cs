namespace Veltrane.Client;

/// <summary>What the inventory is opened for. The last three list all that the tables know, for developers.</summary>
public enum ZVC_INVENTORY_OPEN_TYPE
{
    NIOT_NORMAL,
    NIOT_EQUIP_SELECT,
    NIOT_ITEM_DEV,
    NIOT_EQUIP_DEV,
    NIOT_MOLD_DEV,
}
