using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>The ways of giving to the guild, a few times a day.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_DONATION", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildDonation : Popup<ZVCPopupGuildDonation>
{
    public PointerTriggers m_btnBG = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public Label m_lbNote = null!;
    public Label m_lbRemainContibutionCount = null!;
    public List<ZVCPopupGuildDonationSlot> m_lstSlot = [];

    public void Open()
    {
        if (m_lstSlot.Count != ZVMTempletContainer<GuildDonationTemplet>.Values.Count)
        {
            Log.Error("기부 종류가 UI와 템플릿이 다름");
        }

        Refresh();
        UIOpened();
    }

    public override void UnHide()
    {
        base.UnHide();
        Refresh();
    }

    public override void OnGuildDataChanged() => Refresh();

    protected override void InitUI()
    {
        ZVCUtil.SetEventTriggerDelegate(m_btnBG, Close);
        Bind(m_btnClose, Close);
        m_lstSlot.ForEach(static slot => slot.InitUI(OnDonate));
    }

    static void OnDonate(int donationId)
    {
        if (GuildDonationTemplet.Find(donationId) is not { reqItemUnit: var cost })
        {
            Log.Error($"templet is null - ID : {donationId}");
            return;
        }

        ZVCPopupResourceConfirmBox.Instance?.Open(
            GetString("SI_PF_CONSORTIUM_POPUP_DONATION_COMFIRM_TITLE"),
            GetString("SI_PF_CONSORTIUM_POPUP_DONATION_COMFIRM_BODY"),
            cost.ItemId,
            int.CreateSaturating(cost.Count),
            () => ZVCPacketSender.Send_ZVMPacket_GUILD_DONATION_REQ(donationId)
        );
    }

    void Refresh()
    {
        var left = ZVCGuildManager.GetRemainDonationCount();
        m_lbNote.Text = GetString(ZVCGuildManager.IsFirstDay() ? "SI_GUILD_DONATION_TOMORROW" : "SI_GUILD_DONATION_NOTE");
        m_lbRemainContibutionCount.Text = GetString("SI_GUILD_DONATION_LEFT", left);
        m_lbRemainContibutionCount.Color = left < 1 ? Palette.Harm : Palette.Text;
        List<GuildDonationTemplet> donations = [.. ZVMTempletContainer<GuildDonationTemplet>.Values];
        foreach (var (i, slot) in m_lstSlot.Index())
        {
            slot.SetData(donations.ElementAtOrDefault(i));
        }
    }
}
