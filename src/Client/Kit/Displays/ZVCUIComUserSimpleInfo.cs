/*
 * Shows a player's name, level and friend code, and, from a profile, also picture and guild. The
 * overload for a whole profile unpacks it for the one that takes profile and guild, which prepares
 * the picture slot on first use. SetTexts writes the labels for every source.
 */
namespace Veltrane.Client;

/// <summary>Who a player is, in short.</summary>
public sealed class ZVCUIComUserSimpleInfo : Component
{
    bool m_bInit;

    public Label? m_lbLevel;
    public Label? m_lbName;
    public Label? m_lbUID;
    public ZVCUISlotProfile? m_Slot;
    public ZVCUIGuildBadge? m_GuildBadge;
    public SceneObject? m_objGuildName;
    public Label? m_lbGuildName;

    public void Init()
    {
        m_bInit = true;
        m_Slot?.Init();
    }

    /// <summary>
    /// Without a profile what is shown stays, whereas the overload below blanks the texts and hides
    /// the picture.
    /// </summary>
    public void SetData(ZVMUserProfileData? profile)
    {
        if (profile is not null)
        {
            SetData(profile.commonProfile, profile.guildData);
        }
    }

    /// <summary>Without picture and guild, which only the server's profile has.</summary>
    public void SetData(ZVMUserData user) => SetTexts(user.m_UserNickName, user.m_UserLevel, user.m_FriendCode);

    public void SetData(ZVMCommonProfile? profile, ZVMGuildSimpleData? guild)
    {
        // The slot's Init has to come before SetProfiledata, even if the owner never called Init.
        if (!m_bInit)
        {
            Init();
        }

        SetTexts(profile?.nickname ?? "", profile?.level, profile?.friendCode ?? 0);
        ZVCUtil.SetGameobjectActive(m_Slot, profile is not null);
        if (profile is not null)
        {
            m_Slot?.SetProfiledata(profile, null);
        }

        // A missing guild and one with uid 0 both count as none, since a comparison with null is
        // false.
        ZVCUtil.SetGameobjectActive(m_objGuildName, guild?.guildUid > 0);
        ZVCUtil.SetLabelText(m_lbGuildName, guild?.guildName ?? "");
        ZVCUtil.SetGameobjectActive(m_GuildBadge, guild?.guildUid > 0);
        if (guild is { guildUid: > 0 })
        {
            m_GuildBadge?.SetData(guild.badgeId);
        }
    }

    void SetTexts(string name, int? level, long friendCode)
    {
        ZVCUtil.SetLabelText(m_lbName, name);
        ZVCUtil.SetLabelText(m_lbLevel, level is null ? "" : ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", level));
        ZVCUtil.SetLabelText(m_lbUID, ZVCUtilString.GetFriendCode(friendCode));
    }
}
