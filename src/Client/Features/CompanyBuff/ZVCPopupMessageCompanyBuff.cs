using System.Collections;

namespace Veltrane.Client;

/// <summary>Slides in for each company buff that has come or gone, one after another.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_MESSAGE_EVENTBUFF", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCPopupMessageCompanyBuff : SingleScreen<ZVCPopupMessageCompanyBuff>
{
    const float MESSAGE_STAY_TIME = 3;

    public Animator m_Ani = null!;
    public Image m_imgIcon = null!;
    public Label m_lbTitle = null!;
    public Label m_lbMessage = null!;

    readonly Queue<(ZVMCompanyBuffTemplet Buff, bool IsGained)> waiting = [];

    public override eMenutype eUIType => eMenutype.Overlay;
    public override string MenuName => "Message";

    public void Open(ZVMCompanyBuffData buff, bool bAdd)
    {
        if (ZVMCompanyBuffTemplet.Find(buff.Id) is not { } templet)
        {
            return;
        }

        waiting.Enqueue((templet, bAdd));
        if (!IsOpen)
        {
            UIOpened();
            StartRoutine(Announce());
        }
    }

    public override void CloseInternal()
    {
        waiting.Clear();
        base.CloseInternal();
    }

    IEnumerator Announce()
    {
        while (waiting.TryDequeue(out var next))
        {
            m_imgIcon.Sprite = ZVCUtil.GetCompanyBuffIconSprite(next.Buff.m_CompanyBuffIcon);
            m_lbTitle.Text = ZVCUtilString.GetCompanyBuffTitle(next.Buff.GetBuffName(), next.IsGained);
            m_lbMessage.Text = ZVCUtil.GetCompanyBuffDesc(next.Buff.Key);
            m_Ani.Play(next.IsGained ? "ZVM_UI_POPUP_MESSAGE_EVENTBUFF_INTRO" : "ZVM_UI_POPUP_MESSAGE_EVENTBUFF_OFF");
            yield return Wait.Seconds(MESSAGE_STAY_TIME);
        }

        Close();
    }
}
