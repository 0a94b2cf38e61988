/*
 * Looks up units, leader and tactical commands in one team's setup, and resets or fills parts of
 * that setup. Unit searches run over the ship and the lists in a fixed order and return the first
 * match, so an id held twice resolves to the earlier place. The leader is stored only as an id and
 * is resolved through the same search at each call.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameTeamData
{
    /// <summary>
    /// The least number of deck units for IsFullDeck; it does not limit how many the list can hold.
    /// </summary>
    const int FullDeck = 8;

    /// <summary>What must not stay for the next battle. Operator, equipment and the player's own things do.</summary>
    public void Init()
    {
        // The side becomes invalid as well, so it must be set again before GetEnemyTeamType or
        // others read it.
        m_eZVM_TEAM_TYPE = ZVM_TEAM_TYPE.NTT_INVALID;
        m_LeaderUnitUID = 0;
        m_UserLevel = 0;
        m_UserNickname = "";
        m_MainShip = null;
        m_Tier = 0;
        m_Score = 0;
        m_user_uid = 0;
        m_listUnitData.Clear();
        m_listAssistUnitData.Clear();
        m_listEvevtUnitData.Clear();
        m_listDynamicRespawnUnitData.Clear();
        // Also draws a new seed for the deck, which is why its contents are rewritten and not just
        // kept.
        m_DeckData.Init();
        m_fInitHP = 0;
    }

    /// <summary>The main ship, deck, assist, event and summoned units; environment units are not searched.</summary>
    public ZVMUnitData? GetUnitDataByUnitUID(long unitUID)
    {
        // The ship is compared before the range check, so it is found even under an id of 0 or
        // below.
        if (m_MainShip?.m_UnitUID == unitUID)
        {
            return m_MainShip;
        }

        // Units in the lists can carry no valid id; without this check a search for 0 could return
        // one of them.
        if (unitUID <= 0)
        {
            return null;
        }

        if ((Find(m_listUnitData, unitUID) ?? Find(m_listAssistUnitData, unitUID) ?? Find(m_listEvevtUnitData, unitUID)) is { } found)
        {
            return found;
        }

        foreach (var summon in m_listDynamicRespawnUnitData)
        {
            if (summon.m_ZVMUnitData.m_UnitUID == unitUID)
            {
                return summon.m_ZVMUnitData;
            }
        }

        return null;
    }

    public ZVMUnitData? GetMainShipDataByUnitUID(long unitUID) => m_MainShip?.m_UnitUID == unitUID ? m_MainShip : null;

    /// <summary>
    /// The check keeps an unset leader from matching a ship whose id is 0.
    /// </summary>
    public ZVMUnitData? GetLeaderUnitData() => m_LeaderUnitUID <= 0 ? null : GetUnitDataByUnitUID(m_LeaderUnitUID);

    public int GetLeaderLV() => GetUnitDataByUnitUID(m_LeaderUnitUID)?.m_UnitLevel ?? 0;

    /// <summary>
    /// The order of preference is deck, event, summoned, then assist; null only if all four lists
    /// are empty.
    /// </summary>
    public ZVMUnitData? GetFirstUnitData() =>
        m_listUnitData.FirstOrDefault()
        ?? m_listEvevtUnitData.FirstOrDefault()
        ?? m_listDynamicRespawnUnitData.FirstOrDefault()?.m_ZVMUnitData
        ?? m_listAssistUnitData.FirstOrDefault();

    /// <summary>
    /// A negative index or one past the end gives null and does not throw.
    /// </summary>
    public ZVMUnitData? GetAssistUnitDataByIndex(int index) => m_listAssistUnitData.ElementAtOrDefault(index);

    /// <summary>
    /// Both conditions must hold: eight units of which one has id 0 are not a full deck.
    /// </summary>
    public bool IsFullDeck() => m_listUnitData.Count >= FullDeck && m_listUnitData.TrueForAll(unit => unit.m_UnitUID >= 1);

    public bool IsAssistUnit(long unitUID) => Find(m_listAssistUnitData, unitUID) is not null;

    public ZVMTacticalCommandData? GetTacticalCommandDataByID(int TCID) =>
        m_listTacticalCommandData.Find(command => command.m_TCID == TCID);

    public ZVMTacticalCommandData? GetTC_Combo()
    {
        foreach (var command in m_listTacticalCommandData)
        {
            // The type stands in the command's table, not in the team's data. A command whose id
            // the table lacks fails the pattern and is passed over.
            if (ZVMTacticalCommandTemplet.Find(command.m_TCID) is { m_ZVM_TACTICAL_COMMAND_TYPE: ZVM_TACTICAL_COMMAND_TYPE.NTCT_COMBO })
            {
                return command;
            }
        }

        return null;
    }

    /// <summary>The player as the opponent sees him.</summary>
    public void SetInfo(PvpState pvpData, ZVMGuildSimpleData guildSimpleData)
    {
        m_Score = pvpData.Score;
        m_Tier = pvpData.LeagueTierID;
        m_WinStreak = pvpData.WinStreak;
        this.guildSimpleData = guildSimpleData;
    }

    /// <summary>All units that the setup names, in the order in which their bodies are numbered. Summons follow from them.</summary>
    public IEnumerable<ZVMUnitData> GetUnitsOfSetup() =>
        [
            .. m_MainShip is { } ship ? [ship] : Array.Empty<ZVMUnitData>(),
            .. m_listUnitData,
            .. m_listAssistUnitData,
            .. m_listEvevtUnitData,
            .. m_listEnvUnitData,
        ];

    /// <summary>
    /// The plain loop avoids the closure that a lambda over unitUID would allocate at each call.
    /// </summary>
    static ZVMUnitData? Find(List<ZVMUnitData> units, long unitUID)
    {
        // PERF: asked every frame.
        foreach (var unit in units)
        {
            if (unit.m_UnitUID == unitUID)
            {
                return unit;
            }
        }

        return null;
    }
}
