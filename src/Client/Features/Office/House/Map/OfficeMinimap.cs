/*
 * Keeps the tiles of one side of the house by room id and handles its scrolling, for the sides
 * that derive from it. Init has to run first: it fills the dictionary that the lookups and updates
 * go through, and notes the content's original width. Each change of the scroll position is passed
 * on to the camera through a delegate that the owner sets. While the member popup needs space, the
 * content can be widened, and later brought back to the noted width.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>What both sides of the house share.</summary>
public abstract class OfficeMinimap<TTile> : Component, IOfficeMinimap
    where TTile : Component, IOfficeMapTile
{
    const float SecondsOfNod = 0.4f;

    readonly Dictionary<int, TTile> tiles = [];
    float m_fOriginalScrollRectContentPreferredWidth;
    bool isExpanded;

    public ScrollView m_scrollRectMapRoom = null!;

    /// <summary>Moves the camera over the night behind the house.</summary>
    public Action<Vector2>? m_dOnScrollCamMove { get; set; }

    protected IEnumerable<TTile> Tiles => tiles.Values;

    protected SceneObject Content => m_scrollRectMapRoom.Content!;

    static ZVCUIOfficeMapFront? Map => ZVCUIOfficeMapFront.LoadedInstance;

    public virtual void Init()
    {
        SortTilesAlongYaxis();
        foreach (var tile in Content.GetComponentsBelow<TTile>(withInactive: true))
        {
            tile.Init();
            // A tile whose room id has no templet is initialised but not kept, so no update
            // reaches it later. Of two tiles with the same id, the first one stays.
            if (ZVMOfficeRoomTemplet.Find(tile.RoomId) is not null && !tiles.TryAdd(tile.RoomId, tile))
            {
                Log.Error($"Duplicated room id on the office map: {tile.RoomId}");
            }
        }

        // Taken before anything can widen the content, since expanding and reverting both reckon
        // from this width.
        m_fOriginalScrollRectContentPreferredWidth = Content.Size.X;
        m_scrollRectMapRoom.ValueChanged.RemoveAll();
        m_scrollRectMapRoom.ValueChanged.Add(OnScrollRectValueChanged);
        UpdateRedDotAll();
        Object.Hide();
    }

    public SceneObject GetGameObject() => Object;

    public ScrollView GetScrollRect() => m_scrollRectMapRoom;

    public SceneObject? GetScrollTargetTileTransform(int sectionId) =>
        tiles
            .Values.Where(tile => ZVMOfficeRoomTemplet.Find(tile.RoomId)?.SectionId == sectionId)
            .MinBy(static tile => tile.RectTransformTileShape.Position.X)
            ?.RectTransformTileShape;

    public SceneObject? GetRightEndTileTransform() =>
        tiles.Values.MaxBy(static tile => tile.RectTransformTileShape.Position.X)?.RectTransformTileShape;

    public SceneObject? GetTileRectTransform(int roomId) => Find(roomId)?.RectTransformTileShape;

    public float GetScrollRectContentOriginalWidth() => m_fOriginalScrollRectContentPreferredWidth;

    public virtual void SetActive(bool value)
    {
        Object.SetActive(value);
        // Both sides move the same camera, so the side that appears must put it where its own
        // scroll position says.
        if (value)
        {
            UpdateCameraPosition();
        }
    }

    public void UpdateRoomStateAll()
    {
        foreach (var tile in tiles.Values)
        {
            tile.UpdateRoomState();
        }
    }

    public void UpdateRoomState(ZVMOfficeRoomTemplet.RoomType roomType) =>
        tiles.Values.FirstOrDefault(tile => ZVMOfficeRoomTemplet.Find(tile.RoomId)?.Type == roomType)?.UpdateRoomState();

    public void UpdateRoomStateInSection(int sectionId)
    {
        if (ZVMOfficeSectionTemplet.Find(sectionId) is { } section)
        {
            foreach (var roomId in section.Rooms.Keys)
            {
                Find(roomId)?.UpdateRoomState();
            }

            Map?.m_officeUpsideMenu.UpdateMinimapRoomInfo();
        }
    }

    public virtual void UpdateRoomInfo(ZVMOfficeRoom officeRoom) { }

    public virtual void UpdatePurchasedRoom(ZVMOfficeRoom officeRoom) { }

    public virtual void LockRoomsInSection(int sectionId) { }

    public void ExpandScrollRectRange()
    {
        // Expanding twice would measure the last tile in content that is already wider, hence the
        // flag.
        if (isExpanded || GetRightEndTileTransform() is not { } last)
        {
            return;
        }

        isExpanded = true;
        var view = m_scrollRectMapRoom.Object.Size.X;
        var rest = m_fOriginalScrollRectContentPreferredWidth - OfficeMapPlaces.MiddleIn(last, Content);
        // The last tile's middle needs view * (1 - BesidePopup) of content to its right. With a
        // view of 1000 and a popup of 400, BesidePopup is 0.3, so 700 is needed; if 200 is there,
        // 500 is missing. It is added twice, because SetWidth lets the content grow equally on
        // both sides.
        SetWidth(m_fOriginalScrollRectContentPreferredWidth + (2 * Math.Max(0, (view * (1 - OfficeMapPlaces.BesidePopup(view))) - rest)));
    }

    public void RevertScrollRectRange()
    {
        if (isExpanded)
        {
            isExpanded = false;
            // A scroll still under way was aimed at the wider content, so it ends before the width
            // shrinks.
            Tweens.Stop(m_scrollRectMapRoom);
            SetWidth(m_fOriginalScrollRectContentPreferredWidth);
        }
    }

    public void UpdateCameraPosition() => m_dOnScrollCamMove?.Invoke(m_scrollRectMapRoom.NormalizedPosition);

    public void PointOut(int sectionId)
    {
        foreach (var tile in tiles.Values.Where(tile => ZVMOfficeRoomTemplet.Find(tile.RoomId)?.SectionId == sectionId))
        {
            // The sine runs from 0 over 1 back to 0, so the tile grows to 1.04 and ends at its
            // normal size.
            Tweens.Run(tile, 0, MathF.PI, SecondsOfNod, x => tile.Object.LocalScale = new Vector3(1 + (0.04f * MathF.Sin(x))));
        }
    }

    public abstract bool IsRedDotOn();

    public void UpdateRedDotAll()
    {
        foreach (var tile in tiles.Values)
        {
            tile.UpdateRedDot();
        }
    }

    protected TTile? Find(int roomId) => tiles.GetValueOrDefault(roomId);

    protected virtual void OnScrollRectValueChanged(Vector2 value) => m_dOnScrollCamMove?.Invoke(value);

    /// <summary>The tiles hang on the middle of the content, which grows on both sides of them.</summary>
    void SetWidth(float width)
    {
        // Must be read before the width changes. With the pivot at 0, growing by 1000 would push
        // the middle 500 to the right; moving the content 500 to the left keeps the tiles where
        // they were. With the pivot at 0.5 nothing has to move.
        var grown = width - Content.Size.X;
        Content.SetWidth(width);
        Content.AnchoredPosition -= new Vector2((0.5f - Content.Pivot.X) * grown, 0);
    }

    /// <summary>Draws the tiles that lie lower in front of the others.</summary>
    void SortTilesAlongYaxis()
    {
        // Each tile in turn becomes the last sibling, so the lowest one, handled at the end, is
        // drawn in front. The sorting reads the whole sequence before the first tile is moved.
        foreach (var tile in Content.GetComponentsBelow<TTile>(withInactive: true).OrderByDescending(static tile => tile.Object.Position.Y))
        {
            tile.Object.MakeLast();
        }
    }
}
