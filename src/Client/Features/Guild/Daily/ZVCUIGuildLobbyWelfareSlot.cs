using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>A buff that can be bought, or the time that it still runs.</summary>
public sealed class ZVCUIGuildLobbyWelfareSlot : Component
{
    readonly FrameTimer everySecond = new();
    GuildWelfareTemplet? m_GuildWelfareTemplet;

    public Image m_imgIcon = null!;
    public SceneObject m_objLevel = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public Label m_lbDesc = null!;
    public ZVCUIComStateButton m_btnBuy = null!;
    public Image m_imgCostIcon = null!;
    public Label m_lbCost = null!;

    /// <summary>Shown while the buff is active.</summary>
    public SceneObject m_objApply = null!;
    public Label m_lbRemainTime = null!;
    public SceneObject m_objLock = null!;
    public Label m_lbLock = null!;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <summary>What there is to pay with: the guild's buffs are paid by the guild.</summary>
    public static long Owned(WELFARE_BUFF_TYPE type, int itemID) =>
        type == WELFARE_BUFF_TYPE.GUILD ? ZVCGuildManager.MyGuildData?.unionPoint ?? 0 : Holdings.Count(itemID);

    public void InitUI() => ZVCUtil.SetBindFunction(m_btnBuy, OnClickBuy);

    public void SetData(GuildWelfareTemplet? templet)
    {
        m_GuildWelfareTemplet = templet;
        Object.SetActive(templet is not null);
        if (templet is null)
        {
            return;
        }

        m_imgIcon.Sprite = ZVCUtil.GetCompanyBuffIconSprite(templet.BuffTemplet?.m_CompanyBuffIcon ?? "");
        m_objLevel.SetActive(templet.WelfareLvDisplay > 0);
        m_lbLevel.Text = GetString("SI_DP_LEVEL_ONE_PARAM", templet.WelfareLvDisplay);
        m_lbName.Text = GetString(templet.WelfareTextTitle);
        m_lbDesc.Text = GetString(templet.WelfareTextDesc);
        ShowState(templet);
        var isLocked = User is { } user && !ZVMContentUnlockManager.IsContentUnlocked(user, templet.m_UnlockInfo);
        m_objLock.SetActive(isLocked);
        m_lbLock.Text = isLocked ? ZVCContentManager.MakeUnlockConditionString(templet.m_UnlockInfo, bSimple: true) : "";
    }

    protected override void OnFrame()
    {
        if (m_objApply.ActiveSelf && everySecond.IsDue() && m_GuildWelfareTemplet is { } templet)
        {
            ShowState(templet);
        }
    }

    static long Owned(GuildWelfareTemplet templet) => Owned(templet.WelfareCategory, templet.WelfareRequireItemID);

    /// <summary>Of a group only one buff can run: the others then offer nothing.</summary>
    void ShowState(GuildWelfareTemplet templet)
    {
        var expires = User?.GetBuffExpireTimeByGroupId(templet.CompanyBuffGroupID) ?? default;
        var left = ZVCSynchronizedTime.GetTimeLeft(expires);
        var isTaken = left > TimeSpan.Zero;
        m_objApply.SetActive(isTaken && User?.HasBuff(templet.CompanyBuffID) == true);
        m_lbRemainTime.Text = ZVCUtilString.GetTimeSpanString(left);
        m_btnBuy.Object.SetActive(!isTaken);
        m_btnBuy.SetLock(
            templet.WelfareCategory == WELFARE_BUFF_TYPE.GUILD && ZVCGuildManager.Me is not { grade: not GuildMemberGrade.Member }
        );
        m_imgCostIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(templet.WelfareRequireItemID);
        m_lbCost.Text = $"{templet.WelfareRequireItemValue:N0}";
        m_lbCost.Color = Owned(templet) < templet.WelfareRequireItemValue ? Palette.Harm : Palette.Text;
    }

    void OnClickBuy()
    {
        if (m_GuildWelfareTemplet is not { } templet)
        {
            return;
        }

        var (item, price, owned) = (templet.WelfareRequireItemID, templet.WelfareRequireItemValue, Owned(templet));
        var isGuild = templet.WelfareCategory == WELFARE_BUFF_TYPE.GUILD;
        if (owned >= price)
        {
            var kind = isGuild ? "GUILD" : "PERSONAL";
            var duration = TimeSpan.FromMinutes(templet.BuffTemplet?.m_CompanyBuffTime ?? 0);
            ZVCPopupResourceConfirmBox.Instance?.Open(
                GetString($"SI_PF_CONSORTIUM_WELFARE_{kind}_CONFIRM_TITLE"),
                GetString(
                    $"SI_DP_CONSORTIUM_WELFARE_SUBTAB_{kind}_CONFIRM_BODY",
                    GetString(templet.WelfareTextTitle),
                    ZVCUtilString.GetRemainTimeString(duration, 1)
                ),
                item,
                price,
                owned,
                () => ZVCPacketSender.Send_ZVMPacket_GUILD_BUY_BUFF_REQ(templet.ID)
            );
        }
        else if (isGuild)
        {
            ZVCPopupItemLack.Instance?.OpenItemMiscLackPopup(item, price, owned);
        }
        else
        {
            ZVCShopManager.OpenItemLackPopup(item, price);
        }
    }
}
