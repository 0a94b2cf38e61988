namespace Veltrane.Client;

/// <summary>Covers a long change of scenes with a picture, a tip and the progress.</summary>
public sealed class ZVCUILoadingScreen : Component
{
    const string DefaultBundle = "ab_loading";

    public SceneObject m_objBigLoadingScreen = null!;
    public SceneObject m_objDefaultLoadingScreen = null!;
    public Image m_imgFull = null!;
    public SceneObject m_rootCartoon = null!;
    public Image m_imgCartoon = null!;
    public Label m_lbTip = null!;
    public Label m_lbProgress = null!;
    public Label m_lbProgressCount = null!;
    public Image m_imgProgress = null!;

    public void Init()
    {
        m_objBigLoadingScreen.Hide();
        Object.Hide();
    }

    public void ShowMainLoadingUI(ZVM_GAME_TYPE gameType, int contentValue = 0) =>
        ShowMainLoadingUI(ZVCLoadingScreenManager.GetGameContentsType(gameType), contentValue);

    /// <summary>The picture stays while the screen is up, whoever else asks for one.</summary>
    public void ShowMainLoadingUI(ZVCLoadingScreenManager.eGameContentsType contentType, int contentValue = 0, int dungeonID = 0)
    {
        if (Object.ActiveSelf)
        {
            return;
        }

        var (picture, tipKey) = ZVCLoadingScreenManager.GetLoadingScreen(contentType, contentValue, dungeonID);
        ShowPicture(picture, picture is null ? null : LoadSprite(picture.m_ImgAssetName));
        m_lbTip.Text = tipKey.Length == 0 ? "" : ZVCStringTable.GetString(tipKey);
        SetLoadingProgress(0);
        m_objBigLoadingScreen.Show();
        Object.Show();
    }

    public void SetLoadingProgress(float progress) => ShowProgress("SI_DP_ATTACK_PREPARING", progress);

    /// <summary>Shows that this side is loaded and the opponent is not.</summary>
    public void SetWaitOpponent() => ShowProgress("SI_DP_ATTACK_WAITING_OPPONENT", 1);

    public void CloseLoadingUI()
    {
        Object.Hide();
        (m_imgFull.Sprite, m_imgCartoon.Sprite) = (null, null);
    }

    static Sprite? LoadSprite(string assetName)
    {
        var name = ZVMAssetName.ParseBundleName(DefaultBundle, assetName);
        return ZVCAssetResourceManager.IsAssetExists(name.m_BundleName, name.m_AssetName, true)
            ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(name.m_BundleName, name.m_AssetName)
            : null;
    }

    void ShowPicture(ZVCLoadingScreenManager.ZVCLoadingImgTemplet? picture, Sprite? sprite)
    {
        var cartoon = sprite is not null && picture?.m_eImgType == ZVCLoadingScreenManager.eImgType.CARTOON;
        m_objDefaultLoadingScreen.SetActive(sprite is null);
        m_rootCartoon.SetActive(cartoon);
        m_imgFull.Object.SetActive(sprite is not null && !cartoon);
        (cartoon ? m_imgCartoon : m_imgFull).Sprite = sprite;
    }

    void ShowProgress(string captionKey, float progress)
    {
        m_lbProgress.Text = ZVCStringTable.GetString(captionKey);
        m_lbProgressCount.Text = $"{(int)(progress * 100)}%";
        m_imgProgress.FillAmount = progress;
    }
}
