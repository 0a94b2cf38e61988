namespace Veltrane.Hosting;

/// <summary>Something that the program cannot do, for a reason that lies outside it. The message is for people.</summary>
public class PlainFailure(string message) : Exception(message);
