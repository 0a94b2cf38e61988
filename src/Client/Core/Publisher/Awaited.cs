using System.Collections;

namespace Veltrane.Client;

/// <summary>
/// Whoever waits for a report of the publisher's program. One that never comes must not keep a player behind a wait box: after a while he
/// hears that instead, and the report may still follow.
/// </summary>
/// <param name="silence">What stands for the missing report.</param>
/// <param name="patience">Seconds. The program may show windows of its own meanwhile.</param>
/// <param name="hearsLater">Each later report is told as well.</param>
sealed class Awaited(
    ZVC_PUBLISHER_RESULT_CODE silence = ZVC_PUBLISHER_RESULT_CODE.NPRC_TIMEOUT,
    float patience = ZVCPublisherModule.API_TIMEOUT,
    bool hearsLater = false
)
{
    ZVCPublisherModule.OnComplete? waiting;
    int calls;

    /// <summary>Replaces an earlier callback, which is then never called.</summary>
    public void For(ZVCPublisherModule.OnComplete? onComplete, Action ask)
    {
        waiting = onComplete;
        ZVCPublisherModule.Instance.StartRoutine(GiveUp(++calls));
        ask();
    }

    /// <returns>Whether a callback was still waiting.</returns>
    public bool End(ZVC_PUBLISHER_RESULT_CODE result)
    {
        var answered = waiting;
        waiting = null;
        calls++;
        answered?.Invoke(result);
        return answered is not null;
    }

    /// <summary>As <see cref="End"/>, but keeps the callback for later reports.</summary>
    public void Tell(ZVC_PUBLISHER_RESULT_CODE result)
    {
        calls++;
        waiting?.Invoke(result);
    }

    IEnumerator GiveUp(int call)
    {
        yield return Wait.RealSeconds(patience);
        if (call == calls)
        {
            Log.Warn($"The publisher's program has not answered for {patience} s");
            if (hearsLater)
            {
                Tell(silence);
            }
            else
            {
                End(silence);
            }
        }
    }
}
