/*
 * Fills one cell from a picture group: the mission state chooses between the thumbnail and the
 * lock with its condition, while title and count are written either way. SetData rewrites each
 * widget, so a reused cell keeps nothing of its former group.
 */
namespace Veltrane.Client;

/// <summary>A group of pictures, shown by its first one. A locked group says what opens it.</summary>
public sealed class ZVCUIIllustSlot : Component
{
    const string ThumbnailBundle = "ab_ui_zvm_ui_collection_thumbnail";

    public SceneObject m_objOpen = null!;
    public Image m_imgThumbnail = null!;
    public Label m_lbTitle = null!;
    public Label m_lbCount = null!;
    public SceneObject m_objLock = null!;
    public Label m_lbCondition = null!;
    public ZVCUIComStateButton m_btnOpen = null!;

    public void SetData(ZVCCollectionIllustData group, Action<ZVCCollectionIllustData> onIllustView)
    {
        var isOpen = group.IsClearMission();
        m_objOpen.SetActive(isOpen);
        m_objLock.SetActive(!isOpen);
        m_lbCondition.Text = isOpen ? "" : ZVCContentManager.MakeUnlockConditionString(group.Condition, bSimple: false);
        m_lbTitle.Text = group.m_BGGroupTitle;
        m_lbCount.Text = $"{group.m_FileData.Count}";
        // A locked group loads no picture. An open one is read at index 0, so it must hold at
        // least one file.
        m_imgThumbnail.Sprite = isOpen
            ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(ThumbnailBundle, group.m_FileData[0].m_BGThumbnailFileName)
            : null;
        ZVCUtil.SetBindFunction(m_btnOpen, () => onIllustView(group));
        m_btnOpen.SetLock(!isOpen);
    }
}
