namespace Veltrane.Client;

/// <summary>The background of a cutscene: a still, or a layout with a skeleton. The old one can fade while the new one comes.</summary>
public sealed partial class ZVCUICutScenBGMgr : Component
{
    readonly List<ZVCAssetResourceData> m_lstZVCAssetResourceDataToClose = [];
    readonly List<Tween> fades = [];
    ZVCAssetInstanceData? m_goBG;
    ZVCAssetInstanceData? m_goBG_2;

    /// <summary>The cut that brought the background also says how it will fade out.</summary>
    ZVCCutTemplet? shownBy;
    bool m_bPause;

    public Image m_imgBG = null!;

    /// <summary>For the still that fades out.</summary>
    public Image m_imgBG_2 = null!;

    public bool IsFinished() => !fades.Exists(static fade => fade.IsRunning) && !IsCrashing() && !IsAnimating();

    public void Reset()
    {
        ResetMotion();
        CloseBG();
        m_bPause = false;
    }

    public void Open(ZVCCutTemplet cut)
    {
        Object.Show();
        CompleteFades();
        if (cut.m_bGameObjectBGType)
        {
            OpenObject(cut);
        }
        else
        {
            OpenStill(cut);
        }

        shownBy = cut;
    }

    public void CloseBG()
    {
        CompleteFades();
        Clear(ref m_goBG);
        Clear(ref m_goBG_2);
        (m_imgBG.Enabled, m_imgBG_2.Enabled, shownBy) = (false, false, null);
    }

    public void Finish()
    {
        StopCrash();
        CompleteFades();
        if (!m_bNoWaitBGAni)
        {
            StopAni();
        }
    }

    public void SetPause(bool bPause)
    {
        m_bPause = bPause;
        fades.ForEach(bPause ? static fade => fade.Pause() : static fade => fade.Resume());
        SkeletonOf(m_goBG)?.Frozen = bPause;
        SkeletonOf(m_goBG_2)?.Frozen = bPause;
    }

    public void Close()
    {
        Object.Hide();
        CloseBG();
        m_imgBG.Sprite = m_imgBG_2.Sprite = null;
        CutPictures.CloseAll(m_lstZVCAssetResourceDataToClose);
    }

    static SkeletonGraphic? SkeletonOf(ZVCAssetInstanceData? background) => background?.m_Instant?.GetComponentBelow<SkeletonGraphic>();

    static void Clear(ref ZVCAssetInstanceData? background)
    {
        ZVCAssetResourceManager.CloseInstance(background);
        background = null;
    }

    void OpenStill(ZVCCutTemplet cut)
    {
        Clear(ref m_goBG);
        Clear(ref m_goBG_2);
        FadeIn(m_imgBG, cut);
        m_imgBG_2.Enabled = m_imgBG.Enabled && shownBy is { m_fBGFadeOutTime: > 0 };
        if (m_imgBG_2.Enabled)
        {
            (m_imgBG_2.Sprite, m_imgBG_2.Color) = (m_imgBG.Sprite, m_imgBG.Color);
            (m_imgBG_2.Object.AnchoredPosition, m_imgBG_2.Object.LocalScale) = (m_imgBG.Object.AnchoredPosition, m_imgBG.Object.LocalScale);
            FadeOut(m_imgBG_2, shownBy!);
        }

        m_imgBG.Sprite = CutPictures.Open(CutPictures.Background(cut.m_BGFileName), m_lstZVCAssetResourceDataToClose);
        m_imgBG.Enabled = m_imgBG.Sprite is not null;
    }

    void OpenObject(ZVCCutTemplet cut)
    {
        m_imgBG.Enabled = m_imgBG_2.Enabled = false;
        if (cut.m_BGFileName.Length > 0)
        {
            ProcessGameObjectBG(cut.m_BGFileName);
        }

        if (SkeletonOf(m_goBG) is { } skeleton)
        {
            if (cut.m_GameObjectBGAniName.Length > 0)
            {
                skeleton.State?.SetAnimation(0, cut.m_GameObjectBGAniName, cut.m_bGameObjectBGLoop);
            }

            FadeIn(skeleton, cut);
        }
    }

    /// <summary>The new layout takes over where the last pan and zoom have led.</summary>
    void ProcessGameObjectBG(string name)
    {
        if (shownBy is { m_fBGFadeOutTime: > 0 } && SkeletonOf(m_goBG) is { } old)
        {
            (m_goBG_2, m_goBG) = (m_goBG, null);
            FadeOut(old, shownBy).Then(() => Clear(ref m_goBG_2));
        }

        Clear(ref m_goBG);
        m_goBG = ZVCAssetResourceManager.OpenInstance<Layout>(name, name, parent: Object);
        if (m_goBG?.m_Instant is { } made)
        {
            made.SetParent(Object, keepWorld: false);
            made.Show();
            Moving.FillParent();
            Moving.AnchoredPosition = m_orgPos = m_OffsetPos;
            fitted = BaseScale;
            Moving.LocalScale = m_OffsetScale * fitted;
        }
    }

    void FadeIn(Graphic picture, ZVCCutTemplet cut)
    {
        picture.Color = cut.m_fBGFadeInTime > 0 ? cut.m_colBGFadeInStart : Color.White;
        if (cut.m_fBGFadeInTime > 0)
        {
            fades.Add(picture.TweenColor(cut.m_colBGFadeIn, cut.m_fBGFadeInTime).Eased(cut.m_easeBGFadeIn));
        }
    }

    Tween FadeOut(Graphic picture, ZVCCutTemplet cut)
    {
        fades.Add(picture.TweenColor(cut.m_colBGFadeOut, cut.m_fBGFadeOutTime).Eased(cut.m_easeBGFadeOut));
        return fades[^1];
    }

    void CompleteFades()
    {
        fades.FindAll(static fade => fade.IsRunning).ForEach(static fade => fade.Complete());
        fades.Clear();
    }
}
