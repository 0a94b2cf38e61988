/*
 * Fills the lobby's display of the player's level, name, guild, buffs and three currencies. Init
 * binds the buttons, and SetData then fills the whole display. The narrower methods refresh one
 * part after a change, such as OnResourceValueChange for a single currency. Some take the user
 * data as an argument, while the nickname and guild are read from the current user and the guild
 * manager.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <summary>Who the player is and what he owns.</summary>
public sealed class ZVCUILobbyUserInfo : Component
{
    public Label m_lbLevel = null!;
    public Image? m_imgExp;

    /// <summary>Sits at the end of the ring's filled part.</summary>
    public SceneObject? m_trExpEffect;

    public Label m_lbUserName = null!;
    public ZVCUIComStateButton? m_btnGuild;
    public ZVCUIGuildBadge? m_BadgeUI;
    public Label? m_lbGuildName;
    public SceneObject? m_objGuildNotify;
    public ZVCUIComItemCount m_UICountCredit = null!;
    public ZVCUIComItemCount m_UICountZeroduze = null!;
    public ZVCUIComItemCount m_UICountCash = null!;
    public ZVCUIComStateButton? m_csbtnLevelBtn;
    public ZVCUIComStateButton? m_csbtnUserBuff;

    /// <summary>Stands there while no buff is in force.</summary>
    public ZVCUIComStateButton? m_csbtnUserBuffNone;

    public Label? m_lbUserBuffCount;
    public ZVCUIRechargeZeroduze? m_RechargeZeroduze;

    public float ExpBarValue
    {
        get => m_imgExp?.FillAmount ?? 0;
        // The fill runs from 0 to 1 and the marker turns with it, clockwise as a negative Z angle:
        // 0.25 gives -90 degrees. At 0 and 1 the marker would stand at the same angle, the ring's
        // start, so it is hidden there.
        set
        {
            m_imgExp?.FillAmount = value;
            ZVCUtil.SetGameobjectActive(m_trExpEffect, value is > 0 and < 1);
            m_trExpEffect?.LocalAngles = m_trExpEffect.LocalAngles with { Z = value * -360 };
        }
    }

    public void Init()
    {
        // The three counters are required, unlike the nullable widgets: a missing one fails here.
        foreach (var counter in (ZVCUIComItemCount[])[m_UICountCredit, m_UICountZeroduze, m_UICountCash])
        {
            counter.SetOnClickPlusBtn(counter.OpenMoveToShopPopup);
        }

        ZVCUtil.SetBindFunction(m_btnGuild, static () => ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_GUILD_LOBBY, force: true));
        ZVCUtil.SetBindFunction(m_csbtnLevelBtn, static () => ZVCUIUserInfo.Instance?.Open(ZVCScenManager.CurrentUserData()));
        ZVCUtil.SetBindFunction(m_csbtnUserBuff, OpenUserBuff);
        ZVCUtil.SetBindFunction(m_csbtnUserBuffNone, OpenUserBuff);
    }

    public void SetData(ZVMUserData userData)
    {
        UpdateLevelAndExp(userData);
        UpdateUserBuffCount(userData);
        RefreshNickname();
        SetGuildData();
        ZVCUtil.SetGameobjectActive(m_objGuildNotify, ZVCAlarmManager.CheckGuildNotify(userData));
        m_UICountCredit.SetData(userData, ZVMMain.IMI_CREDIT);
        m_UICountZeroduze.SetData(userData, ZVMMain.IMI_ZERODUZE);
        m_UICountCash.SetData(userData, ZVMMain.IMI_QUARTZ);
        m_RechargeZeroduze?.UpdateData(userData);
    }

    public void UpdateLevelAndExp(ZVMUserData userData)
    {
        ZVCUtil.SetLabelText(m_lbLevel, userData.UserLevel.ToString(CultureInfo.CurrentCulture));
        ExpBarValue = ZVCExpManager.GetNextLevelExpProgress(userData);
        // The recharge widget takes its cap and its gain from the template of the user's level, so
        // a change of level has to reach it too.
        m_RechargeZeroduze?.UpdateData(userData);
    }

    public void UpdateUserBuffCount(ZVMUserData? userData)
    {
        if (userData is null)
        {
            return;
        }

        // Expired buffs have to go before the count, which decides both the number and which of
        // the two buttons is shown. They exclude each other: a count of 0 shows the "none" button,
        // 1 or more the other.
        ZVCCompanyBuff.RemoveExpiredBuffs(userData);
        var buffs = userData.m_companyBuffDataList;
        ZVCUtil.SetGameobjectActive(m_csbtnUserBuff, buffs.Count > 0);
        ZVCUtil.SetGameobjectActive(m_csbtnUserBuffNone, buffs.Count == 0);
        ZVCUtil.SetLabelText(m_lbUserBuffCount, buffs.Count.ToString(CultureInfo.CurrentCulture));
    }

    public void OnResourceValueChange(ZVMItemMiscData? itemData)
    {
        // Null data gives a null ID, which matches no case, so it is ignored just like an item
        // that has no counter here.
        switch (itemData?.ItemID)
        {
            case ZVMMain.IMI_CREDIT:
                m_UICountCredit.UpdateData(itemData);
                break;
            case ZVMMain.IMI_ZERODUZE:
                m_UICountZeroduze.UpdateData(itemData);
                // The new amount may have crossed the cap, so the widget must choose again between
                // "MAX" and a countdown.
                RefreshRechargeZeroduze();
                break;
            case ZVMMain.IMI_QUARTZ:
                m_UICountCash.UpdateData(itemData);
                break;
        }
    }

    public void RefreshNickname() =>
        ZVCUtil.SetLabelText(
            m_lbUserName,
            ZVCUtilString.GetUserNickname(ZVCScenManager.CurrentUserData()?.m_UserNickName, bOpponent: false)
        );

    public void RefreshRechargeZeroduze() => m_RechargeZeroduze?.UpdateData(ZVCScenManager.CurrentUserData());

    public void SetGuildData()
    {
        ZVCUtil.SetGameobjectActive(m_btnGuild, ZVCGuildManager.HasGuild());
        // Without guild data the badge gets ID 0 and the name is built from null.
        m_BadgeUI?.SetData(ZVCGuildManager.MyGuildData?.badgeId ?? 0, bOpponent: false);
        ZVCUtil.SetLabelText(m_lbGuildName, ZVCUtilString.GetUserGuildName(ZVCGuildManager.MyGuildData?.name, bOpponent: false));
    }

    void OpenUserBuff()
    {
        // Time may have run out for a buff since the last refresh, so the buttons are brought up
        // to date before the popup is asked for.
        UpdateUserBuffCount(ZVCScenManager.CurrentUserData());
        ZVCPopupCompanyBuff.OpenIfAny();
    }
}
