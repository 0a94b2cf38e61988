/*
 * Fills one ranking row and keeps the player's id for a touch on the picture, which reopens the
 * loaded popup if it already holds that player and otherwise asks the server for the profile.
 */
namespace Veltrane.Client;

/// <summary>Somebody's place in the ranking of a boss. A touch on the picture shows how they did it.</summary>
public sealed class ZVCUIFierceBattleBossPersonalRankSlot : Component
{
    public ZVCUISlotProfile m_userProfile = null!;
    public Label m_Ranking = null!;
    public Label m_UserName = null!;
    public Label m_Score = null!;

    public long m_UserUID { get; private set; }

    public void Init() => m_userProfile.Init();

    public void SetData(ZVMFierceData fierceData, int Rank)
    {
        var person = fierceData.commonProfile;
        m_UserUID = person.userUid;
        m_Ranking.Text = $"{Rank}";
        // With no current user the id is compared with null, which counts as different, so the
        // name is treated as an opponent's.
        m_UserName.Text = ZVCUtilString.GetUserNickname(
            person.nickname,
            bOpponent: m_UserUID != ZVCScenManager.CurrentUserData()?.m_UserUID
        );
        m_Score.Text = $"{fierceData.fiercePoint:N0}";
        // The handler takes no id along but reads m_UserUID at the touch, so a reused row asks for
        // the player it shows now.
        m_userProfile.SetProfiledata(person, (_, _) => OnSlotClick());
    }

    void OnSlotClick()
    {
        if (ZVCPopupFierceUserInfo.LoadedInstance is { } popup && popup.IsSameProfile(m_UserUID))
        {
            popup.Open(null);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_FIERCE_PROFILE_REQ(m_UserUID, bForce: true);
        }
    }
}
