/*
 * Shows one person's face, level, name, friend code and guild, or an empty place when there is
 * nobody. The mentee's view uses two of these, one for the player and one for his mentor, and
 * calls SetData on both at each redraw.
 */
namespace Veltrane.Client;

/// <summary>Mentor or mentee, large; for a mentee without a mentor an empty place.</summary>
public sealed class ZVCUIFriendMentoringSlot : Component
{
    public SceneObject m_ZVM_UI_FRIEND_MENTORING_SLOT_INFO = null!;
    public SceneObject m_objEmpty = null!;
    public Image m_imgFace = null!;
    public ZVCUISlotProfile m_slotProfile = null!;
    public Label m_LV = null!;
    public Label m_NICKNAME = null!;
    public Label m_UID = null!;
    public SceneObject m_CONSORTIUM = null!;
    public ZVCUIGuildBadge m_ZVM_UI_CONSORTIUM_MARK = null!;
    public Label m_CONSORTIUM_NAME = null!;

    public void SetData(ZVMCommonProfile? person, ZVMGuildSimpleData? guild)
    {
        m_ZVM_UI_FRIEND_MENTORING_SLOT_INFO.SetActive(person is not null);
        m_objEmpty.SetActive(person is null);
        // The fields keep their former content, which is hidden with the info area, and are
        // overwritten once a person is given.
        if (person is null)
        {
            return;
        }

        m_imgFace.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(
            ZVCResourceUtility.eUnitResourceType.FACE_CARD,
            person.mainUnitId,
            person.mainUnitSkinId
        );
        m_slotProfile.SetProfiledata(person, null);
        m_LV.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", person.level);
        m_NICKNAME.Text = person.nickname ?? "";
        m_UID.Text = ZVCUtilString.GetFriendCode(person.friendCode);
        // No guild data and a guild uid of zero both count as having no guild.
        m_CONSORTIUM.SetActive(guild is { guildUid: > 0 });
        // Badge and name are written even without a guild, so that those of an earlier person do
        // not remain.
        m_ZVM_UI_CONSORTIUM_MARK.SetData(guild?.badgeId ?? 0);
        m_CONSORTIUM_NAME.Text = guild?.guildName ?? "";
    }
}
