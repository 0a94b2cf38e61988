/*
 * Shows, times and hides the single wait box, whose state is kept in static fields. Init must run
 * first: until it has found the panel, opening shows nothing and IsOpenedWaitBox is false. The
 * opening methods lead to Show, which sets the limit, the message and the look; the typed one also
 * stores a condition. Update then polls that condition and counts the limit down, while the two
 * routines wait until the panel is hidden.
 */
using System.Collections;
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

/// <summary>
/// The one wait box. It keeps every pointer off the screens until a reply's handler, its condition or its time limit closes it.
/// Opening it again only changes how it looks and what it waits for.
/// </summary>
public static class ZVMPopUpBox
{
    const float PublisherTimeLimit = 10;

    static SceneObject? m_NUF_POPUP_WAIT_BOX_Panel;
    static SceneObject? m_Cog_3;
    static SceneObject? m_ZVM_UI_WAIT;
    static SceneObject? m_Cog_3_Small;
    static string m_WaitBoxTimeOutMsg = "";

    /// <summary>Seconds until the box gives up; 0 for no limit.</summary>
    static float m_WaitBoxTimeMax;
    static WaitFlagGetter? dWaitFlagGetter;

    /// <summary>True while the awaited work goes on.</summary>
    public delegate bool WaitFlagGetter();

    /// <summary>Finds the box in the main scene.</summary>
    public static void Init()
    {
        m_NUF_POPUP_WAIT_BOX_Panel = ZVCUIManager.OpenUI("NUF_POPUP_WAIT_BOX_Panel");
        PointerEvents.WaitCover = m_NUF_POPUP_WAIT_BOX_Panel;
        m_Cog_3 = m_NUF_POPUP_WAIT_BOX_Panel?.FindDeep("Cog 3");
        m_ZVM_UI_WAIT = m_NUF_POPUP_WAIT_BOX_Panel?.FindDeep("ZVM_UI_WAIT");
        m_Cog_3_Small = m_NUF_POPUP_WAIT_BOX_Panel?.FindDeep("Cog 3_Small");
        CloseWaitBox();
    }

    public static void OpenWaitBox(float fWaitTimeMax = 0, string timeOutMsg = "") => Show(fWaitTimeMax, timeOutMsg, small: false);

    public static void OpenSmallWaitBox(float fWaitTimeMax = 0, string timeOutMsg = "") => Show(fWaitTimeMax, timeOutMsg, small: true);

    /// <summary>Does nothing when the awaited work is over already.</summary>
    public static void OpenWaitBox(
        ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE,
        float fWaitTimeMax = 0,
        string timeOutMsg = "",
        WaitFlagGetter? waitFlagGetter = null
    )
    {
        // The work can be over before the box opens. Returning here leaves a box that is already
        // open as it is, with its own condition and limit.
        if (waitFlagGetter is not null && !waitFlagGetter())
        {
            return;
        }

        // Stored ahead of the switch, so that NOWBT_CLOSE can clear it again through CloseWaitBox.
        // Show does not touch it.
        dWaitFlagGetter = waitFlagGetter;
        switch (eZVC_OPEN_WAIT_BOX_TYPE)
        {
            case NOWBT_NORMAL:
                OpenWaitBox(fWaitTimeMax, timeOutMsg);
                break;
            case NOWBT_SMALL:
                OpenSmallWaitBox(fWaitTimeMax, timeOutMsg);
                break;
            case NOWBT_CLOSE:
                CloseWaitBox();
                break;
        }
    }

    public static void OpenPublisherAPIWaitBox(ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE)
    {
        // IsBusy is handed on as the condition, so the box closes by itself once the module is
        // done. After 10 seconds the timeout message appears instead.
        if (ZVCPublisherModule.Busy)
        {
            var message = ZVCPublisherModule.GetErrorMessage(ZVC_PUBLISHER_RESULT_CODE.NPRC_TIMEOUT);
            OpenWaitBox(eZVC_OPEN_WAIT_BOX_TYPE, PublisherTimeLimit, message, ZVCPublisherModule.IsBusy);
        }
    }

    public static void CloseWaitBox()
    {
        // A condition left behind would close the next box that is opened without one.
        dWaitFlagGetter = null;
        m_NUF_POPUP_WAIT_BOX_Panel?.Hide();
    }

    public static bool IsOpenedWaitBox() => m_NUF_POPUP_WAIT_BOX_Panel?.ActiveSelf ?? false;

    /// <summary>For routines: ends once the box is closed.</summary>
    public static IEnumerator Wait(
        ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE,
        float fWaitTimeMax = 0,
        string timeOutMsg = "",
        WaitFlagGetter? waitFlagGetter = null
    )
    {
        OpenWaitBox(eZVC_OPEN_WAIT_BOX_TYPE, fWaitTimeMax, timeOutMsg, waitFlagGetter);
        // There is one box, so this also waits for an opening by another caller. If the box is not
        // open, the routine ends without yielding.
        while (IsOpenedWaitBox())
        {
            yield return null;
        }
    }

    /// <inheritdoc cref="Wait"/>
    public static IEnumerator WaitPublisherAPI(ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE)
    {
        OpenPublisherAPIWaitBox(eZVC_OPEN_WAIT_BOX_TYPE);
        while (IsOpenedWaitBox())
        {
            yield return null;
        }
    }

    public static void Update()
    {
        if (!IsOpenedWaitBox())
        {
            return;
        }

        // Asked before the time is counted: work that ends in the very frame in which the limit
        // would run out closes the box without a message.
        if (dWaitFlagGetter is not null && !dWaitFlagGetter())
        {
            m_WaitBoxTimeMax = 0;
            CloseWaitBox();
            return;
        }

        if (m_WaitBoxTimeMax <= 0)
        {
            return;
        }

        // With a limit of 10 and a Delta of 0.5, the twentieth update reaches 0 and times out. A
        // limit of 0 has returned above, so it does not count as run out.
        m_WaitBoxTimeMax -= Time.Delta;
        if (m_WaitBoxTimeMax <= 0)
        {
            TimeOut();
        }
    }

    static void TimeOut()
    {
        m_WaitBoxTimeMax = 0;
        CloseWaitBox();
        // CloseWaitBox leaves the message alone, so it can still be read here. When it is empty,
        // the box just disappears.
        if (m_WaitBoxTimeOutMsg.Length > 0)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVCStringTable.GetString("SI_DP_FAIL_NET"), m_WaitBoxTimeOutMsg);
        }
    }

    static void Show(float fWaitTimeMax, string timeOutMsg, bool small)
    {
        (m_WaitBoxTimeMax, m_WaitBoxTimeOutMsg) = (fWaitTimeMax, timeOutMsg);
        m_NUF_POPUP_WAIT_BOX_Panel?.Show();
        m_Cog_3?.SetActive(!small);
        m_ZVM_UI_WAIT?.SetActive(!small);
        m_Cog_3_Small?.SetActive(small);
    }
}
