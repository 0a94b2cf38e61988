namespace Veltrane.Client;

/// <summary>A place where the company works. All of it stands in its layout, and some of its furniture leads to other screens.</summary>
public class ZVCOfficeFacility : ZVCOfficeBuildingBase
{
    List<ZVCOfficeFuniture> m_lstFunitures = [];
    List<ZVCOfficeFuniture> m_lstFloorFunitures = [];

    public List<ZVCOfficeCharacterNPC> m_lstNPCCharacters = [];

    /// <summary>The pieces that look to the other side.</summary>
    public List<SceneObject> m_Turned = [];

    /// <summary>What one sees beyond the room.</summary>
    public string m_FacilityBackground = "";

    protected static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <summary>What the office's own buttons do, for the furniture that does the same.</summary>
    protected static ZVCUIOfficeFacilityButtons? Buttons => ZVCUIOffice.LoadedInstance?.OfficeFacilityInterfaces;

    public static ZVCOfficeFacility? GetInstance(ZVMOfficeRoomTemplet room)
    {
        if (!room.IsFacility)
        {
            Log.Error("Logic Error! tried open non-facility room as facility");
            return null;
        }

        var name = ZVMAssetName.ParseBundleName(room.FacilityPrefab ?? "", room.FacilityPrefab ?? "");
        var made = ZVCResourceUtility
            .GetOrLoadAssetResource<Layout>(name.m_BundleName, name.m_AssetName)
            ?.Create(ZVCAssetResourceManager.NewInstanceRoot);
        if (made?.GetComponent<ZVCOfficeFacility>() is not { } facility)
        {
            Log.Error(
                made is null
                    ? $"ZVCUIOfficeFacility : {name} not found!"
                    : $"ZVCUIOfficeFacility : {name} don't have ZVCUIOfficeFacility component!"
            );
            made?.Destroy();
            return null;
        }

        facility.Init();
        return facility;
    }

    /// <summary>Each kind of facility connects its furniture to what it opens.</summary>
    public virtual void Init()
    {
        Init(null);
        foreach (var plane in OfficeFloors)
        {
            plane.Init(TargetOf(plane), new(Color.White, Color.White, Color.White, Color.White), OnBeginDrag, OnDrag, OnEndDrag);
        }

        SetRoomSize(m_SizeX, m_SizeY, m_wallHeight, m_fTileSize);
        m_lstFunitures = Object.GetComponentsBelow<ZVCOfficeFuniture>(withInactive: true);
        m_lstFloorFunitures = trFloorFunitureRoot.GetComponentsBelow<ZVCOfficeFuniture>(withInactive: true);
        m_lstFunitures.ForEach(Prepare);
        foreach (var person in m_lstNPCCharacters)
        {
            person.Init(this);
            person.StartAI();
        }

        var view = ZVMAssetName.ParseBundleName(m_FacilityBackground, m_FacilityBackground);
        SetBackground(view.m_BundleName, view.m_AssetName);
        UpdateAlarm();
        UpdateFloorMap();
    }

    /// <summary>Their figures are lent, and go back before the room is thrown away.</summary>
    public override void CleanupCharacters(bool bCleanupNPC)
    {
        base.CleanupCharacters(bCleanupNPC);
        if (bCleanupNPC)
        {
            m_lstNPCCharacters.ForEach(static person => person.Cleanup());
        }
    }

    /// <summary>Updates the marks of what is new.</summary>
    public virtual void UpdateAlarm() { }

    /// <summary>Once is enough: nothing here is ever moved.</summary>
    public override void UpdateFloorMap()
    {
        FloorMap = new long[m_SizeX, m_SizeY];
        foreach (var piece in m_lstFloorFunitures)
        {
            var (sizeX, sizeY) = piece.GetInvert() ? (piece.m_sizeY, piece.m_sizeX) : (piece.m_sizeX, piece.m_sizeY);
            var (x, y) = CalculateFloorPosition(piece.Object.LocalPosition, sizeX, sizeY, bClamp: false);
            for (var i = Math.Max(x, 0); i < Math.Min(x + sizeX, m_SizeX); i++)
            {
                for (var j = Math.Max(y, 0); j < Math.Min(y + sizeY, m_SizeY); j++)
                {
                    FloorMap[i, j] = 1;
                }
            }
        }
    }

    protected static bool IsOpen(ContentsType content) => ZVCContentManager.IsContentsUnlocked(content);

    /// <param name="gate">The content that must be open for it.</param>
    protected static void Tie(ZVCOfficeFacilityFurniture? piece, Action click, ContentsType gate = ContentsType.None)
    {
        piece?.SetLock(!IsOpen(gate));
        piece?.dOnClickFuniture = (_, _) => click();
    }

    BuildingFloor TargetOf(ZVCOfficeFloorBase plane) =>
        plane == m_LeftWall ? BuildingFloor.LeftWall
        : plane == m_RightWall ? BuildingFloor.RightWall
        : plane == m_FloorTile ? BuildingFloor.Tile
        : BuildingFloor.Floor;

    void Prepare(ZVCOfficeFuniture piece)
    {
        piece.Init();
        piece.SetShowTile(false);
        piece.SetInvert(piece.Object.Parent == m_RightWall.m_rtFunitureRoot || m_Turned.Contains(piece.Object));
        (piece.dOnBeginDragFuniture, piece.dOnDragFuniture, piece.dOnEndDragFuniture) = (OnBeginDrag, OnDrag, OnEndDrag);
        piece.SetFunitureBoxRaycast(piece.m_eFunitureType != InteriorTarget.Wall);
    }
}
