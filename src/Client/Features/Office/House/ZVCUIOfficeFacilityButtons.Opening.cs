/*
 * Carries out what the facility buttons promise, mostly by opening another screen. Most handlers
 * hand Enter an action and the contents it depends on; Enter runs the action only if all of them
 * are unlocked. The check is made at the press because a locked button still calls its handler.
 * The two unit lists go through OpenList and the equipment list opens directly, all three without
 * a gate.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUIOfficeFacilityButtons
{
    /// <summary>
    /// Shared by the ship list and the unit list, and kept as long as the component lives.
    /// </summary>
    readonly RosterFiles files = new();

    public void OnCEOScout() => Enter(static () => ZVCUIScout.Instance?.Open(), ContentsType.PERSONNAL_SCOUT);

    public void OnBtnCEOLifetime() => OnCEOLifetime(0);

    /// <param name="uid">Who is to sign; 0 lets the player choose.</param>
    public void OnCEOLifetime(long uid) =>
        Enter(
            () =>
            {
                // Comes before the reservation, which goes to OpenedInstance and so needs a screen
                // that is already open.
                ZVCUIPersonnel.Instance?.Open();
                if (uid > 0)
                {
                    ZVCUIPersonnel.OpenedInstance?.ReserveUnitData(Holdings.Unit(uid));
                }
            },
            ContentsType.PERSONNAL_LIFETIME
        );

    /// <summary>
    /// Does not use Enter, because a locked juke box has a message of its own instead of the usual
    /// one for the content.
    /// </summary>
    public void OnJukeBox()
    {
        if (ZVCContentManager.IsContentsUnlocked(ContentsType.BASE_PERSONNAL))
        {
            ZVCUIJukeBox.Instance?.Open(bLobbyMusicSelectMode: false);
        }
        else
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_JUKEBOX_CONTENTS_UNLOCK);
        }
    }

    public void OnHangarBuild() => Enter(static () => ZVCUIHangarBuild.Instance?.Open(), ContentsType.HANGER_SHIPBUILD);

    public void OnHangerShipList() => OpenList(ZVM_UNIT_TYPE.NUT_SHIP);

    /// <summary>
    /// With the tag closed, a press does nothing and says nothing.
    /// </summary>
    public void OnClickUpgrade()
    {
        if (ZVMOpenTagManager.IsOpened(UpgradeTag))
        {
            // The order of the gates matters: if both are locked, the player is told about
            // BASE_FACTORY only.
            Enter(static () => ZVCUIForgeUpgrade.Instance?.Open(), ContentsType.BASE_FACTORY, ContentsType.FACTORY_UPGRADE);
        }
    }

    public void OnForgeEnhance() =>
        Enter(static () => ZVCUIForge.Instance?.Open(ZVCUIForge.ZVC_FORGE_TAB.NFT_ENCHANT), ContentsType.BASE_FACTORY);

    public void OnForgeEquipList() =>
        ZVCUIInventory.Instance?.Open(
            new(ZVC_INVENTORY_OPEN_TYPE.NIOT_NORMAL)
            {
                lstSortOption = ZVCEquipSortSystem.FORGE_TARGET_SORT_LIST,
                strEmptyMessage = ZVCStringTable.GetString("SI_DP_INVEN_MISC_NO_EXIST"),
            },
            openTab: ZVCUIInventory.ZVC_INVENTORY_TAB.NIT_EQUIP
        );

    public void OnForgeBuild() =>
        Enter(
            static () =>
            {
                // Slots count from 1 here. A result of 2 opens the mold screen for slot 2, while
                // 0, a negative number or a missing user leads to the busy message.
                if (User?.m_CraftData.GetFirstEmptySlotIndex() is > 0 and var slot)
                {
                    ZVCUIForgeCraftMold.Instance?.Open(slot);
                }
                else
                {
                    Prompts.Say("SI_CRAFT_ALL_BUSY");
                }
            },
            ContentsType.FACTORY_CRAFT
        );

    public void OnForgeFinishAll() => Prompts.Tell("SI_DP_COMING_SOON_SYSTEM");

    public void OnLabUnitList() => OpenList(ZVM_UNIT_TYPE.NUT_NORMAL);

    public void OnLabUnitRearm() =>
        Enter(static () => ZVCUIRearmament.Instance?.Open(ZVCUIRearmament.REARM_TYPE.RT_LIST), ContentsType.REARM);

    public void OnLabUnitExtract() =>
        Enter(static () => ZVCUIRearmament.Instance?.Open(ZVCUIRearmament.REARM_TYPE.RT_EXTRACT), ContentsType.EXTRACT);

    /// <summary>Opens a screen, or tells what the first locked content waits for.</summary>
    static void Enter(Action open, params IEnumerable<ContentsType> gates)
    {
        // The loop ends at its first round, so a single popup appears however many gates are
        // locked. With no gates, the screen opens at once.
        foreach (var gate in gates.Where(static gate => !ZVCContentManager.IsContentsUnlocked(gate)))
        {
            ZVCContentManager.ShowLockedMessagePopup(gate);
            return;
        }

        open();
    }

    void OpenList(ZVM_UNIT_TYPE type)
    {
        if (ZVCUIUnitSelectList.Instance is { } list)
        {
            files.OpenList(list, RosterFiles.MakeOptions(type, ZVM_DECK_TYPE.NDT_NORMAL), ZVC_SCEN_UNIT_LIST.eUIOpenReserve.Nothing);
        }
    }
}
