/*
 * Shows the offer of friendship with a guest made up on the spot, so that no battle with a
 * borrowed squad is needed.
 */
namespace Veltrane.Roads;

public static class FriendSteps
{
    [Step("a guest's squad has helped: the popup that offers to befriend him")]
    public static void OfferFriendship(this Road road, int friendCode)
    {
        // The friend code serves as the user's UID too. The portrait is the lowest ID among the
        // units the player has on record, which keeps it the same while that record does; an empty
        // record makes Min throw.
        var guest = new WarfareSupporterListData
        {
            commonProfile = new()
            {
                nickname = Proofs.Own("Signalbox"),
                friendCode = friendCode,
                userUid = friendCode,
                level = 61,
                mainUnitId = road.User.m_ArmyData.m_illustrateUnit.Min(),
            },
            lastLoginDate = ZVCSynchronizedTime.GetServerUTCTime().AddHours(-2),
            message = Proofs.Own("Any time. The kettle was on anyway."),
            deckData = new(),
        };
        ZVCPopupFriendRequest.Instance!.Open(guest, null);
        road.Frame();
    }
}
