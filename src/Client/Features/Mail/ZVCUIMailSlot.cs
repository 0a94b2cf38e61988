using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client;

/// <summary>One mail in the mailbox.</summary>
public sealed class ZVCUIMailSlot : Component
{
    public Image m_imgMailType = null!;
    public Label m_lbTitle = null!;
    public Label m_lbContent = null!;
    public Label m_lbDate = null!;
    public List<ZVCUISlot> m_lstSlot = [];
    public SceneObject m_objTimeLeft = null!;
    public Label m_lbTimeLeft = null!;

    /// <summary>For the last hour.</summary>
    public SceneObject m_objTimeLeftShort = null!;
    public Label m_lbTimeLeftShort = null!;
    public ZVCUIComStateButton m_cbtnReceive = null!;
    public ZVCUIComStateButton m_cbtnOpen = null!;
    public Sprite m_spMailTypeNormal = null!;
    public Sprite m_spMailTypeAnnouncement = null!;

    ZVMPostData? m_PostData;
    Action<long>? dOnReceive;
    Action<ZVMPostData>? dOnOpen;

    public static bool IsSlotVisible(ZVM_REWARD_TYPE type, int id, int count) =>
        type switch
        {
            RT_NONE => false,
            RT_UNIT or RT_SHIP or RT_OPERATOR => ZVMUnitTempletBase.Find(id) is not null,
            RT_MISC => count != 0 && ZVMItemManager.GetItemMiscTempletByID(id) is not null,
            RT_EQUIP => ZVMItemManager.GetEquipTemplet(id) is not null,
            _ => count != 0,
        };

    public static void ShowAttachments(List<ZVCUISlot> slots, ZVMPostData mail)
    {
        foreach (var (index, slot) in slots.Index())
        {
            var item = mail.items.ElementAtOrDefault(index);
            var isShown = item is not null && IsSlotVisible(item.rewardType, item.ID, item.Count);
            slot.Object.SetActive(isShown);
            if (isShown)
            {
                slot.SetData(ZVCUISlot.SlotData.MakePostItemData(item!), bEnableLayoutElement: false);
            }
        }
    }

    /// <summary>The title is a text's key, a text, or a publisher's translations.</summary>
    public static string TitleOf(ZVMPostData mail) =>
        ZVCPublisherModule.Localization.GetTranslationIfJson(GetString(mail.title, bSkipErrorCheck: true));

    public static string DateOf(ZVMPostData mail) => ZVCUtilString.GetDateString(ZVMTime.UTCtoLocal(mail.sendDate));

    public static bool IsUnlimited(ZVMPostData mail) => mail.expirationDate >= ZVMConst.Post.UnlimitedExpirationUtcDate;

    public void Init()
    {
        m_lstSlot.ForEach(static slot => slot.Init());
        ZVCUtil.SetBindFunction(m_cbtnReceive, OnBtnReceive);
        ZVCUtil.SetBindFunction(m_cbtnOpen, OnBtnOpen);
    }

    public void SetData(ZVMPostData? mail, Action<long> onReceive, Action<ZVMPostData> onOpen)
    {
        Object.SetActive(mail is not null);
        if (mail is null)
        {
            return;
        }

        (m_PostData, dOnReceive, dOnOpen) = (mail, onReceive, onOpen);
        m_imgMailType.Sprite = mail.postType == ZVM_POST_TYPE.ANNOUNCEMENT ? m_spMailTypeAnnouncement : m_spMailTypeNormal;
        m_lbTitle.Text = TitleOf(mail);
        m_lbContent.Text = ZVCUtilString.GetFinalMailContents(mail.contents ?? "").ReplaceLineEndings(" ");
        m_lbDate.Text = DateOf(mail);
        ShowAttachments(m_lstSlot, mail);
        SetTimeLeft(mail);
    }

    void OnBtnReceive() => dOnReceive?.Invoke(m_PostData?.postIndex ?? -1);

    void OnBtnOpen() => dOnOpen?.Invoke(m_PostData!);

    void SetTimeLeft(ZVMPostData mail)
    {
        var left = ZVCSynchronizedTime.GetTimeLeft(mail.expirationDate);
        m_objTimeLeft.SetActive(left.TotalHours >= 1);
        m_objTimeLeftShort.SetActive(left.TotalHours < 1);
        m_lbTimeLeftShort.Text = GetString("SI_DP_TIME_MINUTE_ONE_PARAM", left.Minutes);
        m_lbTimeLeft.Text =
            IsUnlimited(mail) ? GetString("SI_DP_TIME_NO_LIMIT")
            : left.Days > 0 ? GetString("SI_DP_TIME_DAY_HOUR_TWO_PARAM", left.Days, left.Hours)
            : GetString("SI_DP_TIME_HOUR_MINUTE_TWO_PARAM", left.Hours, left.Minutes);
    }
}
