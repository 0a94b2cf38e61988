using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// The map on which squads move in turns. The server plays it: this screen shows what each answer brings, and asks for the next when its
/// last movement has ended. Each file holds one side of that.
/// </summary>
[ScreenLayout("ab_ui_zvm_ui_warfare", "NUM_WARFARE_UI", ZVCUIManager.eUIBaseRect.UIMidCanvas)]
public sealed partial class ZVCWarfareGame : SingleScreen<ZVCWarfareGame>
{
    /// <summary>Seconds that every movement takes.</summary>
    public const float MOVE_TIME = 0.9f;

    /// <summary>How far two units that share a tile stand from its middle.</summary>
    public const float X_OFFSET_FOR_BATTLE = 100;

    readonly List<int> RESOURCE_LIST = [];

    /// <summary>The middle of each tile; units, marks and the camera are placed by it.</summary>
    readonly List<Vector3> m_listUnitPos = [];

    int m_RefPause;

    public ZVCWarfareGameHUD m_ZVCWarfareGameHUD = null!;
    public GridGroup m_NUM_WARFARE_TILE_Panel = null!;
    public SceneObject m_NUM_WARFARE_DIVE_POINT = null!;
    public SceneObject m_NUM_WARFARE_LABEL = null!;

    /// <summary>Numbers on tiles lie above the squads, which would hide them.</summary>
    public SceneObject m_Counts = null!;
    public SceneObject m_NUM_WARFARE_UNIT_LIST = null!;
    public SceneObject m_NUM_WARFARE_UNIT_INFO_LIST = null!;
    public SceneObject m_NUM_WARFARE_BATTILE_CONDITION_LIST = null!;

    /// <summary>Sky, shore and water, from the line where they meet.</summary>
    public SceneObject m_Horizon = null!;

    /// <summary>The sky before the start, and in play.</summary>
    public OpacityGroup m_NUM_WARFARE_BG_A = null!;
    public SceneObject m_NUM_WARFARE_BG_B = null!;
    public List<Image> m_lstShore = [];

    /// <summary>Below the tiles, as large as the map.</summary>
    public SceneObject m_NUM_WARFARE_BG_WARBOX = null!;

    public SceneObject m_NUM_WARFARE_FX_SHIP_DIVE = null!;
    public SceneObject m_NUM_WARFARE_FX_SHIP_DIVE_CANCEL = null!;
    public SceneObject m_NUM_WARFARE_FX_UNIT_EXPLOSION = null!;
    public SceneObject m_NUM_WARFARE_FX_UNIT_EXPLOSION_BIG = null!;
    public SceneObject m_NUM_WARFARE_FX_UNIT_ESCAPE = null!;
    public OpacityGroup m_CanvasGroup = null!;
    public PointerTriggers m_Ground = null!;

    /// <summary>Where the camera comes from when squads are to be placed.</summary>
    public Vector3 m_CameraIntroPos = new(0, -900, -1400);
    public Vector3 m_CameraIntroRot = new(-45, 0, 0);

    public override string MenuName => ZVCUtilString.GET_STRING_MENU_NAME_WARFARE;

    public override string GuideTempletID => "ARTICLE_WARFARE_CONTROL";

    public override IReadOnlyList<int> UpsideMenuShowResourceList => RESOURCE_LIST;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode =>
        GetZVMWarfareGameData() is { warfareGameState: not ZVM_WARFARE_GAME_STATE.NWGS_STOP }
            ? ZVCUIUpsideMenu.eMode.Disable
            : ZVCUIUpsideMenu.eMode.Normal;

    public string m_WarfareStrID { get; private set; } = "";

    public ZVCWarfareGameTileMgr m_tileMgr { get; private set; } = null!;

    public ZVCWarfareGameUnitMgr m_unitMgr { get; private set; } = null!;

    public ZVCWarfareGameBattleCondition m_battleCondition { get; private set; } = null!;

    public ZVCWarfareGameLabelMgr m_labelMgr { get; private set; } = null!;

    public ZVCWarfareGameItemMgr m_containerMgr { get; private set; } = null!;

    public static WarfareGameData? GetZVMWarfareGameData() => ZVCScenManager.GetScenManager()?.WarfareGameData;

    /// <summary>Some answer or movement is awaited.</summary>
    public bool GetPause() => m_RefPause > 0;

    public override void CloseInternal()
    {
        SetPause(false);
        StopAllRoutines();
        m_UnitDieSequence?.Stop();
        m_WarfareGameUnitToDie = null;
        CloseAssistFX();
        Tweens.Stop(m_NUM_WARFARE_BG_A);
        HideEffects();
        m_unitMgr.ClearUnits();
        m_battleCondition.Close();
        m_containerMgr.Close();
        ZVCUIWarfareResult.CheckInstanceAndClose();
        ZVCCamera.StopTrackingCamera();
        ZVCCamera.EnableBlur(false);
        Tilt(Vector3.Zero);
        m_ZVCWarfareGameHUD.Close();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        m_tileMgr = new(m_NUM_WARFARE_TILE_Panel.Object, OnClickPossibleArrivalTile);
        m_unitMgr = new(m_NUM_WARFARE_UNIT_LIST, m_NUM_WARFARE_UNIT_INFO_LIST);
        m_battleCondition = new(m_NUM_WARFARE_BATTILE_CONDITION_LIST);
        m_labelMgr = new(m_Counts);
        m_containerMgr = new(m_NUM_WARFARE_LABEL);
        m_Ground.Add(PointerEventKind.PointerClick, _ => InvalidSelectedUnit());
        m_Ground.Add(PointerEventKind.Drag, OnDragByInstance);
        m_ZVCWarfareGameHUD.InitUI(this);
        m_ZVCWarfareGameHUD.Object.SetParent(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontCommon)!, keepWorld: false);
        m_ZVCWarfareGameHUD.Close();
    }

    /// <summary>The HUD lies under another canvas, so it does not go by itself.</summary>
    protected override void OnDestroyed() => m_ZVCWarfareGameHUD.Object.Destroy();
}
