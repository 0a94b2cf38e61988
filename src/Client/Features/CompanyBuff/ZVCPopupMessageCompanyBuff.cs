/*
 * Turns a buff that came or went into a banner: Open finds its templet and hands title,
 * description and icon to Announce, with bAdd telling which of the two happened. A buff without a
 * templet is passed over silently.
 */
namespace Veltrane.Client;

/// <summary>Tells of each company buff that has come or gone.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_MESSAGE_EVENTBUFF", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCPopupMessageCompanyBuff : NewsBanner<ZVCPopupMessageCompanyBuff>
{
    public void Open(ZVMCompanyBuffData buff, bool bAdd)
    {
        if (ZVMCompanyBuffTemplet.Find(buff.Id) is { } templet)
        {
            Announce(
                new(
                    ZVCUtilString.GetCompanyBuffTitle(templet.GetBuffName(), bAdd),
                    ZVCUtil.GetCompanyBuffDesc(templet.Key),
                    bAdd,
                    ZVCUtil.GetCompanyBuffIconSprite(templet.m_CompanyBuffIcon)
                )
            );
        }
    }
}
