using System.Numerics;

namespace Veltrane.Client;

/// <summary>A picture laid over the background, for as long as the cuts name it.</summary>
public sealed class ZVCUICutScenImgMgr : Component
{
    const float AlphaPerSecond = 3;

    readonly List<ZVCAssetResourceData> opened = [];
    Vector2? m_OrgPos;
    string m_imgFileName = "";
    bool m_bPause;

    public Image m_imgImg = null!;
    public OpacityGroup m_CanvasGroup = null!;

    public bool IsFinished() => m_CanvasGroup.Alpha >= 1;

    public void SetPause(bool bPause) => m_bPause = bPause;

    public void Open(string imgFileName, Vector2 offsetPos, float scale)
    {
        m_CanvasGroup.Alpha = imgFileName == m_imgFileName ? 1 : 0;
        m_imgFileName = imgFileName;
        m_OrgPos ??= Object.AnchoredPosition;
        (Object.AnchoredPosition, Object.LocalScale) = (m_OrgPos.Value + offsetPos, new Vector3(scale, scale, 1));
        m_imgImg.Sprite = CutPictures.Open(CutPictures.Inset(imgFileName), opened);
        if (m_imgImg.Sprite is null)
        {
            Close();
            return;
        }

        m_imgImg.TakeSpriteSize();
        Object.Show();
    }

    public void Finish() => m_CanvasGroup.Alpha = 1;

    public void Close()
    {
        Finish();
        (m_imgFileName, m_imgImg.Sprite) = ("", null);
        Object.Hide();
        CutPictures.CloseAll(opened);
    }

    protected override void OnFrame()
    {
        if (!m_bPause && !IsFinished())
        {
            m_CanvasGroup.Alpha = Math.Min(1, m_CanvasGroup.Alpha + (AlphaPerSecond * Time.Delta));
        }
    }
}
