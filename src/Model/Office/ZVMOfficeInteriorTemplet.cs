namespace Veltrane.Model;

/// <summary>Furniture and decoration of the office's rooms. Each is an item too.</summary>
[SkipDerivedClassJoin]
public sealed partial class ZVMOfficeInteriorTemplet : ZVMItemMiscTemplet
{
    /// <summary>Stands where a room needs an interior and there is none.</summary>
    public static readonly ZVMOfficeInteriorTemplet Invalid = new();

    public int InteriorScore;
    public InteriorTarget Target;

    /// <summary>The group by which furniture themes list the interiors that belong to them.</summary>
    public string GroupID = "";

    /// <summary>Cells of the floor or wall that a piece of furniture takes.</summary>
    public int CellX;
    public int CellY;

    public string PrefabName = "";
    public bool IsTexture;
    public int MaxStack;
    public long RefundItemPrice;
    public string InteractionGroupID = "";
    public float TargetRange;
    public bool ExclusiveBool;
    public bool Animation;
    public bool Effect;
    public string TouchSound = "";
    public float SoundDelay;
    public string RoamingUnitPrefab = "";
    public string UnitInteractionMotion = "";
    public string PlayBGM = "";

    /// <summary>In percent; 0 stands for all of it.</summary>
    public int BGMVolume;

    public ZVMItemMiscTemplet? RefundItem { get; private set; }

    public int Id => m_ItemMiscID;
    public bool HasInteraction => InteractionGroupID.Length > 0;
    public bool HasSound => TouchSound.Length > 0;
    public bool HasBGM => PlayBGM.Length > 0;
    public float GetBGMVolume => BGMVolume == 0 ? 1 : BGMVolume * 0.01f;

    public InteriorCategory InteriorCategory =>
        m_ItemMiscSubType == ZVM_ITEM_MISC_SUBTYPE.IMST_INTERIOR_FURNITURE ? InteriorCategory.FURNITURE : InteriorCategory.DECO;

    public static new ZVMOfficeInteriorTemplet? Find(int key) => ZVMTempletContainer<ZVMOfficeInteriorTemplet>.Find(key);

    public bool PlacementEnable(OfficePlaneType plane)
    {
        if (InteriorCategory == InteriorCategory.DECO)
        {
            return false;
        }

        if (Target == InteriorTarget.Background)
        {
            Log.Error($"[Interior] invalid target:{Target}");
        }

        return ZVCOfficeRoomData.TypeMatch(Target, (BuildingFloor)plane);
    }
}
