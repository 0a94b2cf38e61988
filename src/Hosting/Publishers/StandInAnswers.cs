namespace Veltrane.Hosting;

/// <summary>What the publishers' stand-ins answer: success in the next frame, unless a step has chosen otherwise.</summary>
public sealed class StandInAnswers
{
    /// <summary>Longer than the game waits for a publisher.</summary>
    const float LateSeconds = 15;

    readonly Dictionary<string, ServiceAnswer> chosen = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>For the next call of that name only.</summary>
    public void Choose(string call, ServiceAnswer answer) => chosen[call] = answer;

    /// <param name="onAnswer">Gets <see cref="ServiceAnswer.Success"/>, <see cref="ServiceAnswer.Failure"/> or <see cref="ServiceAnswer.Cancel"/>.</param>
    public void Give(string call, Action<ServiceAnswer> onAnswer)
    {
        chosen.Remove(call, out var answer);
        switch (answer)
        {
            case ServiceAnswer.Never:
                break;
            case ServiceAnswer.Late:
                After(LateSeconds, () => onAnswer(ServiceAnswer.Success));
                break;
            case ServiceAnswer.Twice:
                ServiceReports.Post(() => onAnswer(ServiceAnswer.Success));
                ServiceReports.Post(() => onAnswer(ServiceAnswer.Success));
                break;
            default:
                ServiceReports.Post(() => onAnswer(answer));
                break;
        }
    }

    static void After(float seconds, Action work) =>
        ServiceReports.Post(() =>
        {
            if (seconds > 0)
            {
                After(seconds - Time.UnscaledDelta, work);
            }
            else
            {
                work();
            }
        });
}
