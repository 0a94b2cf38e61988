namespace Veltrane.Client;

/// <summary>One of the views of the arena's lobby, beside the list of modes.</summary>
public abstract class GauntletTab : Component
{
    internal const string ListFadeIn = "ZVM_UI_GAUNTLET_LOBBY_CONTENT_INTRO_CENTER_FADEIN";

    /// <summary>The ranking that it shows.</summary>
    [NotInLayout]
    public RANK_TYPE m_RANK_TYPE;

    /// <summary>Fades the lists in.</summary>
    public Animator? m_amtorRankCenter;

    /// <summary>Called once, when the lobby is made.</summary>
    public virtual void Init() { }

    /// <summary>Called when the tab has been chosen.</summary>
    public virtual void SetUI() { }

    /// <summary>Called when the lobby closes.</summary>
    public virtual void Close() { }

    /// <summary>Called when the lobby's screen is given up.</summary>
    public virtual void ClearCacheData() { }

    /// <summary>A reply that concerns this mode. The player's record has it already.</summary>
    public virtual void OnRecv(ISerializable reply) { }

    /// <summary>Fades the list in when another one has been chosen.</summary>
    protected void FadeIn() => m_amtorRankCenter?.Play(ListFadeIn);
}
