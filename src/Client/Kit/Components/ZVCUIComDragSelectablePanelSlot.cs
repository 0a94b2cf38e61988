namespace Veltrane.Client;

/// <summary>A page of a carousel that is a button, and shows either a layout or a picture.</summary>
public sealed class ZVCUIComDragSelectablePanelSlot : Component
{
    ZVCAssetInstanceData? m_prefabInstance;
    int m_Data;
    OnClick? dOnClick;

    public ZVCUIComStateButton? m_Button;
    public Image? m_Image;
    public SceneObject? m_rtPrefabRoot;

    public delegate void OnClick(int data);

    public void SetPrefabData(ZVMAssetName assetName, int data, OnClick? onClick)
    {
        Begin(data, onClick, showsImage: false);
        m_prefabInstance = ZVCAssetResourceManager.OpenInstance<Layout>(assetName, parent: m_rtPrefabRoot);
        if (m_prefabInstance?.m_Instant is null)
        {
            Log.Info($"SetPrefabData Fail, file : {assetName}");
        }
    }

    public void SetImageData(ZVMAssetName assetName, int data, OnClick? onClick)
    {
        Begin(data, onClick, showsImage: true);
        ZVCUtil.SetImageSprite(m_Image, ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(assetName));
    }

    public void CleanUp()
    {
        ZVCAssetResourceManager.CloseInstance(m_prefabInstance);
        (m_prefabInstance, dOnClick) = (null, null);
    }

    protected override void OnDestroyed() => CleanUp();

    void Begin(int data, OnClick? onClick, bool showsImage)
    {
        CleanUp();
        ZVCUtil.SetButtonClickDelegate(m_Button, OnButton);
        (m_Data, dOnClick) = (data, onClick);
        ZVCUtil.SetGameobjectActive(m_Image, showsImage);
        ZVCUtil.SetGameobjectActive(m_rtPrefabRoot, !showsImage);
    }

    void OnButton() => dOnClick?.Invoke(m_Data);
}
