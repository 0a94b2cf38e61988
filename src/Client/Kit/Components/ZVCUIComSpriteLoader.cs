namespace Veltrane.Client;

/// <summary>Gives an image its picture: in other languages the translated one, where there is one.</summary>
public sealed class ZVCUIComSpriteLoader : Component, IZVCUIValidator
{
    bool m_bValidate;

    public string m_BundleName = "";
    public string m_AssetName = "";

    /// <summary>None: the own object's.</summary>
    public Image? m_image;

    public void Validate()
    {
        if (m_bValidate)
        {
            return;
        }

        m_bValidate = true;
        m_image ??= GetComponent<Image>();
        var isTranslated =
            ZVCStringTable.m_NationalCode != ZVM_NATIONAL_CODE.NNC_KOREA
            && ZVCAssetResourceManager.IsAssetInLocBundleCheckAll(m_BundleName, m_AssetName);
        if (isTranslated || m_image is { Sprite: null })
        {
            ZVCUtil.SetImageSprite(m_image, ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(m_BundleName, m_AssetName));
        }
    }

    protected override void OnCreated() => Validate();
}
