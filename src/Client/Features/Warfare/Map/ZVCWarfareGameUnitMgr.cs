/*
 * Creates, finds, refreshes and removes the squads on the map, holding each as a figure in one
 * dictionary and a plate in another under the same number. Both kinds of creation end in Add,
 * which fills the two dictionaries from one data object; ClearUnit empties them again and may free
 * the deck. Before the start the numbers come from FreeNumber. Once the data carry other numbers,
 * RefreshDicUnit has to run before anything is looked up by them.
 */
namespace Veltrane.Client;

/// <summary>All squads on the map, each a figure and its plate, by their number in the game.</summary>
public sealed partial class ZVCWarfareGameUnitMgr(SceneObject unitParent, SceneObject infoParent)
{
    /// <summary>
    /// The key has to equal the unit's own warfareGameUnitUID. Add sets it so, and RefreshDicUnit
    /// restores it after the numbers have changed.
    /// </summary>
    Dictionary<int, ZVCWarfareGameUnit> m_dicZVCWarfareGameUnit = [];
    /// <summary>
    /// May lack a number that the figures have, since Add keeps a figure whose plate could not be
    /// made.
    /// </summary>
    Dictionary<int, ZVCWarfareGameUnitInfo> m_dicZVCWarfareGameUnitInfo = [];

    public IReadOnlyCollection<ZVCWarfareGameUnit> Units => m_dicZVCWarfareGameUnit.Values;

    /// <summary>
    /// Filtered anew at each enumeration, and borrowed squads are among them.
    /// </summary>
    IEnumerable<ZVCWarfareGameUnitInfo> OurPlates => m_dicZVCWarfareGameUnitInfo.Values.Where(static plate => IsOurs(plate.Data));

    /// <param name="data">None before the start: it gets a number of its own until the server has given it one.</param>
    /// <returns>None where a squad of that number is there already.</returns>
    public ZVCWarfareGameUnit? CreateNewUserUnit(
        ZVMDeckIndex deckIndex,
        int tileIndex,
        Action<int> onClick,
        WarfareUnitData? data = null,
        long friendCode = 0
    ) =>
        Add(
            data
                ?? new()
                {
                    warfareGameUnitUID = FreeNumber(),
                    deckIndex = deckIndex,
                    supply = ZVMConst.Warfare.DEFAULT_SUPPLY_COUNT,
                    tileIndex = (short)tileIndex,
                    friendCode = friendCode,
                },
            onClick
        );

    /// <inheritdoc cref="CreateNewUserUnit"/>
    public ZVCWarfareGameUnit? CreateNewEnemyUnit(
        string dungeonStrID,
        bool bFlag,
        bool bTarget,
        int tileIndex,
        ZVM_WARFARE_ENEMY_ACTION_TYPE actionType,
        Action<int> onClick,
        WarfareUnitData? data = null
    ) =>
        Add(
            data
                ?? new()
                {
                    warfareGameUnitUID = FreeNumber(),
                    unitType = WarfareUnitData.Type.Dungeon,
                    dungeonID = ZVMDungeonManager.GetDungeonID(dungeonStrID),
                    warfareEnemyActionType = actionType,
                    tileIndex = (short)tileIndex,
                },
            onClick,
            bFlag,
            bTarget
        );

    /// <summary>Before the start its deck is free again.</summary>
    public void ClearUnit(int gameUnitUID)
    {
        if (m_dicZVCWarfareGameUnitInfo.Remove(gameUnitUID, out var plate))
        {
            // Frees the deck only in the stopped state and only for the player's own squad; during
            // a game the deck stays taken.
            ResetDeckState(plate.Data);
            plate.Close();
        }

        if (m_dicZVCWarfareGameUnit.Remove(gameUnitUID, out var unit))
        {
            unit.Close();
        }
    }

    /// <summary>
    /// The keys are copied first, because ClearUnit takes entries out of the dictionary they come
    /// from. Walking the figures reaches the plates as well, as Add makes no plate without a
    /// figure.
    /// </summary>
    public void ClearUnits() => m_dicZVCWarfareGameUnit.Keys.ToList().ForEach(ClearUnit);

    /// <summary>Called after the start, when the server has given the units their numbers.</summary>
    public void RefreshDicUnit()
    {
        // Both dictionaries are built anew from the numbers now in the data, so those must be in
        // place before the call. Two units with the same number make ToDictionary throw.
        m_dicZVCWarfareGameUnit = m_dicZVCWarfareGameUnit.Values.ToDictionary(static unit => unit.Data.warfareGameUnitUID);
        m_dicZVCWarfareGameUnitInfo = m_dicZVCWarfareGameUnitInfo.Values.ToDictionary(static plate => plate.Data.warfareGameUnitUID);
    }

    public ZVCWarfareGameUnit? GetZVCWarfareGameUnit(int gameUnitUID) => m_dicZVCWarfareGameUnit.GetValueOrDefault(gameUnitUID);

    public ZVCWarfareGameUnitInfo? GetZVCWarfareGameUnitInfo(int gameUnitUID) => m_dicZVCWarfareGameUnitInfo.GetValueOrDefault(gameUnitUID);

    /// <summary>Also one that has fallen and is still shown.</summary>
    public ZVCWarfareGameUnit? GetGameUnitByTileIndex(int tileIndex) => Units.FirstOrDefault(unit => unit.TileIndex == tileIndex);

    /// <summary>
    /// Enemies created here are given no deck index, so asking for ownership keeps one with the
    /// default value from answering for a deck.
    /// </summary>
    public ZVCWarfareGameUnit? GetWFGameUnitByDeckIndex(ZVMDeckIndex deckIndex) =>
        Units.FirstOrDefault(unit => unit.IsOurs && unit.Data.deckIndex == deckIndex);

    /// <summary>
    /// With two own squads and one supporter on the map this gives 3, or 2 when supporters are left
    /// out.
    /// </summary>
    public int GetCurrentUserUnit(bool bExceptSupporter) => Units.Count(unit => unit.IsOurs && !(bExceptSupporter && unit.IsSupporter));

    /// <summary>
    /// Counts borrowed squads too; one that has fallen or has ended its turn drops out.
    /// </summary>
    public int GetRemainTurnOnUserUnitCount() => OurPlates.Count(static plate => plate.Data is { hp: > 0, isTurnEnd: false });

    /// <summary>Updates all plates and turn marks.</summary>
    public void UpdateGameUnitUI()
    {
        foreach (var plate in m_dicZVCWarfareGameUnitInfo.Values)
        {
            plate.SetUnitInfoUI();
        }

        foreach (var unit in Units)
        {
            unit.UpdateTurnUI();
        }
    }

    /// <summary>Takes off the marks of attack, swap and help.</summary>
    public void ResetIcon(int exceptGameUnitUID = 0)
    {
        foreach (var unit in Units)
        {
            // The exception holds for enemies only: the player's squads all lose their swap mark,
            // whatever number is passed.
            if (unit.IsOurs)
            {
                unit.SetChangeIcon(false);
            }
            else if (unit.Data.warfareGameUnitUID != exceptGameUnitUID)
            {
                unit.SetAttackIcon(false);
            }
        }

        foreach (var plate in m_dicZVCWarfareGameUnitInfo.Values)
        {
            plate.SetBattleAssistIcon(false);
        }
    }

    public void PauseUnits(bool bPause)
    {
        foreach (var unit in Units)
        {
            unit.SetPause(bPause);
        }
    }

    /// <summary>Their effects end when another screen comes over the map.</summary>
    public void HideFX()
    {
        foreach (var unit in Units)
        {
            unit.HideFX();
        }
    }

    /// <summary>
    /// Tells the side, not the owner: a friend's squad passes as well, so code that touches the
    /// player's decks has to check friendCode too.
    /// </summary>
    static bool IsOurs(WarfareUnitData data) => data.unitType == WarfareUnitData.Type.User;

    /// <summary>
    /// Starts at the count and goes up past numbers in use. With 0, 1 and 2 on the map and 0
    /// removed, the count is 2, which is taken, so the result is 3.
    /// </summary>
    int FreeNumber()
    {
        var number = m_dicZVCWarfareGameUnit.Count;
        while (m_dicZVCWarfareGameUnit.ContainsKey(number))
        {
            number++;
        }

        return number;
    }

    ZVCWarfareGameUnit? Add(WarfareUnitData data, Action<int> onClick, bool isFlagship = false, bool isTarget = false)
    {
        var uid = data.warfareGameUnitUID;
        // The number is checked before a figure is made, so a duplicate leaves no stray figure in
        // the scene.
        if (m_dicZVCWarfareGameUnit.ContainsKey(uid) || ZVCWarfareGameUnit.GetNewInstance(unitParent, onClick) is not { } unit)
        {
            return null;
        }

        m_dicZVCWarfareGameUnit[uid] = unit;
        // The figure gets its data before its one-time setup runs.
        unit.SetZVMWarfareUnitData(data);
        unit.OneTimeSetUnitUI();
        // Without a plate the figure still counts as created and is returned.
        if (ZVCWarfareGameUnitInfo.GetNewInstance(infoParent, unit) is { } plate)
        {
            m_dicZVCWarfareGameUnitInfo[uid] = plate;
            plate.SetZVMWarfareUnitData(data);
            (plate.m_bFlag, plate.m_bTarget) = (isFlagship, isTarget);
            // Comes last, when the data and both marks are already on the plate.
            plate.SetUnitInfoUI();
        }

        return unit;
    }
}
