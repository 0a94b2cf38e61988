namespace Veltrane.Client;

// Where the buttons of missions, events and banners lead.
public static partial class ZVCContentManager
{
    /// <summary>What must be open, and the scene.</summary>
    static readonly Dictionary<ZVM_SHORTCUT_TYPE, (ContentsType Content, ZVM_SCEN_ID Scen)> shortCuts = new()
    {
        [ZVM_SHORTCUT_TYPE.SHORTCUT_MAINSTREAM] = (ContentsType.None, ZVM_SCEN_ID.NSI_OPERATION),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_DUNGEON] = (ContentsType.None, ZVM_SCEN_ID.NSI_OPERATION),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_OPERATION] = (ContentsType.None, ZVM_SCEN_ID.NSI_OPERATION),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_DIVE] = (ContentsType.DIVE, ZVM_SCEN_ID.NSI_DIVE_READY),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_WORLDMAP_MISSION] = (ContentsType.WORLDMAP, ZVM_SCEN_ID.NSI_WORLDMAP),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_PVP_MAIN] = (ContentsType.PVP, ZVM_SCEN_ID.NSI_GAUNTLET_INTRO),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_PVP_ASYNC] = (ContentsType.PVP, ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_CONTRACT] = (ContentsType.CONTRACT, ZVM_SCEN_ID.NSI_CONTRACT),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_SCOUT] = (ContentsType.BASE_PERSONNAL, ZVM_SCEN_ID.NSI_OFFICE),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_LIFETIME] = (ContentsType.BASE_PERSONNAL, ZVM_SCEN_ID.NSI_OFFICE),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_DISMISS] = (ContentsType.None, ZVM_SCEN_ID.NSI_UNIT_LIST),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_EQUIP_MAKE] = (ContentsType.BASE_FACTORY, ZVM_SCEN_ID.NSI_OFFICE),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_SHIP_MAKE] = (ContentsType.BASE_HANGAR, ZVM_SCEN_ID.NSI_OFFICE),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_FRIEND_ADD] = (ContentsType.FRIENDS, ZVM_SCEN_ID.NSI_FRIEND),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION] = (ContentsType.None, ZVM_SCEN_ID.NSI_COLLECTION),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_INVENTORY] = (ContentsType.None, ZVM_SCEN_ID.NSI_INVENTORY),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_UNITLIST] = (ContentsType.None, ZVM_SCEN_ID.NSI_UNIT_LIST),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_DECKSETUP] = (ContentsType.DECKVIEW, ZVM_SCEN_ID.NSI_TEAM),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_BASEMAIN] = (ContentsType.BASE, ZVM_SCEN_ID.NSI_BASE),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_SHADOW_PALACE] = (ContentsType.SHADOW_PALACE, ZVM_SCEN_ID.NSI_SHADOW_PALACE),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_GUILD] = (ContentsType.GUILD, ZVM_SCEN_ID.NSI_GUILD_LOBBY),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_FIERCE] = (ContentsType.FIERCE, ZVM_SCEN_ID.NSI_FIERCE_BATTLE_SUPPORT),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_OFFICE] = (ContentsType.OFFICE, ZVM_SCEN_ID.NSI_OFFICE),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP_SCENE] = (ContentsType.LOBBY_SUBMENU, ZVM_SCEN_ID.NSI_SHOP),
        [ZVM_SHORTCUT_TYPE.SHORTCUT_TRIM] = (ContentsType.DIMENSION_TRIM, ZVM_SCEN_ID.NSI_TRIM),
    };

    /// <summary>A locked place says what it waits for; one whose screen does not exist yet says that.</summary>
    /// <param name="shortCutParam">A place within the screen, for the screens that have such.</param>
    public static void MoveToShortCut(ZVM_SHORTCUT_TYPE shortCutType, string shortCutParam, bool bForce = false)
    {
        if (shortCutType == ZVM_SHORTCUT_TYPE.SHORTCUT_NONE || !Enum.IsDefined(shortCutType))
        {
            Log.Warn($"정의되지 않은 숏컷 타입 - {shortCutType}");
        }
        else if (!shortCuts.TryGetValue(shortCutType, out var place))
        {
            LobbyDoor.SayComingSoon();
        }
        else if (!IsContentsUnlocked(place.Content))
        {
            ShowLockedMessagePopup(place.Content);
        }
        else
        {
            LobbyDoor.GoTo(shortCutType == ZVM_SHORTCUT_TYPE.SHORTCUT_GUILD && !ZVCGuildManager.HasGuild() ? ZVM_SCEN_ID.NSI_GUILD_INTRO : place.Scen, bForce);
        }
    }
}
