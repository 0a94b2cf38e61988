using static Veltrane.Client.ZVC_SCEN_BASE.eUIOpenReserve;
using static Veltrane.Client.ZVCUIBaseSceneMenu;

namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_BASE
{
    eUIOpenReserve m_eUIOpenReserve;
    long m_reserveUnitUID;

    /// <summary>The members that end in Begin and End bracket their groups; a Begin opens just the room.</summary>
    public enum eUIOpenReserve
    {
        Nothing,
        LAB_Begin,
        LAB_Train,
        LAB_Enchant,
        LAB_Transcendence,
        LAB_End,
        Factory_Begin,
        Factory_Craft,
        Factory_Enchant,
        Factory_Tunning,
        Factory_End,
        Hangar_Begin,
        Hangar_Build,
        Hangar_Shipyard,
        Hangar_End,
        Personnel_Begin,
        Personnel_Negotiate,
        Personnel_Lifetime,
        Personnel_Scout,
        Personnel_End,
        Base_Main,
        FORGE_Enchant,
    }

    /// <summary>Whether a page of the factory is asked for by somebody who is in the factory already.</summary>
    public static bool CheckIgnoreReservedUI(eUIOpenReserve UIToOpen) =>
        ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_BASE
        && RoomOf(UIToOpen) == BaseSceneMenuType.Factory
        && IsInFactory;

    static bool IsInFactory => ZVCUIForge.IsInstanceOpen || ZVCUIForgeCraft.IsInstanceOpen;

    /// <summary>None for a shortcut that leads elsewhere.</summary>
    public static eUIOpenReserve? ReserveOf(ZVM_SHORTCUT_TYPE shortcut) =>
        shortcut switch
        {
            ZVM_SHORTCUT_TYPE.SHORTCUT_BASEMAIN => Base_Main,
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_ENCHANT => LAB_Enchant,
            ZVM_SHORTCUT_TYPE.SHORTCUT_EQUIP_ENCHANT => Factory_Enchant,
            ZVM_SHORTCUT_TYPE.SHORTCUT_EQUIP_TUNING => Factory_Tunning,
            _ => null,
        };

    /// <summary>Can be called from any scene, also from this one.</summary>
    public static void GoTo(eUIOpenReserve reserve, long unitUID = 0, bool bForce = false)
    {
        var manager = ZVCScenManager.GetScenManager();
        manager?.Get_SCEN_BASE()?.SetOpenReserve(reserve, unitUID, bForce);
        if (manager?.GetNowScenID() != ZVM_SCEN_ID.NSI_BASE)
        {
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_BASE);
        }
    }

    public void SetOpenReserve(eUIOpenReserve UIToOpen, long unitUID = 0, bool bForce = false)
    {
        if (bForce || !CheckIgnoreReservedUI(UIToOpen))
        {
            (m_eUIOpenReserve, m_reserveUnitUID) = (UIToOpen, unitUID);
        }
    }

    public void BeginUILoading(eUIOpenReserve openBtnType) => m_eUIOpenReserve = openBtnType;

    public void OpenFactory()
    {
        Menu?.ChangeMenu(BaseSceneMenuType.Factory, bReturnIfSameMenu: true);
        if (RoomOf(m_eUIOpenReserve) == BaseSceneMenuType.Factory)
        {
            OpenSubMenu();
        }
    }

    static ZVCUILab.LAB_DETAIL_STATE LabPageOf(eUIOpenReserve reserve) =>
        reserve switch
        {
            LAB_Train => ZVCUILab.LAB_DETAIL_STATE.LDS_UNIT_SKILL_TRAIN,
            LAB_Transcendence => ZVCUILab.LAB_DETAIL_STATE.LDS_UNIT_LIMITBREAK,
            _ => ZVCUILab.LAB_DETAIL_STATE.LDS_UNIT_ENHANCE,
        };

    static BaseSceneMenuType RoomOf(eUIOpenReserve reserve) =>
        reserve switch
        {
            >= LAB_Begin and < LAB_End => BaseSceneMenuType.Lab,
            >= Factory_Begin and < Factory_End => BaseSceneMenuType.Factory,
            >= Hangar_Begin and < Hangar_End => BaseSceneMenuType.Hangar,
            >= Personnel_Begin and < Personnel_End => BaseSceneMenuType.Personnel,
            Base_Main => BaseSceneMenuType.Base,
            _ => BaseSceneMenuType.None,
        };

    void OpenSubMenu()
    {
        if (m_eUIOpenReserve == Nothing || Menu is null)
        {
            return;
        }

        var (reserve, unitUID, room) = (m_eUIOpenReserve, m_reserveUnitUID, RoomOf(m_eUIOpenReserve));
        (m_eUIOpenReserve, m_reserveUnitUID) = (Nothing, 0);
        CloseOpenedUI(reserve);
        if (room == BaseSceneMenuType.None)
        {
            Log.Error($"ZVC_SCEN_BASE::OpenSubMenu - type not matched! : {reserve}");
            return;
        }

        Menu.ChangeMenu(room, bReturnIfSameMenu: true);
        if (IsContentsUnlocked(room))
        {
            OpenScreen(reserve, unitUID);
        }
    }

    static void OpenScreen(eUIOpenReserve reserve, long unitUID)
    {
        switch (reserve)
        {
            case LAB_Train or LAB_Enchant or LAB_Transcendence:
                ZVCUILab.Instance?.Open(LabPageOf(reserve), unitUID, ZVCUIBaseSceneMenu.Instance?.m_Professor);
                break;

            case Factory_Craft:
                ZVCUIForgeCraft.Instance?.Open();
                break;

            case Factory_Enchant
            or Factory_Tunning:
                ZVCUIForge.Instance?.Open(
                    reserve == Factory_Enchant ? ZVCUIForge.ZVC_FORGE_TAB.NFT_ENCHANT : ZVCUIForge.ZVC_FORGE_TAB.NFT_TUNING
                );
                break;

            case Hangar_Build:
                ZVCUIHangarBuild.Instance?.Open();
                break;

            case Hangar_Shipyard:
                ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_SHIP_UPGRADE, "");
                break;

            case Personnel_Negotiate:
                ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_NEGOTIATE, unitUID > 0 ? $"{unitUID}" : "");
                break;

            case Personnel_Lifetime:
                ZVCUIPersonnel.Instance?.Open();
                ZVCUIPersonnel.OpenedInstance?.ReserveUnitData(Holdings.Unit(unitUID));
                break;

            case Personnel_Scout:
                ZVCUIScout.Instance?.Open();
                break;
        }
    }

    /// <summary>Closes whatever would stand in the way of the reserved screen.</summary>
    static void CloseOpenedUI(eUIOpenReserve reservedUI)
    {
        if (RoomOf(reservedUI) != BaseSceneMenuType.Lab)
        {
            ZVCUILab.CheckInstanceAndClose();
        }

        // A reservation for the factory gets here only when it is forced, and then opens its screen anew.
        ZVCUIManager.GetOpenedUIsByType<ZVCUIInventory>().ForEach(static inventory => inventory.Close());
        ZVCUIForgeCraftMold.CheckInstanceAndClose();
        ZVCUIForgeCraft.CheckInstanceAndClose();
        ZVCUIForgeUpgrade.CheckInstanceAndClose();
        ZVCUIForge.CheckInstanceAndClose();

        if (reservedUI != Personnel_Negotiate)
        {
            ZVCUIUnitSelectList.CheckInstanceAndClose();
        }

        ZVCUIPersonnel.CheckInstanceAndClose();
        ZVCUIScout.CheckInstanceAndClose();
    }
}
