/*
 * Leads the player straight to a room, a map tab or a facility's function. GoTo reserves the
 * shortcut and asks for the office scene; ReserveShortcut acts at once if that scene is already
 * running, otherwise ScenStart calls ProcessShortcut after opening the map. ProcessShortcut
 * empties the reservation, brings the map forward and passes on to Follow, which opens the room
 * and what lies in it. TargetOf finds the room for both of them. A new login uses the same
 * reservation to get back to the open room.
 */
using static Veltrane.Model.ZVM_SHORTCUT_TYPE;
using static Veltrane.Model.ZVMOfficeRoomTemplet;

namespace Veltrane.Client;

// Ways that lead straight into a room, or to what one does there.
public sealed partial class ZVC_SCEN_OFFICE
{
    /// <summary>
    /// SHORTCUT_NONE means that nothing waits. There is one slot, so a newer reservation replaces
    /// the one still held.
    /// </summary>
    ZVM_SHORTCUT_TYPE m_reservedShortcut;
    string m_reservedParameter = "";

    public static void GoTo(ZVM_SHORTCUT_TYPE shortcutType, string shortcutParam)
    {
        // Reserved before the change of scene is asked for, so that ScenStart finds it.
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_OFFICE()?.ReserveShortcut(shortcutType, shortcutParam);
        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_OFFICE, bForce: false);
    }

    /// <summary>Taken at once where the player is in the house already.</summary>
    public void ReserveShortcut(ZVM_SHORTCUT_TYPE shortcutType, string shortcutParam)
    {
        (m_reservedShortcut, m_reservedParameter) = (shortcutType, shortcutParam);
        if (ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_OFFICE && ZVCScenManager.IsSceneRunning())
        {
            ProcessShortcut();
        }
    }

    public override void CatchUp() => ProcessReLogin();

    /// <summary>A host's house is no part of the player's record, and stays. His own begins again, and leads back to the room he was in.</summary>
    public void ProcessReLogin()
    {
        if (ZVCScenManager.CurrentUserData()?.OfficeData.IsVisiting == true)
        {
            return;
        }

        // The id travels as text and is read back by the int.TryParse arm of TargetOf. With no
        // room open, an earlier reservation is left as it is.
        if (ZVCUIOffice.OpenedInstance is { } screen)
        {
            (m_reservedShortcut, m_reservedParameter) = (SHORTCUT_OFFICE, $"{screen.RoomID}");
        }

        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_OFFICE);
    }

    void ProcessShortcut()
    {
        // Taken out and cleared before anything else, so that the next ScenStart does not follow
        // the same shortcut again. It is used up even if the map turns out to be missing.
        var (shortcut, parameter) = (m_reservedShortcut, m_reservedParameter);
        (m_reservedShortcut, m_reservedParameter) = (SHORTCUT_NONE, "");
        ZVCUIOffice.CheckInstanceAndClose();
        if (ZVCUIOfficeMapFront.LoadedInstance is not { } map)
        {
            return;
        }

        // The map first: a screen that opens comes to lie above it. Another one that covers it, such as the shop, makes way.
        ZVCUIManager.SetAsTopmost(map);
        if (ZVCScenManager.CurrentUserData()?.OfficeData.GetFriendProfile() is not null)
        {
            map.SetFriendOfficeData();
        }
        else
        {
            map.SetMyOfficeData(TargetOf(shortcut, parameter));
        }

        Follow(map, shortcut, parameter);
    }

    /// <summary>
    /// The order of the SHORTCUT_OFFICE arms matters: Enum.TryParse accepts digits too, so a number
    /// has to be tried as a room id first. "12" becomes Find(12), "Forge" becomes
    /// Find(RoomType.Forge). Shortcuts without a room give null.
    /// </summary>
    static ZVMOfficeRoomTemplet? TargetOf(ZVM_SHORTCUT_TYPE shortcut, string parameter) =>
        shortcut switch
        {
            SHORTCUT_UNIT_SCOUT or SHORTCUT_UNIT_LIFETIME => Find(RoomType.CEO),
            SHORTCUT_EQUIP_MAKE => Find(RoomType.Forge),
            SHORTCUT_SHIP_MAKE => Find(RoomType.Hangar),
            SHORTCUT_OFFICE when int.TryParse(parameter, out var id) => Find(id),
            SHORTCUT_OFFICE when Enum.TryParse(parameter, out RoomType type) => Find(type),
            SHORTCUT_OFFICE when parameter == nameof(ContentsType.EXTRACT) => Find(RoomType.Lab),
            _ => null,
        };

    static void Follow(ZVCUIOfficeMapFront map, ZVM_SHORTCUT_TYPE shortcut, string parameter)
    {
        // Digits would also parse as a SectionType, so the int check keeps a room id such as "1"
        // from being taken for a tab. A tab name ends here, with no room opened.
        if (
            shortcut == SHORTCUT_OFFICE
            && Enum.TryParse(parameter, out ZVCUIOfficeMapFront.SectionType tab)
            && !int.TryParse(parameter, out _)
        )
        {
            if (tab == ZVCUIOfficeMapFront.SectionType.Room)
            {
                map.SelectRoomTab();
            }
            else
            {
                map.SelectFacilityTab();
            }

            return;
        }

        var isExtraction = shortcut == SHORTCUT_OFFICE && parameter == nameof(ContentsType.EXTRACT);
        // While extraction is locked the player gets the message and stays on the map; the lab is
        // not opened.
        if (isExtraction && !ZVCContentManager.IsContentsUnlocked(ContentsType.EXTRACT))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.EXTRACT);
            return;
        }

        if (TargetOf(shortcut, parameter) is not { } room || ZVCUIOffice.LoadedInstance is not { } screen)
        {
            return;
        }

        // The cases below work from the opened room. A plain SHORTCUT_OFFICE matches none of them
        // and ends with the room itself.
        screen.Open(room.ID);
        var buttons = screen.OfficeFacilityInterfaces;
        switch (shortcut)
        {
            case SHORTCUT_UNIT_SCOUT:
                buttons.OnCEOScout();
                break;
            case SHORTCUT_UNIT_LIFETIME:
                buttons.OnCEOLifetime(long.TryParse(parameter, out var uid) ? uid : 0);
                break;
            case SHORTCUT_EQUIP_MAKE:
                buttons.OnForgeBuild();
                if (Enum.TryParse(parameter, out ZVM_CRAFT_TAB_TYPE craft))
                {
                    // Asked for only after OnForgeBuild; if no such screen is open by then, the
                    // choice of tab is dropped.
                    ZVCUIForgeCraftMold.OpenedInstance?.SelectCraftTab(craft);
                }

                break;
            case SHORTCUT_SHIP_MAKE:
                buttons.OnHangarBuild();
                break;
            case SHORTCUT_OFFICE when isExtraction:
                buttons.OnLabUnitExtract();
                break;
        }
    }
}
