namespace Veltrane.Client;

/// <summary>A tag with its votes. A click votes for it, or takes the vote back.</summary>
public sealed class ZVCUICollectionTagSlot : Component
{
    short m_tagType;
    Action<short>? m_Callback;

    /// <summary>Around a tag that the player has voted for.</summary>
    public SceneObject? m_ON;
    public Label m_lbTitle = null!;
    public Label? m_lbCount;
    public SceneObject? m_objCrown;
    public ZVCUIComStateButton? m_btn_Toggle;

    public void SetData(ZVCUnitTagData? tag, Action<short>? callback)
    {
        (m_tagType, m_Callback) = (tag?.TagType ?? 0, callback);
        m_ON?.SetActive(tag is { Voted: true });
        m_lbTitle.Text = ZVCCollectionManager.GetTagTitle(m_tagType);
        m_lbCount?.Text = $"{tag?.VoteCount:N0}";
        m_objCrown?.SetActive(tag is { IsTop: true });
    }

    protected override void OnCreated() => ZVCUtil.SetBindFunction(m_btn_Toggle, () => m_Callback?.Invoke(m_tagType));
}
