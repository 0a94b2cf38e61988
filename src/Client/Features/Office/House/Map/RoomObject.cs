namespace Veltrane.Client;

/// <summary>One of the faces that a room can show on the map. Its light tells the state before one has read a word.</summary>
[LayoutRecord]
public sealed class RoomObject
{
    public SceneObject m_objRoot = null!;
    public Label? m_lbRoomName;

    /// <summary>The dusk over the room.</summary>
    public Color m_colBg;

    /// <summary>The light that falls out of it.</summary>
    public Color m_colGlow;

    public Color m_colStroke;
}
