namespace Veltrane.Model;

/// <summary>One owned piece of equipment.</summary>
public sealed partial class ZVMEquipItemData : ISerializable
{
    /// <summary>Owner of a piece that nobody wears.</summary>
    public const long NoOwner = -1;

    const int MaxStatCount = 3;

    public long m_ItemUid;
    public int m_ItemEquipID;
    public int m_EnchantLevel;

    /// <summary>Experience within the enchant level.</summary>
    public int m_EnchantExp;

    /// <summary>The main stat, then up to two sub stats.</summary>
    public List<EQUIP_ITEM_STAT> m_Stat = [];

    public long m_OwnerUnitUID = NoOwner;
    public bool m_bLock;

    /// <summary>How well the first sub stat rolls, in percent.</summary>
    public int m_Precision;

    /// <inheritdoc cref="m_Precision"/>
    public int m_Precision2;

    public int m_SetOptionId;
    public int m_ImprintUnitId;
    public ZVMPotentialOption? potentialOption;

    public ZVMEquipItemData() => m_Stat.Add(new());
}
