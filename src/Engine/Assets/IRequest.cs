namespace Veltrane.Engine;

/// <summary>Work that is done elsewhere and asked for once a frame; routines can wait for it.</summary>
public interface IRequest<out T> : IWait
{
    T? Result { get; }
}
