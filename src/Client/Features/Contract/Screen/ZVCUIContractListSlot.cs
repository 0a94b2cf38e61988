/*
 * Draws an entry of the contract list, either a category or a single contract. SetData takes title
 * and colour from the element's keys, while the screen sets picture and red dot through SetImage
 * and SetActiveRedDot.
 */
namespace Veltrane.Client;

/// <summary>A category of contracts, or one of them.</summary>
public sealed class ZVCUIContractListSlot : ZVCUIComFoldableListSlot
{
    const string TAB_IMAGE_ASSET_BUNDLE_NAME = "AB_UI_ZVM_UI_CONTRACT_V2_Tab_Bg";

    public Image m_imgContract = null!;
    public Color m_colBasic = Color.White;
    public Color m_colClassified = Color.White;
    public SceneObject m_objRedDot = null!;

    public void SetImage(string imageName)
    {
        m_imgContract.Sprite =
            imageName.Length > 0 ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(TAB_IMAGE_ASSET_BUNDLE_NAME, imageName) : null;
        // Covers an empty name and a sprite that was not found alike.
        m_imgContract.Enabled = m_imgContract.Sprite is not null;
    }

    public void SetActiveRedDot(bool bValue) => m_objRedDot.SetActive(bValue);

    protected override void SetData(ZVCUIComFoldableList.Element element)
    {
        var contract = isMajor ? null : ContractTempletBase.FindBase(MinorKey);
        m_imgContract.Color = contract?.IsClassified == true ? m_colClassified : m_colBasic;
        m_Toggle?.SetTitleText((isMajor ? ZVCContractCategoryTemplet.Find(MajorKey)?.GetName() : contract?.GetContractName()) ?? "");
        // A category starts without a picture; the screen gives it one when a contract of that
        // category is chosen.
        if (isMajor)
        {
            SetImage("");
        }
    }
}
