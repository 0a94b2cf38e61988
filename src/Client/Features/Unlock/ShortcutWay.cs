/*
 * Maps a type of shortcut to the content that gates it, the scene to go to and the scene it counts
 * to, in one switch that stores nothing. Of is the way in: it gives a finished record for a listed
 * type and null for any other, so callers have to handle a type without a way. Where both scenes
 * are the same, the short constructor fills in Home; where they differ, the arm names both.
 */
using static Veltrane.Model.ContentsType;
using static Veltrane.Model.ZVM_SCEN_ID;
using static Veltrane.Model.ZVM_SHORTCUT_TYPE;

namespace Veltrane.Client;

/// <summary>Where a kind of shortcut leads.</summary>
/// <param name="Gate">What has to be open.</param>
/// <param name="Scene">Where it goes; none for what opens on the spot.</param>
/// <param name="Home">The scene that it counts to, where another one is only passed through.</param>
readonly record struct ShortcutWay(ContentsType Gate, ZVM_SCEN_ID Scene, ZVM_SCEN_ID Home)
{
    /// <summary>
    /// Repeats the scene as Home: SHORTCUT_TRIM gets NSI_TRIM for both, and SHORTCUT_EVENT gets
    /// NSI_INVALID for both.
    /// </summary>
    ShortcutWay(ContentsType gate, ZVM_SCEN_ID scene)
        : this(gate, scene, scene) { }

    /// <summary>
    /// SHORTCUT_DIVE gives DIVE, NSI_DIVE_READY and NSI_WORLDMAP. The guild way asks HasGuild at
    /// the time of the call, so a kept result goes stale when the player joins or leaves a guild.
    /// One collection arm is a range over the enum's numbers: a member added between its two ends
    /// falls into it unless an earlier arm takes it. ZVC_SCEN_UNIT_LIST.Reserve has its own switch
    /// for types that open a unit's or ship's page, so a new one of those needs an arm in both.
    /// </summary>
    public static ShortcutWay? Of(ZVM_SHORTCUT_TYPE type) =>
        type switch
        {
            SHORTCUT_MAINSTREAM or SHORTCUT_DUNGEON or SHORTCUT_OPERATION => new(None, NSI_OPERATION),
            SHORTCUT_DIVE => new(DIVE, NSI_DIVE_READY, NSI_WORLDMAP),
            SHORTCUT_WORLDMAP_MISSION => new(WORLDMAP, NSI_WORLDMAP),
            SHORTCUT_PVP_MAIN => new(PVP, NSI_GAUNTLET_INTRO, NSI_GAUNTLET_LOBBY),
            SHORTCUT_PVP_ASYNC => new(PVP, NSI_GAUNTLET_LOBBY),
            SHORTCUT_PVP_RANK or SHORTCUT_PVP_LEAGUE => new(None, NSI_GAUNTLET_LOBBY),
            SHORTCUT_UNIT_CONTRACT => new(CONTRACT, NSI_CONTRACT),
            SHORTCUT_UNIT_TRAINING => new(LAB_TRAINING, NSI_UNIT_LIST, NSI_HOME),
            SHORTCUT_UNIT_LIMITBREAK => new(LAB_LIMITBREAK, NSI_UNIT_LIST, NSI_HOME),
            SHORTCUT_UNIT_ENCHANT => new(BASE_LAB, NSI_BASE, NSI_HOME),
            SHORTCUT_UNIT_NEGOTIATE => new(PERSONNAL_NEGO, NSI_UNIT_LIST, NSI_OFFICE),
            SHORTCUT_UNIT_SCOUT => new(BASE_PERSONNAL, NSI_OFFICE),
            SHORTCUT_UNIT_LIFETIME => new(BASE_PERSONNAL, NSI_OFFICE, NSI_HOME),
            SHORTCUT_UNIT_DISMISS => new(None, NSI_UNIT_LIST, NSI_HOME),
            SHORTCUT_EQUIP_MAKE => new(BASE_FACTORY, NSI_OFFICE),
            SHORTCUT_EQUIP_ENCHANT or SHORTCUT_EQUIP_TUNING => new(BASE_FACTORY, NSI_BASE, NSI_OFFICE),
            SHORTCUT_SHIP_MAKE => new(BASE_HANGAR, NSI_OFFICE),
            SHORTCUT_SHIP_UPGRADE or SHORTCUT_SHIP_LEVELUP => new(HANGER_SHIPYARD, NSI_UNIT_LIST, NSI_OFFICE),
            SHORTCUT_SHOP => new(LOBBY_SUBMENU, NSI_INVALID, NSI_SHOP),
            SHORTCUT_SHOP_SCENE => new(LOBBY_SUBMENU, NSI_SHOP),
            SHORTCUT_FRIEND_ADD => new(FRIENDS, NSI_FRIEND),
            (>= SHORTCUT_COLLECTION and <= SHORTCUT_COLLECTION_STORY) => new(None, NSI_COLLECTION),
            SHORTCUT_COLLECTION_TEAMUP or SHORTCUT_COLLECTION_OPERATOR => new(None, NSI_COLLECTION),
            SHORTCUT_MISSION or SHORTCUT_GUIDE_MISSION => new(LOBBY_SUBMENU, NSI_INVALID, NSI_HOME),
            SHORTCUT_INVENTORY => new(None, NSI_INVENTORY),
            SHORTCUT_UNITLIST => new(None, NSI_UNIT_LIST),
            SHORTCUT_DECKSETUP => new(DECKVIEW, NSI_TEAM),
            SHORTCUT_BASEMAIN => new(BASE, NSI_BASE),
            SHORTCUT_SHADOW_PALACE => new(SHADOW_PALACE, NSI_SHADOW_PALACE),
            SHORTCUT_RANKING or SHORTCUT_RANKING_POPUP => new(LEADERBOARD, NSI_INVALID, NSI_HOME),
            SHORTCUT_GUILD => new(GUILD, ZVCGuildManager.HasGuild() ? NSI_GUILD_LOBBY : NSI_GUILD_INTRO, NSI_HOME),
            SHORTCUT_EVENT => new(None, NSI_INVALID),
            SHORTCUT_FIERCE => new(FIERCE, NSI_FIERCE_BATTLE_SUPPORT),
            SHORTCUT_OFFICE => new(None, NSI_OFFICE),
            SHORTCUT_URL or SHORTCUT_GUIDE or SHORTCUT_PT_EXCHANGE => new(None, NSI_INVALID, NSI_HOME),
            SHORTCUT_TRIM => new(DIMENSION_TRIM, NSI_TRIM),
            _ => null,
        };
}
