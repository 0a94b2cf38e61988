using static Veltrane.Client.ZVCUIGameResultGetUnit;

namespace Veltrane.Gallery;

/// <summary>A popup, a tooltip or the acquisition screen, filled and open within the game's frame.</summary>
sealed class OpenedPage(string name, Action open, float settles = 0.6f) : CardShelf
{
    /// <summary>Until the figure stands in the light and its words are there.</summary>
    const float Presentation = 3;

    const int SkillID = 10014;

    public override string Name => "OPENED_" + name;

    public override float Settles => settles;

    /// <summary>Nobody holds a button here, so it must not look for that.</summary>
    static ZVCUITooltip Tooltip
    {
        get
        {
            ZVCUITooltip.Instance!.Enabled = false;
            return ZVCUITooltip.Instance;
        }
    }

    static System.Numerics.Vector2 Middle => Screen.Size / 2;

    public static IEnumerable<OpenedPage> FindAll() =>
        [
            new("TOOLTIP_ITEM", static () => Tooltip.Open(ZVCUISlot.SlotData.MakeMiscItemData(1018, 1), Middle)),
            new("TOOLTIP_UNIT", static () => Tooltip.Open(ZVMUnitTempletBase.Find(Unit("MAREN").m_UnitID), Middle)),
            new("TOOLTIP_SKILL", static () => Tooltip.Open(Skill(3), Middle, 6, 0)),
            new("TOOLTIP_OPERATOR", static () => Tooltip.Open(1001, 1, Middle)),
            new("ROLES", static () => ZVCPopupUnitRoleInfo.Instance!.OpenPopup(Unit("MAREN"))),
            new("BADGE", static () => ZVCPopupGuildBadgeSetting.Instance!.Open(static _ => { }, 0)),
            new("CHANGE", static () => ZVCPopupChangeConfirm.Instance!.Open("Change", "Attack", "Haste", "Take the new set?", null)),
            new("SKILL_UP", static () => ZVCUICompleteEffect.Instance!.OpenSkillUpgrade(Skill(2), Skill(3))),
            new("WARNING", static () => ZVCPopupWarning.Instance!.Open(ZVCStringTable.GetString("SI_DP_WARNING"))),
            new("CONTENTS", static () => ZVCUISlotListViewer.Instance!.OpenPackageInfo(2201)),
            Acquired("UNIT", "SUNA", static () => ShowNewUnitGetUI(new ZVMRewardData { unitDataList = [Unit("SUNA")] })),
            Acquired("OPERATOR", "OPR_VIGIL", static () => ShowNewUnitGetUI(new ZVMRewardData { operatorList = [Operator("VIGIL")] })),
            Acquired("LIMIT_BREAK", "MAREN", static () => ShowUnitTranscendence(Unit("MAREN"))),
        ];

    public override void Show(SceneObject stage)
    {
        var frame = AssetSource.Load<Layout>("zvm_scen_app", "ZVM_SCEN_UI")!.Create();
        stage.Attach(new FrameSteps { Frame = frame });
        ZVCUIManager.Init();
        base.Show(stage);
    }

    protected override void Fill() => open();

    /// <summary>The game takes figures from a pool that only the whole game has.</summary>
    static OpenedPage Acquired(string name, string figure, Action open) =>
        new(
            "ACQUIRED_" + name,
            () =>
            {
                ZVCDescMgr.Init();
                open();
                var illustration = "AB_UNIT_ILLUST_" + figure;
                AssetSource.Load<Layout>(illustration, illustration)!.Create(ZVCUIGameResultGetUnit.Instance!.m_trRootSpineIllust);
            },
            Presentation
        );

    static ZVMUnitSkillTemplet? Skill(int level) => ZVMUnitSkillManager.GetSkillTemplet(SkillID, level);
}
