namespace Veltrane.Model;

/// <summary>The content that a mold belongs to.</summary>
public enum ZVM_ITEM_DROP_POSITION
{
    NORMAL,
    RAID,
    ETC,
}
