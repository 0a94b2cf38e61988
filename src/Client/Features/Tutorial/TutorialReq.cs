namespace Veltrane.Client;

/// <summary>What has to hold before a tutorial is due.</summary>
public enum TutorialReq
{
    None,
    EventClear,
    DungeonClear,
    WarfarePlay,
    WarfareClear,
    WarfareUseSupply,
    WarfareSupplyTile,
    WarfareSquadCount,
    UnlockDeckCount,
    DeckSlotEmpty,
    WorldMapCityLevel,
    FierceCond,
    GuildDungeonCond,

    /// <summary>Who is in a squad, and who is not.</summary>
    DeckUnits,
}
