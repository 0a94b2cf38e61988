namespace Veltrane.Model;

/// <summary>One owned unit, ship or trophy; a battle uses the same record for every unit that it spawns.</summary>
public sealed partial class ZVMUnitData : ISerializable
{
    const int SkillSlotCount = 5;
    const int StatExpCount = 6;
    const int EquipSlotCount = 4;

    public long m_UnitUID;
    public long m_UserUID;
    public int m_UnitID;
    public int m_UnitLevel;

    /// <summary>Experience held within the level.</summary>
    public int m_iUnitLevelEXP;

    /// <summary>0 is the default look.</summary>
    public int m_SkinID;

    public float m_fInjury;
    public short m_LimitBreakLevel;
    public bool m_bLock;
    public List<int> m_listStatEXP = [];

    /// <summary>Battle object ids of this unit's spawned copies in the current battle.</summary>
    public List<short> m_listGameUnitUID = [];

    /// <summary>The same for the copies of its changed form.</summary>
    public List<short> m_listGameUnitUIDChange = [];

    public List<float> m_listNearTargetRange = [];

    /// <summary>By slot of the templet's skill list. A stored 0 counts as level 1 (<see cref="GetSkillLevelByIndex"/>).</summary>
    public int[] m_aUnitSkillLevel = new int[SkillSlotCount];

    /// <summary>Equipment uid by <see cref="ITEM_EQUIP_POSITION"/>, 0 for an empty slot.</summary>
    public long[] m_EquipItemList = new long[EquipSlotCount];

    public int loyalty;
    public bool isPermanentContract;

    /// <summary>Growth, deck, equipment and skin changes refuse a seized unit.</summary>
    public bool isSeized;

    public bool fromContract;

    /// <summary>Below 1: not assigned to a room.</summary>
    public int officeRoomId;

    public DateTime m_regDate;
    public OfficeGrade officeGrade;

    /// <summary>Service time at which the heart gauge started to fill.</summary>
    public DateTime officeGaugeStartTime;

    public long m_DungeonRespawnUnitTempletUID;
    public bool isFavorite;
    public List<ZVMShipCmdModule> ShipCommandModule = [];

    /// <summary>Battle time in seconds, -1 for never.</summary>
    [NotWired]
    public float m_fLastRespawnTime;

    /// <inheritdoc cref="m_fLastRespawnTime"/>
    [NotWired]
    public float m_fLastDieTime;

    [NotWired]
    public bool m_bSummonUnit;

    [NotWired]
    public int unitPower;
}
