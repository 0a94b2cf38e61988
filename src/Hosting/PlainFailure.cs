namespace Veltrane.Hosting;

/// <summary>Something that the program cannot do, for a reason that lies outside it. The message is for people.</summary>
/// <param name="korean">The same for players who speak Korean; the texts of the game are not there yet.</param>
public class PlainFailure(string message, string? korean = null, Exception? cause = null) : Exception(message, cause)
{
    public string Korean { get; } = korean ?? message;
}
