namespace Veltrane.Client;

/// <summary>A card with an icon that is lit when it can be used, and fills from below until then.</summary>
public abstract class HudSkillCard : HudCard
{
    public Image m_imgIcon = null!;
    public Image m_imgLine = null!;
    public Image m_imgCoolTime = null!;
    public Label m_lbName = null!;

    protected bool IsReady { get; private set; }

    public bool CanUse() => IsReady;

    protected void ShowSkill(string bundle, string icon, string name)
    {
        m_imgIcon.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(bundle, icon);
        m_lbName.Text = name;
        ShowFill(0);
    }

    /// <summary>Ready from 1 on.</summary>
    protected void ShowFill(float fill)
    {
        if (fill >= 1 && !IsReady)
        {
            PlayReady();
        }

        IsReady = fill >= 1;
        m_imgCoolTime.FillAmount = IsReady ? 0 : fill;
        m_imgIcon.Color = m_imgLine.Color = IsReady ? Palette.Info : Palette.Line;
        m_lbName.Color = IsReady ? Palette.Text : Palette.Muted;
    }
}
