using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// A battle unit as the player sees it: the follower's unit with a figure, a shadow, gauges and effects. Objects are pooled from battle
/// to battle. One is loaded once for a body of a battle, enters the field any number of times, and is closed at the battle's end.
/// </summary>
public sealed partial class ZVCUnitClient : ZVMUnit
{
    public const string Bundle = "AB_UNIT_GAME_ZVM_UNIT";

    readonly ZVCAssetInstanceData m_UnitObject;
    readonly SceneObject root;

    /// <summary>Carries the figure's offset, size and facing.</summary>
    readonly SceneObject m_SpriteObject;
    readonly SceneObject m_MainSpriteObject;
    readonly UnitGauge m_UNIT_GAGE;
    readonly ZVCUnitTouchObject m_ZVCUnitTouchObject = new();
    readonly ZVCASUnitShadow? m_ZVCASUnitShadow;
    readonly ZVCAnimSpine m_ZVCAnimSpine = new();
    readonly ZVC2DMotionAfterImage m_ZVCMotionAfterImage = new();

    /// <summary>Set when it is loaded.</summary>
    ZVCGameClient m_ZVCGameClient = null!;
    ZVCASUnitSpineSprite? m_ZVCASUnitSpineSprite;
    ZVCASUnitMiniMapFace? m_ZVCASUnitMiniMapFace;
    ZVCASDangerChargeUI? m_ZVCASDangerChargeUI;
    ZVCUnitViewer? m_ZVCUnitViewer;

    public ZVCUnitClient()
    {
        m_ZVM_UNIT_CLASS_TYPE = ZVM_UNIT_CLASS_TYPE.NCT_UNIT_CLIENT;
        m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVCUnitClient;
        m_UnitObject =
            ZVCAssetResourceManager.OpenInstance<Layout>(Bundle, "ZVM_GAME_UNIT")
            ?? throw new InvalidOperationException("No battle can be shown without the layout ZVM_GAME_UNIT.");
        root = m_UnitObject.m_Instant!;
        root.Hide();
        m_SpriteObject = root.Find("SPRITE")!;
        m_MainSpriteObject = m_SpriteObject.Find("MAIN_SPRITE")!;
        m_UNIT_GAGE = root.Find("UNIT_GAGE")!.GetComponent<UnitGauge>()!;
        m_UNIT_GAGE.Init();
        m_ZVCUnitTouchObject.Init();
        m_ZVCUnitTouchObject.GetButton()?.PointerClick.Add(UseManualSkill);
        m_ZVCASUnitShadow = ZVCASUnitShadow.OpenHidden();
    }

    /// <summary>It is on the field and can be seen.</summary>
    public bool IsShown => root.ActiveSelf;

    /// <summary>Where its feet are drawn.</summary>
    public Vector3 BodyPoint => new(ShownX, ShownZ + m_UnitSyncData.m_JumpYPos, ShownZ);

    static ZVCGameOptionData? Options => ZVCScenManager.GetScenManager()?.GetGameOptionData();

    static bool ShowsCutIns => Options?.ViewSkillCutIn ?? true;

    ZVMUnitTemplet Templet => m_UnitTemplet!;

    ZVMObjectPool Pool => m_ZVMGame.GetObjectPool();

    ZVCEffectManager Effects => m_ZVCGameClient.GetZVCEffectManager();

    short GameUnitUID => m_UnitDataGame.m_GameUnitUID;

    int SkinID => m_UnitData?.m_SkinID ?? 0;

    /// <summary>By the side that it was deployed for: a confused unit keeps its colours.</summary>
    bool IsTheirs => m_ZVMGame.IsEnemy(m_ZVCGameClient.m_MyTeam, m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG);

    public ZVCASUnitSpineSprite? GetZVCASUnitSpineSprite() => m_ZVCASUnitSpineSprite;

    /// <summary>Null for an enemy.</summary>
    public ZVCUnitViewer? GetUnitViewer() => m_ZVCUnitViewer;

    public bool IsMyTeam() => m_ZVCGameClient.GetMyTeamData()?.m_eZVM_TEAM_TYPE == GetTeam();

    public void MoveToLastTouchObject() => m_ZVCUnitTouchObject.MoveToLastTouchObject();

    public void MiniMapFaceWarrning() => m_ZVCASUnitMiniMapFace?.Warnning();

    /// <summary>Takes its face off the HUD, which is about to be unloaded.</summary>
    public void ObjectParentWait() => m_ZVCASUnitMiniMapFace?.ObjectParentWait();

    public void ObjectParentRestore() => m_ZVCASUnitMiniMapFace?.ObjectParentRestore();

    /// <summary>For tutorials to point at, like the next two.</summary>
    public SceneObject GetObjectUnitSkillGuage() => m_UNIT_GAGE.m_SKILL_GAUGE.GetSkillGauge();

    public SceneObject GetObjectUnitHyperGuage() => m_UNIT_GAGE.m_SKILL_GAUGE.GetHyperGauge();

    public SceneObject GetObjectUnitHyper() => m_UNIT_GAGE.m_UNIT_SKILL;

    public Drawable? GetMeshRenderer() => m_ZVCASUnitSpineSprite?.m_MeshRenderer;
}
