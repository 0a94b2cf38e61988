/*
 * Holds public handlers with empty bodies, so running one of them changes nothing.
 */
namespace Veltrane.Client;

// TODO(ZVCDiveGame): what the HUD calls
public sealed partial class ZVCDiveGame
{
    public static void OnChangedAuto(bool bSet) { }

    public void OnClickSectorInfoSearch() { }

    public void OnClickBattle() { }

    public void OnFinishScrollToArtifactDummySlot() { }
}
