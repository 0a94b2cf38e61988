namespace Veltrane.Model;

/// <summary>The role of a unit; only the server's decides.</summary>
public enum ZVM_UNIT_CLASS_TYPE
{
    NCT_INVALID,
    NCT_UNIT,
    NCT_UNIT_CLIENT,
    NCT_UNIT_SERVER,
}
