namespace Veltrane.Client;

/// <summary>The side of a choice screen: which box is being opened.</summary>
public sealed class ChoiceBoxBanner : Component
{
    public Image m_imgBanner = null!;
    public Label m_lbName = null!;
    public Label m_lbDesc = null!;
    public Label m_lbCount = null!;

    /// <summary>The filter has left nothing.</summary>
    public SceneObject m_objEmpty = null!;

    public void SetData(ZVMItemMiscTemplet box)
    {
        m_imgBanner.Sprite =
            box.m_BannerImage.Length > 0
                ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_ZVM_UI_UNIT_SELECTION_TEXTURE", box.m_BannerImage)
                : ZVCResourceUtility.GetOrLoadMiscItemIcon(box);
        (m_lbName.Text, m_lbDesc.Text) = (box.GetItemName(), box.GetItemDesc());
        m_lbCount.Text = ZVCStringTable.GetString("SI_DP_ITEM_COUNT_ONE_PARAM", $"{Holdings.Count(box.Key):N0}");
    }
}
