namespace Veltrane.Client;

/// <summary>A written emoticon, on white or on gold.</summary>
public sealed class ZVCPopupEmoticonSlotComment : Component
{
    int m_EmoticonID;
    Action<int>? m_dOnClick;
    Action<int>? m_dOnClickForChange;

    public Label m_lbComment = null!;
    public ZVCUIComStateButton m_csbtnComment = null!;
    public ZVCUIComStateButton? m_csbtnCommentForChange;
    public SceneObject? m_objSelected;
    public Animator? m_amtorChangeEffect;
    public Image? m_imgBG;
    public Sprite? m_spBGWhite;
    public Sprite? m_spBGGold;

    public int GetEmoticonID() => m_EmoticonID;

    public bool GetSelected() => m_objSelected is { ActiveSelf: true };

    public void SetSelected(bool bSet) => m_objSelected?.SetActive(bSet);

    public void SetClickEvent(Action<int> dOnClick) => m_dOnClick = dOnClick;

    public void SetClickEventForChange(Action<int> dOnClick) => m_dOnClickForChange = dOnClick;

    public void PlayChangeEffect() => m_amtorChangeEffect?.Play("ZVM_UI_COMMENT_CHANGE_BASE");

    public void SetUI(int emoticonID)
    {
        m_EmoticonID = emoticonID;
        if (ZVMEmoticonTemplet.Find(emoticonID) is not { } emoticon)
        {
            return;
        }

        m_lbComment.Text = emoticon.GetEmoticonName();
        m_imgBG?.Sprite = emoticon.m_EmoticonaAnimationName switch
        {
            "WHITE" => m_spBGWhite,
            "GOLD" => m_spBGGold,
            _ => m_imgBG.Sprite,
        };
    }

    protected override void OnFirstFrame()
    {
        ZVCUtil.SetBindFunction(m_csbtnComment, () => m_dOnClick?.Invoke(m_EmoticonID));
        ZVCUtil.SetBindFunction(m_csbtnCommentForChange, () => m_dOnClickForChange?.Invoke(m_EmoticonID));
    }
}
