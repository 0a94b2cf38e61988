/*
 * Draws one penalty step and reports a click on it with its table row. SetData also leaves the row
 * in TempletData, from which the group's own component tells whether the step is chosen; until
 * then it is null.
 */
namespace Veltrane.Client;

/// <summary>One step of a burden or a favour.</summary>
public sealed class ZVCUIFierceBattleSelfPenaltySlot : Component
{
    public ZVCUIComStateButton m_csbtnClick = null!;
    public Image m_imgIcon = null!;
    public Label m_lbDesc = null!;
    public Label m_lbLevel = null!;
    public SceneObject m_objSelect = null!;
    public SceneObject m_objDisable = null!;

    public ZVMFiercePenaltyTemplet? TempletData { get; private set; }

    public static Sprite? IconOf(string name) =>
        ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("ab_ui_zvm_ui_fierce_battle_texture", name, tryParseAssetName: true);

    public void SetData(ZVMFiercePenaltyTemplet PenaltyTemplt, Action<ZVMFiercePenaltyTemplet> OnClick)
    {
        TempletData = PenaltyTemplt;
        m_imgIcon.Sprite = IconOf(PenaltyTemplt.PenaltyIcon);
        m_lbLevel.Text = $"{PenaltyTemplt.PenaltyLevel}";
        m_lbDesc.Text = PenaltyTemplt.battleCondition.WithNumbers(ZVCStringTable.GetString(PenaltyTemplt.PenaltyLevelDesc));
        // Bound anew with each SetData, so a reused slot reports the row it now shows.
        ZVCUtil.SetBindFunction(m_csbtnClick, () => OnClick(PenaltyTemplt));
    }
}
