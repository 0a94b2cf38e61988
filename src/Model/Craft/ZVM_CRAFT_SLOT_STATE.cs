namespace Veltrane.Model;

public enum ZVM_CRAFT_SLOT_STATE : short
{
    NECSS_EMPTY,
    NECSS_CREATING_NOW,
    NECSS_COMPLETED,
}
