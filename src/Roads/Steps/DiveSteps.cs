/*
 * Begins a dive by a request to the server, and opens the choice of artifacts by itself without a
 * dive behind it.
 */
namespace Veltrane.Roads;

public static class DiveSteps
{
    [Step("sends that many squads on a dive, the strongest first: begin dive 2 2")]
    public static void BeginDive(this Road road, int stage, int squads)
    {
        // Already sorted by power, so Take keeps the strongest. With fewer valid squads than asked
        // for, all of them go.
        var free = road.User.m_ArmyData.GetValidDeckIndexByOperationPowerDecendSort(ZVM_DECK_TYPE.NDT_NORMAL);
        ZVCPacketSender.Send_ZVMPacket_DIVE_START_REQ(0, stage, [.. free.Take(squads).Select(static deck => (int)deck)], false);
        road.WaitScene(ZVM_SCEN_ID.NSI_DIVE);
    }

    [Step("opens the choice of artifacts with these, to look at it: offer artifacts 7 15")]
    public static void OfferArtifacts(this Road road, int first, int second)
    {
        var popup = ZVCPopupDiveArtifactGet.Instance!;
        // The callbacks do nothing, so the popup can be looked at without a dive that would answer
        // it.
        popup.InitUI(static () => { }, static () => { });
        popup.Open([first, second], bAuto: false, onClose: null);
        road.Frame();
    }
}
