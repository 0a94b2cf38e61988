namespace Veltrane.Client;

/// <summary>A change of scene that waits for its turn.</summary>
/// <param name="m_bForce">Also when the target is the current scene, which then starts anew.</param>
public sealed record ZVCScenChangeOrder(ZVM_SCEN_ID m_NextScen, bool m_bForce);
