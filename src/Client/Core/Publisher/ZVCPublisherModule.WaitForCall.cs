/*
 * Puts a time limit on a call to the publisher by making the call inside a routine that then
 * counts the time frame by frame. The answer and the waiting loop share m_bWaitCall: the answer
 * clears it and stops the routine, while the loop reports NPRC_TIMEOUT if the flag is still set at
 * the limit.
 */
using System.Collections;

namespace Veltrane.Client;

// A time limit for publishers that never answer.
public abstract partial class ZVCPublisherModule
{
    /// <summary>Seconds.</summary>
    public const float API_TIMEOUT = 10;

    /// <inheritdoc cref="API_TIMEOUT"/>
    public const float DEFAULT_TIME_OUT = 10;

    Routine? crWaitForCall;
    bool m_bWaitCall;

    /// <summary>An answer after the time-out still reaches the completion, as its second call.</summary>
    public void WaitForCall(Func targetFunc, OnComplete? onComplete, float timeout = DEFAULT_TIME_OUT) =>
        crWaitForCall = StartRoutine(WaitForCallProcess(targetFunc, onComplete, timeout));

    IEnumerator WaitForCallProcess(Func targetFunc, OnComplete? onComplete, float timeout)
    {
        m_bWaitCall = true;
        targetFunc(
            (resultCode, additionalError) =>
            {
                m_bWaitCall = false;
                onComplete?.Invoke(resultCode, additionalError);
                StopRoutine(crWaitForCall);
                crWaitForCall = null;
            }
        );

        // A targetFunc that answers at once has already cleared the flag, so the loop is skipped.
        for (var elapsed = 0f; m_bWaitCall; )
        {
            elapsed += Time.UnscaledDelta;
            if (elapsed >= timeout)
            {
                Log.Debug("Timeout!!");
                // The edition hears of the time-out before the caller does.
                OnTimeOut();
                onComplete?.Invoke(ZVC_PUBLISHER_RESULT_CODE.NPRC_TIMEOUT);
                crWaitForCall = null;
                yield break;
            }

            yield return null;
        }
    }
}
