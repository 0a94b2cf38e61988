namespace Veltrane.Client;

/// <summary>A moving emoticon: its still picture, and over that the animation while it plays.</summary>
public sealed class ZVCPopupEmoticonSlotSD : Component
{
    const string PLAY_ANI_NAME = "BASE";

    /// <summary>Shows nothing, so that the still picture is seen again.</summary>
    const string STOP_ANI_NAME = "BASE_END";

    ZVCUISlot.OnClick? m_dOnClick;
    Action<int>? m_dOnClickChange;
    ZVCAssetInstanceData? m_cZVCAssetInstanceDataEmoticonSD;
    AnimationState? m_animation;
    int m_PrevSoundID = -1;

    public ZVCUISlot m_ZVCUISlot = null!;
    public SceneObject m_objSDRoot = null!;
    public SceneObject? m_objSelected;
    public SceneObject? m_objSelectedForChange;
    public ZVCUIComStateButton? m_csbtnChange;
    public Animator? m_amtorChangeEffect;

    public int GetEmoticonID() => m_ZVCUISlot.GetSlotData()?.ID ?? 0;

    public bool GetSelected() => m_objSelected is { ActiveSelf: true };

    public void SetClickEvent(ZVCUISlot.OnClick? onClick) => m_dOnClick = onClick;

    public void SetClickEventForChange(Action<int>? onClick) => m_dOnClickChange = onClick;

    public void SetUI(int emoticonID)
    {
        if (GetEmoticonID() != emoticonID)
        {
            ClearReusableData();
        }

        m_ZVCUISlot.SetEmoticonData(
            ZVCUISlot.SlotData.MakeEmoticonData(emoticonID, 1),
            bShowName: false,
            bShowCount: false,
            bEnableLayoutElement: false,
            m_dOnClick
        );
    }

    public void SetSelected(bool bSet) => m_objSelected?.SetActive(bSet);

    public void SetSelectedWithChangeButton(bool bSet)
    {
        m_objSelectedForChange?.SetActive(bSet);
        m_csbtnChange?.Object.SetActive(bSet);
    }

    public void Reset_SD_Scale(float scale) => m_objSDRoot.LocalScale = new(scale, scale, 1);

    public void PlayChangeEffect() => m_amtorChangeEffect?.Play("ZVM_UI_EMOTICON_CHANGE_BASE");

    public void PlaySDAni()
    {
        if (ZVMEmoticonTemplet.Find(GetEmoticonID()) is not { } emoticon)
        {
            return;
        }

        if (m_cZVCAssetInstanceDataEmoticonSD is null)
        {
            LoadAnimation(emoticon.m_EmoticonAssetName);
        }

        if (m_animation is null)
        {
            return;
        }

        m_animation.SetAnimation(0, PLAY_ANI_NAME, loop: false);
        m_animation.AddAnimation(0, STOP_ANI_NAME, loop: false, 0);
        StopSound();
        if (!string.IsNullOrWhiteSpace(emoticon.m_EmoticonSound))
        {
            m_PrevSoundID = ZVCSoundManager.PlaySound("AB_FX_UI_EMOTICON_" + emoticon.m_EmoticonSound, 1, 0, 0);
        }
    }

    public void Play(bool bPlay)
    {
        if (bPlay)
        {
            PlaySDAni();
        }
        else
        {
            StopSDAni();
        }
    }

    public void StopSDAni()
    {
        m_animation?.SetAnimation(0, STOP_ANI_NAME, loop: false);
        StopSound();
    }

    public void ClearReusableData()
    {
        ZVCAssetResourceManager.CloseInstance(m_cZVCAssetInstanceDataEmoticonSD);
        (m_cZVCAssetInstanceDataEmoticonSD, m_animation) = (null, null);
        StopSound();
    }

    protected override void OnCreated()
    {
        m_ZVCUISlot.Init();
        ZVCUtil.SetBindFunction(m_csbtnChange, () => m_dOnClickChange?.Invoke(GetEmoticonID()));
    }

    protected override void OnDestroyed() => ClearReusableData();

    void LoadAnimation(string asset)
    {
        m_cZVCAssetInstanceDataEmoticonSD = ZVCAssetResourceManager.OpenInstance<Layout>("AB_UI_ZVM_UI_" + asset, asset);
        if (m_cZVCAssetInstanceDataEmoticonSD?.m_Instant?.GetComponent<SkeletonGraphic>() is not { State: { } state } graphic)
        {
            Log.Error($"PopupEmoticonSlotSD Can't find Skeleton graphic, AssetName : {asset}");
            return;
        }

        graphic.Object.SetParent(m_objSDRoot, keepWorld: false);
        graphic.Object.Show();
        m_animation = state;
    }

    void StopSound()
    {
        if (m_PrevSoundID > 0)
        {
            ZVCSoundManager.StopSound(m_PrevSoundID);
        }

        m_PrevSoundID = -1;
    }
}
