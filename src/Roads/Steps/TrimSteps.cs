/*
 * Moves the server's clock to eight hours after the end date of the trim interval found for the
 * present time; there has to be one.
 */
namespace Veltrane.Roads;

public static class TrimSteps
{
    [Step("moves the clock to the first day of the next trims, so that their entries begin anew once before they end")]
    public static void NextTrims(this Road road) =>
        road.MoveClock(ZVMTrimIntervalTemplet.Find(ServiceTime.Now)!.IntervalTemplet!.EndDate.AddHours(8) - ServiceTime.Now);
}
