/*
 * Fills a row of the buff list from a buff's templet and the time that it has left, and hides the
 * row when there is no templet.
 */
namespace Veltrane.Client;

/// <summary>A company buff and the time that it has left.</summary>
public sealed class ZVCPopupCompanyBuffSlot : Component
{
    public Image m_imgIcon = null!;
    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public Label m_lbDay = null!;
    public Label m_lbTime = null!;

    public void SetData(ZVMCompanyBuffData buff)
    {
        var templet = ZVMCompanyBuffTemplet.Find(buff.Id);
        Object.SetActive(templet is not null);
        if (templet is null)
        {
            return;
        }

        m_imgIcon.Sprite = ZVCUtil.GetCompanyBuffIconSprite(templet.m_CompanyBuffIcon);
        m_lbTitle.Text = templet.GetBuffName();
        m_lbDesc.Text = ZVCUtil.GetCompanyBuffDesc(buff.Id);
        var left = ZVCSynchronizedTime.GetTimeLeft(buff.ExpireDate);
        // The clock below shows hours within the day, so 26 hours left read 02:00:00 there and
        // this label has to tell of the day. Under one hour the clock drops to minutes and seconds
        // in the Harm colour.
        m_lbDay.Text = left.Days > 0 ? ZVCUtilString.GetTimeString(buff.ExpireDate) : "";
        (m_lbTime.Text, m_lbTime.Color) = left.TotalHours >= 1 ? ($@"{left:hh\:mm\:ss}", Palette.Text) : ($@"{left:mm\:ss}", Palette.Harm);
    }
}
