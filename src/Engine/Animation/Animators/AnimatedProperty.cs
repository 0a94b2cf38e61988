namespace Veltrane.Engine;

/// <summary>A property of one living object that tracks write, with the value it had before they did.</summary>
sealed class AnimatedProperty(EngineObject owner, Func<AnimatedValue> read, Action<AnimatedValue> write)
{
    AnimatedValue own;

    public EngineObject Owner { get; } = owner;

    /// <summary>Whether it shows an animated value instead of its own.</summary>
    public bool IsMoved { get; private set; }

    public void Write(in AnimatedValue value)
    {
        if (Owner.IsDestroyed)
        {
            return;
        }

        if (!IsMoved)
        {
            (IsMoved, own) = (true, read());
        }

        write(value);
    }

    public void Restore()
    {
        if (IsMoved && !Owner.IsDestroyed)
        {
            write(own);
        }

        IsMoved = false;
    }
}
