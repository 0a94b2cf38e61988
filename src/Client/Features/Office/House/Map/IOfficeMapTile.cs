namespace Veltrane.Client;

/// <summary>One room on the map.</summary>
public interface IOfficeMapTile
{
    int RoomId { get; }

    SceneObject RectTransformTileShape { get; }

    void Init();

    void UpdateRoomState();

    void UpdateRedDot();
}
