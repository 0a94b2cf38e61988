using System.Collections;
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

// What a whole round of recruitment has brought may be shown to friends outside.
public sealed partial class ZVCUIResult
{
    Routine? m_crtShare;

    /// <summary>Which picture an answer belongs to. One that comes late must not change a later result.</summary>
    int shares;

    public ZVCUIComStateButton m_csbtnShare = null!;

    /// <summary>Says in the picture whose company it is.</summary>
    public ZVCUIComUserSimpleInfo m_objShare = null!;

    void OfferSharing()
    {
        if (ZVCScenManager.CurrentUserData() is { } user && Marketing.IsUseSnsShareOn10SeqContract())
        {
            m_objShare.SetData(user);
            m_csbtnShare.Object.Show();
        }
    }

    void HideSharing()
    {
        shares++;
        m_csbtnShare.Object.Hide();
        m_objShare.Object.Hide();
    }

    void OnClickShareBtn() => ZVCPopupSnsShareMenu.Instance!.Open(OnClickSnsShareIcon);

    void OnClickSnsShareIcon(SNS_SHARE_TYPE type)
    {
        StopRoutine(m_crtShare);
        m_crtShare = StartRoutine(ProcessShare(type));
    }

    IEnumerator ProcessShare(SNS_SHARE_TYPE type)
    {
        yield return null;
        m_csbtnShare.Object.Hide();
        m_objShare.Object.Show();
        var share = ++shares;
        yield return ScreenShare.Send(
            type,
            (result, additionalError) =>
            {
                if (share == shares)
                {
                    ScreenShare.Finish(result, additionalError, ShowShareButton);
                }
            }
        );
    }

    void ShowShareButton()
    {
        m_csbtnShare.Object.Show();
        m_objShare.Object.Hide();
    }
}
