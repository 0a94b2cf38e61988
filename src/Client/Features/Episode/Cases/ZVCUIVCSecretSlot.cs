namespace Veltrane.Client;

/// <summary>A sealed file on the shelf.</summary>
public sealed class ZVCUIVCSecretSlot : Component
{
    public Image m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_SLOT_UNIT_IMAGE = null!;
    public SceneObject m_ZVM_UI_VELTRANE_CASE_SECRET_SLOT_LOCK = null!;
    public Label m_lbName = null!;
    public Label m_lbLock = null!;
    public ZVCUIComStateButton m_comBtn = null!;
    public Animator m_Animator = null!;

    public void SetData(ZVMActTemplet act, Action<ZVMActTemplet> onSelected)
    {
        var picture = m_AB_UI_ZVM_UI_VELTRANE_CASE_SECRET_SLOT_UNIT_IMAGE;
        picture.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UNIT_VCS_SLOT", act.m_ActThumbnailFileName);
        m_lbName.Text = act.GetActName();
        m_lbLock.Text = ZVCUtilString.GetUnlockConditionRequireDesc(act.FirstStage);
        m_ZVM_UI_VELTRANE_CASE_SECRET_SLOT_LOCK.SetActive(!act.Stages.Any(static stage => stage.IsReached));
        ZVCUtil.SetBindFunction(m_comBtn, () => onSelected(act));
    }

    public void SetBookOpen(bool isOpen) => m_Animator.SetBool("Open", isOpen);
}
