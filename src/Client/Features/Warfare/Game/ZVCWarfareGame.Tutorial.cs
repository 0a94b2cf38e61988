namespace Veltrane.Client;

// Scripted steps point at tiles and units, and act for the player.
public sealed partial class ZVCWarfareGame
{
    public SceneObject? GetTileObject(int tileIndex) => m_tileMgr.GetTile(tileIndex)?.Object;

    public SceneObject? GetUnitObject(int gameUnitUID) => m_unitMgr.GetZVCWarfareGameUnit(gameUnitUID)?.Object;

    public void SetAutoForTutorial(bool bAuto)
    {
        // TODO(ZVCWarfareGame)
    }
}
