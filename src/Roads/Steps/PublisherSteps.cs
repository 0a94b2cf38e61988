namespace Veltrane.Roads;

/// <summary>For roads in a publisher's edition, which their first line names: player veteran steam.</summary>
public static class PublisherSteps
{
    [Step("chooses what the publisher answers to its next call of that name: RequestTicket Cancel")]
    public static void Publisher(this Road road, string call, ServiceAnswer answer) => PublisherStandIns.Answers.Choose(call, answer);
}
