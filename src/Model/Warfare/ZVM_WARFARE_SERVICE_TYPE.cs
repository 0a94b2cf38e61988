namespace Veltrane.Model;

public enum ZVM_WARFARE_SERVICE_TYPE
{
    NWST_NONE,
    NWST_REPAIR,
    NWST_RESUPPLY,
}
