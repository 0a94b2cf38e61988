/*
 * Makes many pages out of one class: the name, the delegate that opens something and the settling
 * time come through the constructor. FindAll collects the pages from the static methods of the
 * partial class, and Fill runs the delegate of the page shown.
 */
namespace Veltrane.Gallery;

/// <summary>A popup, a message or a screen of the kit, filled and open within the game's frame.</summary>
sealed partial class OpenedPage(string name, Action open, float settles = 0.6f) : CardShelf
{
    static readonly ZVCUISlot.SlotData Item = ZVCUISlot.SlotData.MakeMiscItemData(1018, 5);

    public override string Name => "OPENED_" + name;

    public override float Settles => settles;

    static ZVMArmyData Army => GalleryPlayer.User.m_ArmyData;

    /// <summary>
    /// The collection is built in full at this call, but the delegates in it are not run.
    /// </summary>
    public static IEnumerable<OpenedPage> FindAll() => [.. Messages(), .. Tooltips(), .. Questions(), .. Lists(), .. People()];

    public override void Show(SceneObject stage)
    {
        var frame = AssetSource.Load<Layout>("zvm_scen_app", "ZVM_SCEN_UI")!.Create();
        stage.Attach(new FrameSteps { Frame = frame });
        ZVCUIManager.Init();
        // Comes last, because the popups need the frame and an initialised manager.
        base.Show(stage);
    }

    protected override void Fill() => open();

    static string Text(string key) => ZVCStringTable.GetString(key);

    static ZVMUnitSkillTemplet? Skill(int level) => ZVMUnitSkillManager.GetSkillTemplet(10014, level);
}
