namespace Veltrane.Client;

// A rival out of sight shows in a bubble at his side of the screen: glad if he is ahead, sad if he is behind.
public sealed partial class ZVCPopupEventRace
{
    public SceneObject m_objBubbleLeft = null!;
    public Image m_imgBubbleLeft = null!;
    public SceneObject m_objBubbleRight = null!;
    public Image m_imgBubbleRight = null!;

    void HideBubbles()
    {
        m_objBubbleLeft.Hide();
        m_objBubbleRight.Hide();
    }

    void CheckBubble(RaceRunner mine, RaceRunner other)
    {
        // A developer's preview belongs to no race, and has no faces to show.
        var race = ZVMEventRaceTemplet.Find(m_ZVMPACKET_RACE_START_ACK?.racePrivate.RaceId ?? 0);
        var distance = other.X + m_trMoveObjParent.LocalPosition.X;
        var isOut = race is not null && Math.Abs(distance) > Object.Size.X / 2;
        m_objBubbleLeft.SetActive(isOut && distance < 0);
        m_objBubbleRight.SetActive(isOut && distance > 0);
        if (isOut && race is not null)
        {
            var isTeamB = m_SelectedTeam == RaceTeam.TeamA;
            m_imgBubbleLeft.Sprite = GetBubble(isTeamB ? race.TeamBBubbleSad : race.TeamABubbleSad);
            m_imgBubbleRight.Sprite = GetBubble(isTeamB ? race.TeamBBubbleHappy : race.TeamABubbleHappy);
        }
    }

    static Sprite? GetBubble(string name) => ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(BubbleBundle, name);
}
