/*
 * Runs the world map screen, made of three parts: the front with its buttons, the map, which
 * InitUI moves to the mid canvas, and the city management panel. InitUI wires these parts to each
 * other, and Open then fills them and asks the server for the raid lists. While another screen
 * covers this one, Hide and UnHide keep the camera's place. Because the map hangs under another
 * canvas, each of these steps has to show, hide or destroy it separately. CloseInternal also
 * clears camera effects and the input block, which would otherwise outlive the screen.
 */
using System.Numerics;
using static Veltrane.Client.ZVCASUIUnitIllust;
using static Veltrane.Model.ZVMWorldMapMissionTemplet;

namespace Veltrane.Client;

/// <summary>The branch cities on their sea, what turns up beside them, and the ways to the challenges.</summary>
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_WORLD_MAP_RENEWAL_FRONT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIWorldMap : SingleScreen<ZVCUIWorldMap>
{
    /// <summary>
    /// One shared array serves every read of UpsideMenuShowResourceList, so asking for the list
    /// allocates nothing.
    /// </summary>
    static readonly int[] lstResources = [ZVMMain.IMI_INFORMATION, ZVMMain.IMI_CREDIT, ZVMMain.IMI_ZERODUZE, ZVMMain.IMI_QUARTZ];

    public ZVCUIWorldMapBack m_UIWorldmapBack = null!;
    public ZVCUIWorldMapCityManagement m_UICityManagement = null!;

    /// <summary>What stands before the map, and goes with it when a city takes its place.</summary>
    public SceneObject m_objMapFront = null!;
    public ZVCUIComStateButton m_csbtnEventList = null!;
    public SceneObject m_objEventListReddot = null!;
    public ZVCUIComStateButton m_csbtnRaidDeckSetup = null!;
    public ZVCUIComStateButton m_csbtnShopShortcut = null!;

    /// <summary>Where the player had dragged the map before something covered it.</summary>
    Vector2 leftAt;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <summary>
    /// Taken as present, unlike User and Cities, which may be null and are tested where they are
    /// used.
    /// </summary>
    static ZVCScenManager Manager => ZVCScenManager.GetScenManager()!;

    static ZVMWorldMapData? Cities => User?.m_WorldmapData;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_WORLDMAP");

    public override IReadOnlyList<int> UpsideMenuShowResourceList => lstResources;

    public override string GuideTempletID => "ARTICLE_WORLDMAP_INFO";

    /// <summary>What a city's people do while they are away.</summary>
    public static eAnimation GetMissionProgressAnimationType(WorldMapMissionType type)
    {
        switch (type)
        {
            case WorldMapMissionType.WMT_EXPLORE:
                return eAnimation.SD_RUN;
            case WorldMapMissionType.WMT_DEFENCE:
                return eAnimation.SD_ATTACK;
            case WorldMapMissionType.WMT_MINING:
                return eAnimation.SD_MINING;
            case WorldMapMissionType.WMT_OFFICE:
                return eAnimation.SD_WORKING;
            // An unknown type is logged but still gets an animation, so the figure of a running
            // mission has something to play.
            default:
                Log.Error("Mission templet missiontype undefined");
                return eAnimation.SD_WALK;
        }
    }

    /// <summary>
    /// The raid lists are emptied before anything else, so answers from an earlier opening are not
    /// taken for current ones while the new requests are under way.
    /// </summary>
    public void Open(bool bDiveReverseAni)
    {
        (m_bWaitingRaidTopPlayer, m_coopRaidDataList, m_raidResultDataList) = (false, [], []);
        ShowCities();
        // Dragging is switched off while the camera flies, and CloseInternal does not switch it on
        // again, so each opening does.
        m_UIWorldmapBack.SetEnableDrag(true);
        // Without a user, or before the raid tutorial is completed, this is false: both raid
        // buttons stay hidden and no raid list is asked for.
        var knowsRaids = User is { } user && ZVMTutorialManager.IsTutorialCompleted((int)TutorialStep.RaidEvent, user);
        m_csbtnEventList.Object.SetActive(knowsRaids);
        m_csbtnRaidDeckSetup.Object.SetActive(knowsRaids);
        // Starts hidden whatever it showed last time; OnFrame brings it up to date later.
        m_objEventListReddot.Hide();
        if (knowsRaids)
        {
            ZVCPacketSender.Send_ZVMPacket_RAID_COOP_LIST_REQ();
            ZVCPacketSender.Send_ZVMPacket_RAID_RESULT_LIST_REQ();
        }

        ShowModes();
        m_UICityManagement.Close();
        UIOpened();
        ShowReservedWarning();
        if (bDiveReverseAni)
        {
            m_UIWorldmapBack.m_amtorWorldmapBack.Play("ZVM_UI_WORLD_MAP_RENEWAL_DIVEINTRO_REVERSE");
        }

        ZVCTutorialManager.TutorialRequired(TutorialPoint.WorldMap);
    }

    /// <summary>
    /// StopAllRoutines cuts a camera flight or a fade short, so a stopped routine can no longer
    /// clean up after itself. The blur, the crash movement and the input block are therefore reset
    /// here, after the stop; a block left on would outlast this screen.
    /// </summary>
    public override void CloseInternal()
    {
        m_UICityManagement.Close();
        base.CloseInternal();
        m_UIWorldmapBack.Object.Hide();
        ZVCPopupWarning.CheckInstanceAndClose();
        StopAllRoutines();
        (m_crtSDStartCameraMove, m_crtChangeSceneAfterFadeout) = (null, null);
        ZVCCamera.DisableFocusBlur();
        ZVCCamera.TurnOffCrashUpDown();
        ZVCUIManager.SetScreenInputBlock(false);
    }

    /// <summary>Also destroys the map, which lies under another canvas.</summary>
    public override void OnCloseInstance()
    {
        base.OnCloseInstance();
        m_UIWorldmapBack.Object.Destroy();
    }

    public override void Hide()
    {
        base.Hide();
        // Only X and Y are kept, and they are read before another screen can move the camera. The
        // height comes from m_fCameraZPos again in UnHide.
        leftAt = new(ZVCCamera.GetPosNowX(), ZVCCamera.GetPosNowY());
        m_UIWorldmapBack.Object.Hide();
    }

    public override void UnHide()
    {
        base.UnHide();
        m_UIWorldmapBack.Object.ShowAgain();
        ShowCities();
        // Has to follow ShowCities, because ZVCUIWorldMapBack.SetData puts the camera back at 0,
        // 0. A map left at (120, -40) thus returns to (120, -40) and not to the middle.
        ZVCCamera.SetPos(leftAt.X, leftAt.Y, m_UIWorldmapBack.m_fCameraZPos, bTrackingStop: true, bForce: true);
        ShowModes();
        if (m_UICityManagement.IsOpen)
        {
            m_UICityManagement.Unhide();
        }
    }

    /// <summary>
    /// Goes back one step at a time: an open city first gives way to the map, and only a second
    /// press leaves for the home scene.
    /// </summary>
    public override void OnBackButton()
    {
        if (m_UICityManagement.IsOpen)
        {
            CloseCityManagementUI();
        }
        else
        {
            Manager.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, bForce: false);
        }
    }

    public override void OnInventoryChange(ZVMItemMiscData itemData)
    {
        if (m_UICityManagement.IsOpen)
        {
            m_UICityManagement.OnInventoryChange(itemData);
        }
    }

    protected override void InitUI()
    {
        var world = ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIMidCanvas);
        m_UIWorldmapBack.Object.SetParent(world, keepWorld: false);
        // The map takes the layer of its new canvas, or 0 if there is no canvas, so that it is
        // drawn along with its new surroundings.
        ZVCUtil.SetLayer(m_UIWorldmapBack.Object, world?.Layer ?? 0);
        // May run only once for each map: Init adds every city to a dictionary, and a repeated
        // city ID would throw.
        m_UIWorldmapBack.Init(SelectCity, OnSelectEvent);
        m_UICityManagement.Init(SelectNextCity, CloseCityManagementUI);
        ZVCUtil.SetBindFunction(m_csbtnEventList, OpenEventList);
        ZVCUtil.SetBindFunction(m_csbtnRaidDeckSetup, OpenRaidDeckSetup);
        ZVCUtil.SetBindFunction(m_csbtnShopShortcut, static () => ZVCUIShop.ShopShortcut("TAB_EXCHANGE_RAID_COIN"));
        BindModes();
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            ShowFierceTime();

            // Raids also end by themselves.
            ShowEventListReddot();
        }
    }

    static void OpenRaidDeckSetup()
    {
        if (Manager.Get_ZVC_SCEN_RAID_READY() is { } ready)
        {
            // Both values are written before the scene changes, so that nothing set for an earlier
            // raid carries over into the new visit.
            ready.SetRaidUID(0);
            ready.SetGuildRaid(false);
            Manager.ScenChangeFade(ZVM_SCEN_ID.NSI_RAID_READY);
        }
    }
}
