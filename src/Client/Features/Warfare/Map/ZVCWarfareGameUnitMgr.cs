namespace Veltrane.Client;

/// <summary>All squads on the map, each a figure and its plate, by their number in the game.</summary>
public sealed class ZVCWarfareGameUnitMgr(SceneObject unitParent, SceneObject infoParent)
{
    readonly Dictionary<int, ZVCWarfareGameUnit> m_dicZVCWarfareGameUnit = [];
    readonly Dictionary<int, ZVCWarfareGameUnitInfo> m_dicZVCWarfareGameUnitInfo = [];

    public IReadOnlyCollection<ZVCWarfareGameUnit> Units => m_dicZVCWarfareGameUnit.Values;

    /// <param name="data">None before the start: it gets a number of its own until the server has given it one.</param>
    /// <returns>None where a squad of that number is there already.</returns>
    public ZVCWarfareGameUnit? CreateNewUserUnit(
        ZVMDeckIndex deckIndex,
        int tileIndex,
        Action<int> onClick,
        WarfareUnitData? data = null,
        long friendCode = 0
    )
    {
        // TODO(ZVCWarfareGameUnitMgr)
        _ = (unitParent, infoParent);
        return null;
    }

    /// <inheritdoc cref="CreateNewUserUnit"/>
    public ZVCWarfareGameUnit? CreateNewEnemyUnit(
        string dungeonStrID,
        bool bFlag,
        bool bTarget,
        int tileIndex,
        ZVM_WARFARE_ENEMY_ACTION_TYPE actionType,
        Action<int> onClick,
        WarfareUnitData? data = null
    ) => null; // TODO(ZVCWarfareGameUnitMgr)

    public void ClearUnit(int gameUnitUID)
    {
        // TODO(ZVCWarfareGameUnitMgr): its deck is free again before the start
    }

    public void ClearUnits()
    {
        // TODO(ZVCWarfareGameUnitMgr)
    }

    /// <summary>After the start: by the numbers that the server has given.</summary>
    public void RefreshDicUnit()
    {
        // TODO(ZVCWarfareGameUnitMgr)
    }

    public ZVCWarfareGameUnit? GetZVCWarfareGameUnit(int gameUnitUID) => m_dicZVCWarfareGameUnit.GetValueOrDefault(gameUnitUID);

    public ZVCWarfareGameUnitInfo? GetZVCWarfareGameUnitInfo(int gameUnitUID) => m_dicZVCWarfareGameUnitInfo.GetValueOrDefault(gameUnitUID);

    /// <summary>Also one that has fallen and is still shown.</summary>
    public ZVCWarfareGameUnit? GetGameUnitByTileIndex(int tileIndex) => Units.FirstOrDefault(unit => unit.TileIndex == tileIndex);

    public ZVCWarfareGameUnit? GetWFGameUnitByDeckIndex(ZVMDeckIndex deckIndex) =>
        Units.FirstOrDefault(unit => unit.Data.unitType == WarfareUnitData.Type.User && unit.Data.deckIndex == deckIndex);

    public int GetCurrentUserUnit(bool bExceptSupporter) =>
        Units.Count(unit => unit.Data.unitType == WarfareUnitData.Type.User && !(bExceptSupporter && unit.IsSupporter));

    public int GetRemainTurnOnUserUnitCount() =>
        Units.Count(static unit => unit.Data is { unitType: WarfareUnitData.Type.User, hp: > 0, isTurnEnd: false });

    public void SetUserFlagShip(int gameUnitUID, bool bPlayAni)
    {
        // TODO(ZVCWarfareGameUnitMgr)
    }

    /// <summary>The first own squad leads.</summary>
    public void ResetUserFlagShip(bool bPlayAni)
    {
        // TODO(ZVCWarfareGameUnitMgr)
    }

    public void SetFlagDungeon(int gameUnitUID)
    {
        // TODO(ZVCWarfareGameUnitMgr)
    }

    /// <summary>Tells the request who stands where.</summary>
    public void OnClickGameStart(ZVMPacket_WARFARE_GAME_START_REQ request)
    {
        // TODO(ZVCWarfareGameUnitMgr)
    }

    /// <summary>Placed decks are busy everywhere.</summary>
    public void SetUserUnitDeckWarfareState()
    {
        // TODO(ZVCWarfareGameUnitMgr)
    }

    public void ResetAllDeckState()
    {
        // TODO(ZVCWarfareGameUnitMgr)
    }

    public void UpdateGameUnitUI()
    {
        // TODO(ZVCWarfareGameUnitMgr): all plates and turn marks
    }

    /// <summary>Takes off the marks of attack, swap and help.</summary>
    public void ResetIcon(int exceptGameUnitUID = 0)
    {
        // TODO(ZVCWarfareGameUnitMgr)
    }

    public void PauseUnits(bool bPause)
    {
        // TODO(ZVCWarfareGameUnitMgr)
    }
}
