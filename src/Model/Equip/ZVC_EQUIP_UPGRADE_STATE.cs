namespace Veltrane.Model;

/// <summary>What keeps a piece of equipment from being upgraded.</summary>
public enum ZVC_EQUIP_UPGRADE_STATE
{
    NONE,
    UPGRADABLE,
    NEED_ENHANCE,
    NEED_PRECISION,
    NOT_HAVE,
}
