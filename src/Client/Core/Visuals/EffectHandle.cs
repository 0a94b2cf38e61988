namespace Veltrane.Client;

/// <summary>
/// One use of an effect. The pool hands a finished effect to its next user, so whoever keeps an effect over frames keeps this instead.
/// </summary>
public readonly struct EffectHandle(ZVCASEffect? effect)
{
    readonly int uid = effect?.m_EffectUID ?? 0;

    /// <summary>Null once this use is over. An effect that waits for its start is there already.</summary>
    public ZVCASEffect? Effect => uid != 0 && effect?.m_EffectUID == uid ? effect : null;
}
