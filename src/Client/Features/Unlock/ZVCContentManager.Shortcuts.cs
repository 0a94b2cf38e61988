namespace Veltrane.Client;

// Rows of missions, events and banners name a way into another part of the game.
public static partial class ZVCContentManager
{
    /// <param name="Gate">What has to be open.</param>
    /// <param name="Scene">Where it goes; none for what opens on the spot.</param>
    /// <param name="Home">The scene that it counts to, where another one is only passed through.</param>
    readonly record struct Way(ContentsType Gate, ZVM_SCEN_ID Scene, ZVM_SCEN_ID Home)
    {
        public Way(ContentsType gate, ZVM_SCEN_ID scene)
            : this(gate, scene, scene) { }
    }

    /// <summary>The parameter says what to open there, in a form of the type's own.</summary>
    public static void MoveToShortCut(ZVM_SHORTCUT_TYPE shortCutType, string shortCutParam, bool bForce = false)
    {
        ZVCUIMail.CheckInstanceAndClose();
        if (WayOf(shortCutType) is not { } way)
        {
            Log.Warn($"정의되지 않은 숏컷 타입 - {shortCutType}");
        }
        else if (!IsContentsUnlocked(way.Gate))
        {
            ShowLockedMessagePopup(way.Gate);
        }
        else if (shortCutType == ZVM_SHORTCUT_TYPE.SHORTCUT_INVENTORY && Enum.TryParse(shortCutParam, out ZVCUIInventory.ZVC_INVENTORY_TAB tab))
        {
            ZVCScenManager.GetScenManager()?.Get_SCEN_INVENTORY()?.SetReservedOpenTyp(tab);
            LobbyDoor.GoTo(way.Scene, force: true);
        }
        else if (shortCutType is ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP or ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP_SCENE)
        {
            ZVCUIShop.FollowShortcut(shortCutParam, asScene: shortCutType == ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP_SCENE);
        }
        else if (shortCutType == ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_CONTRACT && shortCutParam.Length > 0)
        {
            ZVCScenManager.GetScenManager()?.GET_SCEN_CONTRACT()?.SetReserveContractID(shortCutParam);
            LobbyDoor.GoTo(way.Scene);
        }
        else if (shortCutType == ZVM_SHORTCUT_TYPE.SHORTCUT_PT_EXCHANGE)
        {
            ZVCUIPointExchangeLobby.OpenPtExchangePopup();
        }
        else if (way.Scene == ZVM_SCEN_ID.NSI_OPERATION)
        {
            StageShortcuts.Follow(shortCutType, shortCutParam);
        }
        else if (shortCutType == ZVM_SHORTCUT_TYPE.SHORTCUT_URL)
        {
            if (shortCutParam.Length > 0)
            {
                WebBrowser.Open(shortCutParam);
            }
        }
        else if (ZVC_SCEN_BASE.ReserveOf(shortCutType) is { } reserve)
        {
            ZVC_SCEN_BASE.GoTo(reserve, long.TryParse(shortCutParam, out var unitUID) ? unitUID : 0, bForce);
        }
        else if (way.Scene == ZVM_SCEN_ID.NSI_UNIT_LIST)
        {
            ZVCScenManager.GetScenManager()?.GET_ZVC_SCEN_UNIT_LIST()?.Reserve(shortCutType, shortCutParam, bForce);
            LobbyDoor.GoTo(way.Scene, force: true);
        }
        else if (shortCutType is ZVM_SHORTCUT_TYPE.SHORTCUT_MISSION or ZVM_SHORTCUT_TYPE.SHORTCUT_GUIDE_MISSION)
        {
            var screen = shortCutType == ZVM_SHORTCUT_TYPE.SHORTCUT_MISSION ? ZVC_SCEN_HOME.RESERVE_OPEN_TYPE.ROT_MISSION : ZVC_SCEN_HOME.RESERVE_OPEN_TYPE.ROT_GUIDE_MISSION;
            ZVCScenManager.GetScenManager()?.Get_SCEN_HOME()?.OpenOverLobby(screen, int.TryParse(shortCutParam, out var tabID) ? tabID : 0);
        }
        else if (shortCutType == ZVM_SHORTCUT_TYPE.SHORTCUT_GUIDE)
        {
            if (shortCutParam.Length > 0)
            {
                ZVCUIPopUpGuide.Instance?.Open(shortCutParam);
            }
        }
        else
        {
            LobbyDoor.GoTo(way.Scene, force: shortCutType == ZVM_SHORTCUT_TYPE.SHORTCUT_GUILD);
        }
    }

    /// <summary>Where the player would get, without going.</summary>
    public static ZVM_SCEN_ID GetShortCutTargetSceneID(ZVM_SHORTCUT_TYPE shortCutType) => WayOf(shortCutType)?.Home ?? ZVM_SCEN_ID.NSI_HOME;

    static Way? WayOf(ZVM_SHORTCUT_TYPE type) =>
        type switch
        {
            ZVM_SHORTCUT_TYPE.SHORTCUT_MAINSTREAM or ZVM_SHORTCUT_TYPE.SHORTCUT_DUNGEON or ZVM_SHORTCUT_TYPE.SHORTCUT_OPERATION => new(
                ContentsType.None,
                ZVM_SCEN_ID.NSI_OPERATION
            ),
            ZVM_SHORTCUT_TYPE.SHORTCUT_DIVE => new(ContentsType.DIVE, ZVM_SCEN_ID.NSI_DIVE_READY, ZVM_SCEN_ID.NSI_WORLDMAP),
            ZVM_SHORTCUT_TYPE.SHORTCUT_WORLDMAP_MISSION => new(ContentsType.WORLDMAP, ZVM_SCEN_ID.NSI_WORLDMAP),
            ZVM_SHORTCUT_TYPE.SHORTCUT_PVP_MAIN => new(ContentsType.PVP, ZVM_SCEN_ID.NSI_GAUNTLET_INTRO, ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY),
            ZVM_SHORTCUT_TYPE.SHORTCUT_PVP_RANK or ZVM_SHORTCUT_TYPE.SHORTCUT_PVP_ASYNC or ZVM_SHORTCUT_TYPE.SHORTCUT_PVP_LEAGUE => new(
                ContentsType.PVP,
                ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY
            ),
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_CONTRACT => new(ContentsType.CONTRACT, ZVM_SCEN_ID.NSI_CONTRACT),
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_TRAINING => new(ContentsType.LAB_TRAINING, ZVM_SCEN_ID.NSI_UNIT_LIST, ZVM_SCEN_ID.NSI_HOME),
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_LIMITBREAK => new(ContentsType.LAB_LIMITBREAK, ZVM_SCEN_ID.NSI_UNIT_LIST, ZVM_SCEN_ID.NSI_HOME),
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_ENCHANT => new(ContentsType.BASE_LAB, ZVM_SCEN_ID.NSI_BASE, ZVM_SCEN_ID.NSI_HOME),
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_NEGOTIATE => new(
                ContentsType.PERSONNAL_NEGO,
                ZVM_SCEN_ID.NSI_UNIT_LIST,
                ZVM_SCEN_ID.NSI_OFFICE
            ),
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_SCOUT => new(ContentsType.BASE_PERSONNAL, ZVM_SCEN_ID.NSI_OFFICE),
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_LIFETIME => new(ContentsType.BASE_PERSONNAL, ZVM_SCEN_ID.NSI_OFFICE, ZVM_SCEN_ID.NSI_HOME),
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_DISMISS => new(ContentsType.None, ZVM_SCEN_ID.NSI_UNIT_LIST, ZVM_SCEN_ID.NSI_HOME),
            ZVM_SHORTCUT_TYPE.SHORTCUT_EQUIP_MAKE => new(ContentsType.BASE_FACTORY, ZVM_SCEN_ID.NSI_OFFICE),
            ZVM_SHORTCUT_TYPE.SHORTCUT_EQUIP_ENCHANT or ZVM_SHORTCUT_TYPE.SHORTCUT_EQUIP_TUNING => new(
                ContentsType.BASE_FACTORY,
                ZVM_SCEN_ID.NSI_BASE,
                ZVM_SCEN_ID.NSI_OFFICE
            ),
            ZVM_SHORTCUT_TYPE.SHORTCUT_SHIP_MAKE => new(ContentsType.BASE_HANGAR, ZVM_SCEN_ID.NSI_OFFICE),
            ZVM_SHORTCUT_TYPE.SHORTCUT_SHIP_UPGRADE or ZVM_SHORTCUT_TYPE.SHORTCUT_SHIP_LEVELUP => new(
                ContentsType.HANGER_SHIPYARD,
                ZVM_SCEN_ID.NSI_UNIT_LIST,
                ZVM_SCEN_ID.NSI_OFFICE
            ),
            ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP => new(ContentsType.LOBBY_SUBMENU, ZVM_SCEN_ID.NSI_INVALID, ZVM_SCEN_ID.NSI_SHOP),
            ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP_SCENE => new(ContentsType.LOBBY_SUBMENU, ZVM_SCEN_ID.NSI_SHOP),
            ZVM_SHORTCUT_TYPE.SHORTCUT_FRIEND_ADD => new(ContentsType.FRIENDS, ZVM_SCEN_ID.NSI_FRIEND),
            (>= ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION and <= ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_STORY)
            or ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_TEAMUP
            or ZVM_SHORTCUT_TYPE.SHORTCUT_COLLECTION_OPERATOR => new(ContentsType.None, ZVM_SCEN_ID.NSI_COLLECTION),
            ZVM_SHORTCUT_TYPE.SHORTCUT_MISSION or ZVM_SHORTCUT_TYPE.SHORTCUT_GUIDE_MISSION => new(
                ContentsType.LOBBY_SUBMENU,
                ZVM_SCEN_ID.NSI_INVALID,
                ZVM_SCEN_ID.NSI_HOME
            ),
            ZVM_SHORTCUT_TYPE.SHORTCUT_INVENTORY => new(ContentsType.None, ZVM_SCEN_ID.NSI_INVENTORY),
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNITLIST => new(ContentsType.None, ZVM_SCEN_ID.NSI_UNIT_LIST),
            ZVM_SHORTCUT_TYPE.SHORTCUT_DECKSETUP => new(ContentsType.DECKVIEW, ZVM_SCEN_ID.NSI_TEAM),
            ZVM_SHORTCUT_TYPE.SHORTCUT_BASEMAIN => new(ContentsType.BASE, ZVM_SCEN_ID.NSI_BASE),
            ZVM_SHORTCUT_TYPE.SHORTCUT_SHADOW_PALACE => new(ContentsType.SHADOW_PALACE, ZVM_SCEN_ID.NSI_SHADOW_PALACE),
            ZVM_SHORTCUT_TYPE.SHORTCUT_RANKING or ZVM_SHORTCUT_TYPE.SHORTCUT_RANKING_POPUP => new(
                ContentsType.LEADERBOARD,
                ZVM_SCEN_ID.NSI_INVALID,
                ZVM_SCEN_ID.NSI_HOME
            ),
            ZVM_SHORTCUT_TYPE.SHORTCUT_GUILD => new(
                ContentsType.GUILD,
                ZVCGuildManager.HasGuild() ? ZVM_SCEN_ID.NSI_GUILD_LOBBY : ZVM_SCEN_ID.NSI_GUILD_INTRO,
                ZVM_SCEN_ID.NSI_HOME
            ),
            ZVM_SHORTCUT_TYPE.SHORTCUT_EVENT => new(ContentsType.None, ZVM_SCEN_ID.NSI_INVALID),
            ZVM_SHORTCUT_TYPE.SHORTCUT_FIERCE => new(ContentsType.FIERCE, ZVM_SCEN_ID.NSI_FIERCE_BATTLE_SUPPORT),
            ZVM_SHORTCUT_TYPE.SHORTCUT_OFFICE => new(ContentsType.None, ZVM_SCEN_ID.NSI_OFFICE),
            ZVM_SHORTCUT_TYPE.SHORTCUT_URL or ZVM_SHORTCUT_TYPE.SHORTCUT_GUIDE or ZVM_SHORTCUT_TYPE.SHORTCUT_PT_EXCHANGE => new(
                ContentsType.None,
                ZVM_SCEN_ID.NSI_INVALID,
                ZVM_SCEN_ID.NSI_HOME
            ),
            ZVM_SHORTCUT_TYPE.SHORTCUT_TRIM => new(ContentsType.DIMENSION_TRIM, ZVM_SCEN_ID.NSI_TRIM),
            _ => null,
        };
}
