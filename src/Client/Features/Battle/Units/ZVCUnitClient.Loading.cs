using System.Numerics;

namespace Veltrane.Client;

// What a unit takes for one battle, and gives back after it.
public sealed partial class ZVCUnitClient
{
    const int MostAfterImages = 10;

    readonly UnitResources resources = new();
    bool m_bLoadComplete;
    bool m_bHyperCutinLoaded;

    public static ZVCASUnitSpineSprite? OpenUnitSpineSprite(ZVMUnitData? unitData, bool bSub, bool bAsync) =>
        FigureName.Of(unitData, bSub)?.Open(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitSpineSprite, bAsync);

    public static ZVCASUnitSpineSprite? OpenUnitSpineSprite(ZVMUnitTempletBase? unitTempletBase, bool bSub, bool bAsync) =>
        FigureName.Of(unitTempletBase, bSub)?.Open(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitSpineSprite, bAsync);

    public static ZVCASUnitSpineSprite? OpenUnitSpineSprite(ZVMSkinTemplet? skinTemplet, bool bSub, bool bAsync) =>
        FigureName.Of(skinTemplet, bSub)?.Open(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitSpineSprite, bAsync);

    public override bool LoadUnit(
        ZVMGame cZVMGame,
        ZVMUnitData cZVMUnitData,
        short masterGameUnitUID,
        short gameUnitUID,
        float fTargetNearRange,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        bool bSub,
        bool bAsync
    )
    {
        m_ZVCGameClient = (ZVCGameClient)cZVMGame;
        if (!base.LoadUnit(cZVMGame, cZVMUnitData, masterGameUnitUID, gameUnitUID, fTargetNearRange, eZVM_TEAM_TYPE, bSub, bAsync))
        {
            return false;
        }

        m_bHyperCutinLoaded = ShowsCutIns;
        resources.LoadResInst(Templet, cZVMUnitData, m_bHyperCutinLoaded, bAsync);
        m_ZVCASUnitSpineSprite = OpenUnitSpineSprite(cZVMUnitData, bSub, bAsync);
        m_ZVCASUnitMiniMapFace = LoadUnitMiniMapFace(Templet.m_UnitTempletBase, bSub, bAsync);
        m_UNIT_GAGE.m_SKILL_GAUGE.SetSkillType(Templet.m_UnitTempletBase is { m_StopDefaultCoolTime: true });
        LoadViewer(cZVMUnitData, bSub, bAsync);
        if (Templet.m_dicZVMUnitState.Values.Any(static state => state.m_DangerCharge.m_fChargeTime > 0))
        {
            m_ZVCASDangerChargeUI = Pool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASDangerChargeUI, bAsync: bAsync) as ZVCASDangerChargeUI;
        }

        if (HasHyperSkill(cZVMUnitData))
        {
            m_ZVCUnitTouchObject.SetLinkButton(m_UNIT_GAGE.m_SKILL_BUTTON_Btn);
        }

        return true;
    }

    public override void LoadUnitComplete()
    {
        if (m_bLoadComplete || m_UnitTemplet is not { } templet)
        {
            return;
        }

        resources.ReleaseEffects();
        BattleStage.MoveUnder(root, BattleStage.Units);
        CompleteFigure(templet);
        CompleteMiniMapFace();
        LoadUnitCompleteGage();
        ChooseStand();
        m_ZVCASUnitShadow?.ObjectParentRestore();
        m_ZVCASUnitShadow?.SetShadowType(templet.m_ZVC_TEAM_COLOR_TYPE, !IsTheirs, templet.m_UnitTempletBase is { IsRearmUnit: true });
        CompleteViewer();
        m_ZVCUnitTouchObject.SetSize(templet);
        ActiveObject(false);
        m_bLoadComplete = true;
    }

    public override void Close()
    {
        ActiveObject(false);
        m_ZVCUnitTouchObject.Close();
        m_ZVCAnimSpine.ResetParticleSimulSpeedOrg();
        m_ZVCAnimSpine.Init();
        m_ZVCMotionAfterImage.Init(0, null);
        m_ZVCUnitViewer?.Close();
        resources.Release();
        StateEvents.StopSounds(m_listSoundUID);
        if (m_ZVMGame is not null)
        {
            m_llEffect.Release(Effects);
            Pool.CloseObj(m_ZVCASUnitSpineSprite);
            Pool.CloseObj(m_ZVCASUnitMiniMapFace);
            Pool.CloseObj(m_ZVCASDangerChargeUI);
        }

        (m_ZVCASUnitSpineSprite, m_ZVCASUnitMiniMapFace, m_ZVCASDangerChargeUI) = (null, null, null);
        base.Close();
        m_bLoadComplete = false;
    }

    public override void Unload()
    {
        m_ZVCASUnitShadow?.Unload();
        m_ZVCUnitViewer?.Unload();
        m_ZVCUnitTouchObject.Unload();
        ZVCAssetResourceManager.CloseInstance(m_UnitObject);
        base.Unload();
    }

    static bool HasHyperSkill(ZVMUnitData unit) =>
        ZVMUnitManager.GetUnitTempletBase(unit) is { m_ZVM_UNIT_TYPE: not ZVM_UNIT_TYPE.NUT_SHIP }
        && Enumerable
            .Range(0, unit.GetUnitSkillCount())
            .Any(index => unit.GetUnitSkillTempletByIndex(index) is { m_ZVM_SKILL_TYPE: ZVM_SKILL_TYPE.NST_HYPER });

    ZVCASUnitMiniMapFace? LoadUnitMiniMapFace(ZVMUnitTempletBase? cTempletBase, bool bSub, bool bAsync)
    {
        var name =
            bSub && cTempletBase is { m_MiniMapFaceNameSub.Length: > 1 }
                ? cTempletBase.m_MiniMapFaceNameSub
                : cTempletBase?.m_MiniMapFaceName;
        return Pool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitMiniMapFace, "AB_UNIT_MINI_MAP_FACE", name ?? "", bAsync)
            as ZVCASUnitMiniMapFace;
    }

    void LoadViewer(ZVMUnitData unit, bool isSub, bool isAsync)
    {
        if (IsTheirs)
        {
            m_ZVCUnitViewer?.Unload();
            m_ZVCUnitViewer = null;
        }
        else
        {
            m_ZVCUnitViewer ??= new ZVCUnitViewer();
            m_ZVCUnitViewer.LoadUnit(unit, isSub, BattleStage.Viewers, isAsync);
        }
    }

    /// <summary>A unit whose figure is missing fights unseen, above its ring.</summary>
    void CompleteFigure(ZVMUnitTemplet templet)
    {
        m_UnitFrameData.m_ColorR.SetNowValue(templet.m_ColorR);
        m_UnitFrameData.m_ColorG.SetNowValue(templet.m_ColorG);
        m_UnitFrameData.m_ColorB.SetNowValue(templet.m_ColorB);
        if (m_ZVCASUnitSpineSprite is not { m_bIsLoaded: true, m_UnitSpineSpriteInstant: { } figure } sprite)
        {
            return;
        }

        BattleStage.MoveUnder(figure, m_MainSpriteObject);
        figure.LocalPosition = Vector3.Zero;
        sprite.SetColor(templet.m_ColorR, templet.m_ColorG, templet.m_ColorB);

        // Binding draws the figure once, for which it has to be awake.
        root.Show();
        m_ZVCAnimSpine.SetAnimObj(m_MainSpriteObject, bPreload: true);
        if (templet.m_bUseMotionBlur)
        {
            m_ZVCMotionAfterImage.Init(MostAfterImages, sprite.m_MeshRenderer);
        }
    }

    void CompleteMiniMapFace()
    {
        if (m_ZVCASUnitMiniMapFace is not { m_MarkerGreen: { } ours, m_MarkerRed: { } theirs })
        {
            Log.Error($"LoadUnitCompleteUnitMiniMapFace null {Templet.m_UnitTempletBase?.m_UnitStrID}");
            return;
        }

        ours.SetActive(!IsTheirs);
        theirs.SetActive(IsTheirs);
    }

    void CompleteViewer()
    {
        if (m_ZVCUnitViewer is not { } viewer)
        {
            return;
        }

        try
        {
            viewer.LoadUnitComplete();
            viewer.SetShadowType(bTeamA: true);
            viewer.SetUnitUID(m_UnitDataGame.m_UnitUID);
            HideViewer();
        }
        catch (Exception fault)
        {
            var name = Templet.m_UnitTempletBase?.m_UnitStrID ?? "Unknown unit ";
            Log.Error($"{name}: LoadUnitCompleteUnitViewer Failed with exception : {fault.Message}");
        }
    }

    void HideViewer()
    {
        m_ZVCUnitViewer?.SetActiveSprite(false);
        m_ZVCUnitViewer?.SetActiveShadow(false);
    }
}
